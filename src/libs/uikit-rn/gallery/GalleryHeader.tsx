import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Gradient } from '../gradient/Gradient';
import { Icon24ArrowLeft } from '../icons';
import { Typography } from '../text/Typography';
import { useTheme } from '../theme';

type GalleryHeaderProps = { index: number; length: number; onBackPress: () => void };

/** Shows the number of the picture, and a back button. */
export function GalleryHeader({ index, length, onBackPress }: GalleryHeaderProps) {
  const { colors } = useTheme();
  const { top } = useSafeAreaInsets();
  return (
    <View style={styles.header}>
      <Gradient
        style={[styles.background, { top: -top }]}
        start={[0, 0]}
        end={[0, 100]}
        colors={[colors.g500, colors.g500]}
        locations={[0, 100]}
        opacityColors={[0.7, 0]}
      />
      <Pressable role="button" aria-label="Назад" style={styles.back} onPress={onBackPress}>
        <Icon24ArrowLeft color={colors.g100} />
      </Pressable>
      <Typography font="BodyLSemiBold" color="g100" style={styles.count}>
        {`${index + 1} из ${length}`}
      </Typography>
    </View>
  );
}

const height = 56;
const styles = StyleSheet.create({
  header: { height, justifyContent: 'center' },
  background: { position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'none' },
  back: {
    position: 'absolute',
    left: 4,
    width: height,
    height,
    alignItems: 'center',
    justifyContent: 'center',
  },
  count: { alignSelf: 'center', fontVariant: ['tabular-nums'] },
});
