import { createStyleSheet, Divider, useStyleSheet } from '@libs/uikit-rn';

type DividerWrapProps = { hasVerticalPadding?: boolean; hasHorizontalPadding?: boolean };

/** A line between reviews, with the space around it. */
export function DividerWrap({ hasVerticalPadding, hasHorizontalPadding }: DividerWrapProps) {
  const styles = useStyleSheet(sheet);
  return (
    <Divider style={[hasVerticalPadding && styles.vertical, hasHorizontalPadding && styles.horizontal]} />
  );
}

const sheet = createStyleSheet(({ theme: { grids } }) => ({
  vertical: { marginVertical: grids.containerVerticalContent },
  horizontal: { marginHorizontal: grids.containerHorizontalContent },
}));
