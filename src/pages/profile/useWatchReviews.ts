import { useState } from 'react';
import type { ViewToken } from 'react-native';
import { registerEvent } from '@core/analytics';
import { usePersistCallback } from '@core/hooks';
import { useProfileContext } from './ProfileContext';
import { REVIEWS_INDEX } from './profileRows';

/** Reports each time the customer scrolls down to the reviews. */
export function useWatchReviews() {
  const { profile, analyticsFetchers } = useProfileContext();
  const trackShown = usePersistCallback(() =>
    registerEvent(
      'prep_reviews_shown',
      { prep_reviews_count: profile?.reviewsCount ?? 0, prep_reviews_sorting: 'service' },
      analyticsFetchers,
    ),
  );
  // A list never accepts a different pair.
  const [pairs] = useState(() => {
    let areInSight = false;
    const onViewableItemsChanged = ({ viewableItems }: { viewableItems: ViewToken[] }) => {
      const wereInSight = areInSight;
      areInSight = (viewableItems.at(-1)?.index ?? 0) > REVIEWS_INDEX;
      if (areInSight && !wereInSight) trackShown();
    };
    const viewabilityConfig = { itemVisiblePercentThreshold: 100, minimumViewTime: 0 };
    return [{ onViewableItemsChanged, viewabilityConfig }];
  });
  return pairs;
}
