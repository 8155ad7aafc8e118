import { AnnouncedHeading } from '@libs/uikit-rn';

export const DEFAULT_TITLE_PADDING_BOTTOM = 24;

/** A title that doesn't shrink. */
export const LayoutTitle = ({
  bottomPadding = DEFAULT_TITLE_PADDING_BOTTOM,
  children,
}: {
  bottomPadding?: number;
  children: string;
}) => (
  <AnnouncedHeading
    size="m"
    color="g500"
    style={{ paddingTop: 8, paddingHorizontal: 28, paddingBottom: bottomPadding }}
  >
    {children}
  </AnnouncedHeading>
);
