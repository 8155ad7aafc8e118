import { TouchableOpacity, View } from 'react-native';
import { createStyleSheet, Typography, useStyleSheet } from '@libs/uikit-rn';
import { NewsIllustration } from './NewsIllustration';

const text = 'Рассказываем про новые\nфункции и дизайн.\nВзгляните, чтобы быстрее освоиться';

/** Opens the stories about new features. */
export function OnboardingBlock({ onPress }: { onPress: () => void }) {
  const styles = useStyleSheet(sheet);
  return (
    <View style={styles.strip}>
      <TouchableOpacity role="link" style={styles.card} onPress={onPress}>
        <Typography font="HeadingXS" color="g100" style={styles.title}>
          Что нового?
        </Typography>
        <View style={styles.row}>
          <Typography color="g300" style={styles.text}>
            {text}
          </Typography>
          <NewsIllustration />
        </View>
      </TouchableOpacity>
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { colors, radii, spaces } }) => ({
  strip: { backgroundColor: colors.g100 },
  card: {
    padding: spaces[4],
    marginVertical: spaces[2],
    marginHorizontal: spaces[4],
    borderRadius: radii.xl,
    borderCurve: 'continuous',
    backgroundColor: colors.g500,
  },
  title: { marginBottom: spaces[2] },
  row: { flexDirection: 'row' },
  text: { flex: 1 },
}));
