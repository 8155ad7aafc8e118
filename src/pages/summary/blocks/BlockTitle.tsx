import { createStyleSheet, DeprecatedHeading, Skeleton, TOKENS, useStyleSheet } from '@libs/uikit-rn';
import { SUMMARY_COMPONENTS_TEST_IDS } from '../testIds';
import { useSkeleton } from './skeleton';

export function BlockTitle({ title }: { title: string }) {
  const styles = useStyleSheet(sheet);
  if (useSkeleton()) return <Skeleton style={styles.skeleton} />;
  return (
    <DeprecatedHeading
      size="s"
      color="g500"
      testID={SUMMARY_COMPONENTS_TEST_IDS.BLOCK_TITLE}
      style={styles.title}
    >
      {title}
    </DeprecatedHeading>
  );
}

const sheet = createStyleSheet(({ theme: { grids, radii, spaces } }) => ({
  title: { marginBottom: spaces[4], paddingHorizontal: grids.containerHorizontalText },
  skeleton: {
    width: 159,
    height: TOKENS.deprecatedFonts.heading.s.lineHeight,
    marginBottom: spaces[4],
    marginHorizontal: grids.containerHorizontalText,
    borderRadius: radii.s,
  },
}));
