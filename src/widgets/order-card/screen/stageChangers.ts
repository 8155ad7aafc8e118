// Who moves an order's screen on by themselves, when, and to what.
import type { OrderScreenStage, StageMove } from './stage';

export type ChangerFacts = {
  stage: OrderScreenStage;
  isOrderFetched: boolean;
  isChosenScenario: boolean | null;
  /** The order was offered to certain specialists first, and then to all. */
  isChangedFromChosenScenarioToPublished: boolean;
  isInBo: boolean;
  hasSelectedSpec: boolean;
  repliesMoreThanOne: boolean;
  hasEnoughElements: boolean;
  isRepliesAppearanceAnimationFinished: boolean;
  /** Then the customer has opened them again. */
  wereRepliesMinimized: boolean;
};

export type StageChanger = {
  /** In the log. */
  name: string;
  isDue: (facts: ChangerFacts) => boolean;
  move: (facts: ChangerFacts) => StageMove;
  /** Once for each screen. */
  isOnce?: true;
  /** What it has gone by, for the log. */
  reasons?: readonly (keyof ChangerFacts)[];
};

/** First a new order's screen tells how specialists are found. */
export const replies: StageChanger = {
  name: 'useGoToRepliesForListingOnTimeout',
  isDue: ({ stage, isOrderFetched, isChosenScenario, isChangedFromChosenScenarioToPublished }) =>
    isOrderFetched &&
    !isChosenScenario &&
    !isChangedFromChosenScenarioToPublished &&
    stage.prigs.stage === 'showWithAnimation' &&
    stage.replies.stage === 'hide',
  move: ({ hasEnoughElements }) => [
    'replies',
    { prigs: hasEnoughElements ? 'visibleWithAnimation' : 'hidden' },
  ],
  reasons: ['hasEnoughElements'],
};

export const publishedListing: StageChanger = {
  name: 'useShowListingOnPublicateToBo',
  isOnce: true,
  // The two news, that it is published and that it is for all now, come in any order.
  isDue: ({ stage, isChosenScenario, isChangedFromChosenScenarioToPublished, isInBo }) =>
    stage.isReady &&
    (isChosenScenario !== false || isChangedFromChosenScenarioToPublished) &&
    isInBo &&
    stage.prigs.stage === 'hide',
  move: ({ hasEnoughElements }) => [
    'current',
    { prigs: hasEnoughElements ? 'visibleWithAnimation' : 'hidden' },
  ],
  reasons: ['hasEnoughElements'],
};

export const minimizedReplies: StageChanger = {
  name: 'useMinimizeRepliesOnSelectedSpec',
  isDue: ({ stage, repliesMoreThanOne, isRepliesAppearanceAnimationFinished, wereRepliesMinimized }) =>
    stage.selectedSpec.stage === 'showWithoutAnimation' &&
    repliesMoreThanOne &&
    isRepliesAppearanceAnimationFinished &&
    !wereRepliesMinimized,
  move: () => ['current', { replies: 'minimized', prigs: 'minimized' }],
};

export const droppedSpec: StageChanger = {
  name: 'useHideSelectedSpecOnChangeStatus',
  isDue: ({ stage, hasSelectedSpec }) =>
    stage.selectedSpec.stage === 'showWithoutAnimation' && !hasSelectedSpec,
  move: () => ['replies', { prigs: 'visible' }],
};

export const selectedSpec: StageChanger = {
  name: 'useShowSelectedSpecOnChangeStatus',
  isDue: ({ stage, isOrderFetched, hasSelectedSpec }) =>
    isOrderFetched && stage.selectedSpec.stage === 'hide' && hasSelectedSpec,
  move: ({ repliesMoreThanOne }) => [
    'selectedSpec',
    { replies: repliesMoreThanOne ? 'minimized' : 'visible', prigs: 'minimized' },
  ],
  reasons: ['repliesMoreThanOne'],
};
