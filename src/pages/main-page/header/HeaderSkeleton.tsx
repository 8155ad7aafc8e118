import { View } from 'react-native';
import { AvatarSizes, createStyleSheet, Icon16Pin, Skeleton, useStyleSheet, useTheme } from '@libs/uikit-rn';

export function HeaderSkeleton() {
  const styles = useStyleSheet(sheet);
  const { colors } = useTheme();
  return (
    <>
      <View>
        <View style={styles.place}>
          <Icon16Pin color={colors.g400} />
          <Skeleton style={styles.placeName} />
        </View>
        <Skeleton style={styles.greeting} />
      </View>
      <Skeleton style={styles.avatar} />
    </>
  );
}

const sheet = createStyleSheet(({ theme: { fonts, spaces } }) => ({
  place: { flexDirection: 'row', alignItems: 'center' },
  placeName: { width: 70, height: fonts.BodyM.lineHeight, marginLeft: 5, borderRadius: 6 },
  greeting: { width: 200, height: fonts.BodyM.lineHeight - 4, marginTop: spaces[1], borderRadius: 6 },
  avatar: { width: AvatarSizes.m.diameter, height: AvatarSizes.m.diameter, borderRadius: 22 },
}));
