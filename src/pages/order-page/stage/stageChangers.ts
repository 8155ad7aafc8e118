// The rules that change an order's screen automatically: when, and to what.
import type { OrderScreenStage, StageMove } from './stage';

export type ChangerFacts = {
  stage: OrderScreenStage;
  isOrderFetched: boolean;
  isChosenScenario: boolean | null;
  /** The order was first offered to certain specialists, and then to all. */
  isChangedFromChosenScenarioToPublished: boolean;
  isInBo: boolean;
  hasSelectedSpec: boolean;
  repliesMoreThanOne: boolean;
  hasEnoughElements: boolean;
  isRepliesAppearanceAnimationFinished: boolean;
  /**
   * Whether the replies have already been minimised once. If they are visible now, the customer has opened them
   * again.
   */
  wereRepliesMinimized: boolean;
};

export type StageChanger = {
  /** For the log. */
  name: string;
  isDue: (facts: ChangerFacts) => boolean;
  move: (facts: ChangerFacts) => StageMove;
  /** Only runs once per screen. */
  isOnce?: true;
  /** The facts behind the change, for the log. */
  reasons?: readonly (keyof ChangerFacts)[];
};

/** A new order's screen first explains how specialists are found. */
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
  // The two updates (the order is published, and it is now open to everyone) can arrive in any order.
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
