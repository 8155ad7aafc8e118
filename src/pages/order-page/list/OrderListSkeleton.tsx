import Animated, { FadeIn } from 'react-native-reanimated';
import { createStyleSheet, Skeleton, useStyleSheet, Waiting } from '@libs/uikit-rn';
import { useOrderScreenContext } from '../stage/orderScreenContext';
import { useContextAtomValue } from '../store/context';
import { OrderEmptyBlock } from './OrderEmptyBlock';

/** Most orders load faster than this. */
const appearing = FadeIn.delay(300).duration(200);

/** Shown until the order's list has loaded. */
export function OrderListSkeleton() {
  const styles = useStyleSheet(sheet);
  const totalHeight = useOrderScreenContext(({ render }) => render.totalHeight);
  const isNew = useContextAtomValue(({ order }) => order.isNew);
  return (
    <Waiting style={styles.paper}>
      <OrderEmptyBlock height={totalHeight} />
      <Animated.View entering={appearing} style={styles.rows}>
        <Skeleton style={styles.title} />
        {/* No specialist knows about a new order yet. */}
        {!isNew && [1, 2, 3, 4].map((row) => <Skeleton key={row} style={styles.row} />)}
      </Animated.View>
    </Waiting>
  );
}

const sheet = createStyleSheet(({ theme: { colors, radii, spaces } }) => ({
  paper: { minHeight: '100%', zIndex: 1, backgroundColor: colors.g100 },
  rows: { paddingTop: spaces[8], paddingHorizontal: 24, gap: spaces[4] },
  title: { width: 200, height: 24, borderRadius: radii.xs },
  row: { height: 72, borderRadius: radii.s },
}));
