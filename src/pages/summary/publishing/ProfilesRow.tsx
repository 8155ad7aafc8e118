import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { Avatar, type ColorToken, Typography, useTheme } from '@libs/uikit-rn';
import { PROFILES_ROW_HEIGHT, PROFILES_ROW_MARGIN_TOP } from '../layout';
import { Row } from './ButtonContent';
import { useProfilesRow } from './profileAvatars';

const entering = FadeIn.duration(300);

type ProfilesRowProps = {
  avatarStrokeColor: ColorToken;
  overflowChipColor: ColorToken;
  /** The text colour. */
  chipColor: ColorToken;
  style?: StyleProp<ViewStyle>;
};

/** Pictures of specialists who would see the order. */
export function ProfilesRow({ avatarStrokeColor, overflowChipColor, chipColor, style }: ProfilesRowProps) {
  const { colors } = useTheme();
  const row = useProfilesRow();
  const ring = [styles.ring, { borderColor: colors[avatarStrokeColor] }];
  return (
    <Row style={[styles.row, style]}>
      {row?.profileAvatars.map(({ profileId, profileAvatar }) => (
        <Animated.View key={profileId} entering={entering} style={ring}>
          <Avatar size="xs" circled img={{ uri: profileAvatar }} />
        </Animated.View>
      ))}
      {row?.overflowValue && (
        <Animated.View entering={entering} style={ring}>
          <View style={[styles.chip, { backgroundColor: colors[overflowChipColor] }]}>
            <Typography font="BodySSemiBold" color={chipColor}>
              {row.overflowValue}
            </Typography>
          </View>
        </Animated.View>
      )}
    </Row>
  );
}

const styles = StyleSheet.create({
  row: { marginTop: PROFILES_ROW_MARGIN_TOP },
  ring: { marginRight: -5, borderWidth: 2, borderRadius: 30 },
  chip: {
    height: PROFILES_ROW_HEIGHT,
    paddingHorizontal: 10,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 30,
  },
});
