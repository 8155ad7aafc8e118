import { View } from 'react-native';
import type { ReviewNode } from '@entities/review';
import { createStyleSheet, DeprecatedHeading, useStyleSheet } from '@libs/uikit-rn';
import { DividerWrap } from './DividerWrap';
import { ReviewWithActions } from './ReviewWithActions';
import type { ReviewActions } from './useReviewActions';

/** Separates the reviews of the searched services from all others. */
const ANOTHER_REVIEWS_TITLE = { type: 'anotherReviewsTitle', id: 'anotherReviewsTitle' } as const;

export type ReviewsListEntry = ReviewNode | typeof ANOTHER_REVIEWS_TITLE;

export const joinReviews = (
  searched: readonly ReviewNode[],
  others: readonly ReviewNode[],
): readonly ReviewsListEntry[] =>
  others.length > 0 ? [...searched, ANOTHER_REVIEWS_TITLE, ...others] : searched;

type ReviewsListRowProps = {
  entry: ReviewsListEntry;
  /** The entry above. */
  previous?: ReviewsListEntry;
  actions: ReviewActions;
};

/**
 * An entry of the list, with the line that separates it from the previous one. This way, visible rows don't change
 * when more reviews load.
 */
export function ReviewsListRow({ entry, previous, actions }: ReviewsListRowProps) {
  const styles = useStyleSheet(sheet);
  const isTitle = 'type' in entry;
  return (
    <>
      {previous && !('type' in previous) && (
        <DividerWrap hasVerticalPadding hasHorizontalPadding={!isTitle} />
      )}
      {isTitle ? (
        <DeprecatedHeading size="s" style={styles.title}>
          Остальные услуги
        </DeprecatedHeading>
      ) : (
        <View style={styles.review}>
          <ReviewWithActions review={entry} actions={actions} />
        </View>
      )}
    </>
  );
}

const sheet = createStyleSheet(({ theme: { grids } }) => ({
  review: { paddingHorizontal: grids.containerHorizontalContent },
  title: {
    paddingHorizontal: grids.containerHorizontalContent,
    paddingBottom: grids.containerVerticalContent,
  },
}));
