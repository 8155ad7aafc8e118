import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { Avatar, AvatarSizes, createStyleSheet, Typography, useStyleSheet } from '@libs/uikit-rn';

const appearing = FadeIn.duration(300);
/** Larger numbers all look the same. */
const MAX_OVERFLOW = 100;

type AvatarListProps = {
  /** The maximum number of avatars. */
  maxCount: number;
  /** The total number of people, including those without an avatar here. */
  count: number;
  avatars: readonly (string | undefined)[];
  style?: StyleProp<ViewStyle>;
};

/** A row of overlapping avatars, and how many more people there are. */
export function AvatarList({ maxCount, count, avatars, style }: AvatarListProps) {
  const styles = useStyleSheet(sheet);
  const shown = avatars.slice(0, maxCount);
  const overflowCount = count - shown.length;
  return (
    <View style={[styles.row, style]}>
      {shown.map((avatar, index) => (
        <AvatarItem key={avatar && shown.indexOf(avatar) === index ? avatar : index} avatar={avatar} />
      ))}
      {overflowCount > 0 && <AvatarOverlay overflowCount={overflowCount} />}
    </View>
  );
}

const AvatarItem = memo(function AvatarItem({ avatar }: { avatar?: string }) {
  const styles = useStyleSheet(sheet);
  return (
    <Animated.View entering={appearing} style={styles.item}>
      <Avatar size="m" circled img={{ uri: avatar }} />
    </Animated.View>
  );
});

const AvatarOverlay = memo(function AvatarOverlay({ overflowCount }: { overflowCount: number }) {
  const styles = useStyleSheet(sheet);
  return (
    <Animated.View entering={appearing} style={styles.bubble}>
      <Typography aria-label={`Ещё ${overflowCount}`} font="BodyS" color="g450">
        {overflowCount > MAX_OVERFLOW ? `${MAX_OVERFLOW} +` : `+ ${overflowCount}`}
      </Typography>
    </Animated.View>
  );
});

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  row: { flexDirection: 'row' },
  item: { marginRight: -spaces[4] },
  bubble: {
    height: AvatarSizes.m.diameter,
    borderRadius: AvatarSizes.m.diameter,
    padding: spaces[3],
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#d0d3dd',
  },
}));
