import { createStyleSheet, DeprecatedTypography, Skeleton, useStyleSheet } from '@libs/uikit-rn';
import { useContextAtomValue } from '../store/context';

const SMALL_HEADER_SKELETON_WIDTH = 100;

/** The order's title, shown once the large one has scrolled out of sight. */
export function OrderSmallTitleOnScroll() {
  const styles = useStyleSheet(sheet);
  const title = useContextAtomValue(({ order }) => order.title);
  const isFetched = useContextAtomValue(({ order }) => order.isFetched);
  if (!isFetched) return <Skeleton style={styles.skeleton} />;
  return (
    <DeprecatedTypography semibold size="l" color="g100" numberOfLines={1}>
      {title}
    </DeprecatedTypography>
  );
}

const sheet = createStyleSheet(({ theme: { colors, fonts, radii } }) => ({
  skeleton: {
    width: SMALL_HEADER_SKELETON_WIDTH,
    height: fonts.BodyM.lineHeight,
    borderRadius: radii.xxs,
    backgroundColor: colors.g450,
  },
}));
