import { type RefObject, useRef } from 'react';
import type { FlatList } from 'react-native';
import { logger } from '@core/logger';
import { MINI_HEADER_HEIGHT } from './header/MiniHeader';
import { type ProfileListItem, REVIEWS_INDEX } from './profileRows';

/** Scrolls down to the reviews, even if the list hasn't drawn them yet. */
export function useScrollToReviews(list: RefObject<FlatList<ProfileListItem> | null>) {
  const isOnTheWay = useRef(false);
  const scroll = () => list.current?.scrollToIndex({ index: REVIEWS_INDEX, viewOffset: MINI_HEADER_HEIGHT });
  return {
    scrollToReviews: () => {
      logger.info(
        { tags: ['#profile'], event: { action: 'scrollToReviews' } },
        'User initiate scroll to reviews',
      );
      scroll();
    },
    scrollProps: {
      onScrollToIndexFailed(info: object) {
        logger.warn(
          { tags: ['#profile'], event: { action: 'onScrollIndexFailed' }, msgData: { info } },
          'Scroll to index handler failed -> launch scrollToEnd',
        );
        isOnTheWay.current = true;
        list.current?.scrollToEnd(); // there, the list draws more rows
      },
      onContentSizeChange() {
        if (!isOnTheWay.current) return;
        isOnTheWay.current = false;
        scroll();
      },
      onScrollBeginDrag: () => void (isOnTheWay.current = false),
    },
  };
}
