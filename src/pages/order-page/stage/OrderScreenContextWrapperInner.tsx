import { memo, useEffect, useState } from 'react';
import { useDeferredTrue } from '@core/hooks';
import { logger } from '@core/logger';
import { useContextAtomValue } from '../store/context';
import { useOrderScreenContext } from './orderScreenContext';
import {
  type ChangerFacts,
  droppedSpec,
  minimizedReplies,
  publishedListing,
  replies,
  selectedSpec,
} from './stageChangers';
import { useStageChanger, useStageChangerAtTop } from './useStageChanger';

/** How many milliseconds a new order's screen explains how specialists are found. */
const REPLIES_AFTER = 6000;

function useFacts(): ChangerFacts {
  const stage = useOrderScreenContext(({ stage: { state } }) => state);
  const isMinimized = stage.replies.stage === 'minimized';
  const [wereRepliesMinimized, setWereMinimized] = useState(isMinimized);
  if (isMinimized && !wereRepliesMinimized) setWereMinimized(true);
  return {
    stage,
    wereRepliesMinimized,
    isOrderFetched: useContextAtomValue(({ order }) => order.isFetched),
    isChosenScenario: useContextAtomValue(({ order }) => order.isChosenScenario),
    isChangedFromChosenScenarioToPublished:
      useContextAtomValue(({ order }) => order.isChangedFromChosenScenarioToPublished) ?? false,
    isInBo: useContextAtomValue(({ order }) => order.inBoInfo)?.isInBo ?? false,
    hasSelectedSpec: useContextAtomValue(({ order }) => order.simpleStatus).simpleStatus === 'orderFinished',
    repliesMoreThanOne: useContextAtomValue(
      ({ repliesTotal }) => repliesTotal.hasMoreThanOneChatWithMessageFromSpec,
    ),
    hasEnoughElements: useContextAtomValue(({ listingTotal }) => listingTotal.hasEnoughElements),
    isRepliesAppearanceAnimationFinished: useOrderScreenContext(
      ({ render }) => render.isRepliesAppearanceAnimationFinished,
    ),
  };
}

function useMilestone(isReached: boolean, message: string): void {
  const logFetchers = useOrderScreenContext((screen) => screen.logFetchers);
  useEffect(() => {
    if (isReached) logger.debug({}, message, logFetchers);
  }, [isReached, message, logFetchers]);
}

/** Changes what the screen shows while the customer watches. */
export const OrderScreenContextWrapperInner = memo(function OrderScreenContextWrapperInner() {
  const facts = useFacts();
  useStageChangerAtTop(replies, facts, useDeferredTrue(replies.isDue(facts), { ms: REPLIES_AFTER }));
  useStageChanger(publishedListing, facts);
  useStageChangerAtTop(minimizedReplies, facts);
  useStageChanger(droppedSpec, facts);
  useStageChanger(selectedSpec, facts);

  useMilestone(
    useOrderScreenContext(({ render }) => render.isNavigationAnimationFinished),
    'navigation animation finished',
  );
  useMilestone(
    useContextAtomValue(({ page }) => page.isRaiseBottomSheetAnimationFinished),
    'raise bottom sheet animation finished',
  );
  useMilestone(facts.isRepliesAppearanceAnimationFinished, 'replies appearance animation finished');
  return null;
});
