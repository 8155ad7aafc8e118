import { View } from 'react-native';
import { useQueue } from '@core/hooks';
import { createStyleSheet, useStyleSheet } from '@libs/uikit-rn';
import { AnimatedAvatar } from './AnimatedAvatar';
import { Counter } from './Counter';

type AnimatedAvatarListProps = {
  /** Specialists. New ones appear one at a time. */
  items: readonly { id: string; avatar: string }[];
  /** The maximum number of avatars. */
  maxCount: number;
  boostCount: number;
  isClosing: boolean;
};

/** The latest specialists to view the order, and how many there are. */
export function AnimatedAvatarList({ items, maxCount, boostCount, isClosing }: AnimatedAvatarListProps) {
  const styles = useStyleSheet(sheet);
  const { queue } = useQueue({
    items,
    compareFunc: ({ id }) => id,
    interval: 450,
    skipInitial: true,
    saveOrder: true,
  });
  return (
    <View style={styles.row}>
      {queue.slice(-maxCount).map(({ id, avatar }) => (
        <AnimatedAvatar key={id} profileAvatar={avatar} isClosing={isClosing} style={styles.avatar} />
      ))}
      <Counter key="counter" count={items.length} boostCount={boostCount} />
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { colors } }) => ({
  row: { flexDirection: 'row', alignItems: 'center' },
  avatar: { marginRight: -4, borderWidth: 2, borderColor: colors.g500, borderRadius: 100 },
}));
