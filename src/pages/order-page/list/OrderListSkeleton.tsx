import Animated, { FadeIn } from 'react-native-reanimated';
import { useContextAtomValue } from '@entities/order-store';
import { createStyleSheet, Skeleton, useStyleSheet } from '@libs/uikit-rn';
import { useOrderScreenContext } from '@widgets/order-card';
import { OrderEmptyBlock } from '../content/OrderEmptyBlock';

/** Most orders are there sooner, and the paper of a new order flashes before anything lies on it. */
const appearing = FadeIn.delay(300).duration(200);

/** In place of an order's list until that is known. */
export function OrderListSkeleton() {
  const styles = useStyleSheet(sheet);
  const totalHeight = useOrderScreenContext(({ render }) => render.totalHeight);
  const isNew = useContextAtomValue(({ order }) => order.isNew);
  return (
    <Animated.View entering={appearing} style={styles.paper}>
      <OrderEmptyBlock height={totalHeight} />
      <Skeleton style={styles.title} />
      {/* Nobody has heard of a new order yet. */}
      {!isNew && [1, 2, 3, 4].map((row) => <Skeleton key={row} style={styles.row} />)}
    </Animated.View>
  );
}

const sheet = createStyleSheet(({ theme: { colors, radii, spaces } }) => ({
  paper: {
    minHeight: '100%',
    zIndex: 1,
    paddingHorizontal: 24,
    gap: spaces[4],
    backgroundColor: colors.g100,
  },
  title: { width: 200, height: 24, marginTop: spaces[4], borderRadius: radii.xs },
  row: { height: 56, borderRadius: radii.s },
}));
