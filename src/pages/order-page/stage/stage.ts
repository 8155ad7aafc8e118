// Decides which of the three sections of an order's screen are shown, and how.
import { produce } from 'immer';

export type SectionStage = 'hide' | 'showWithAnimation' | 'showWithoutAnimation' | 'minimized';

export type OrderScreenStage = {
  /** False until enough is known about the order to decide. */
  isReady: boolean;
  /** Suitable specialists. */
  prigs: { stage: SectionStage };
  replies: {
    stage: SectionStage;
    /** The minimum height of the replies: the whole screen, or all but the title of the suitable specialists. */
    showOptions: { height: 'fullScreen' | 'fullScreenExceptPlaceForPrigsTitle' };
  };
  /** The chosen specialist. */
  selectedSpec: { stage: SectionStage };
};

type RepliesOption = 'hidden' | 'visible' | 'minimized';
type PrigsOption = RepliesOption | 'visibleWithAnimation';
type SectionOptions = { replies?: RepliesOption; prigs?: PrigsOption };

/** What the screen changes to. "current" keeps what is shown, and only changes the given sections. */
export type StageMove =
  | [type: 'prigs', options?: undefined]
  | [type: 'replies', options: { prigs?: PrigsOption; isInitial?: boolean }]
  | [type: 'selectedSpec' | 'current', options: SectionOptions];

/** Edits a stage, or returns a new one. */
type StageChange = (stage: OrderScreenStage) => OrderScreenStage | void;

export type StageFacts = {
  isNewOrder: boolean;
  hasSelectedSpec: boolean;
  /** The order was only offered to certain specialists. Null until it has loaded. */
  isChosenScenario: boolean | null;
  repliesMoreThanOne: boolean;
  isEverythingFetched: boolean;
  hasEnoughListing: boolean;
};

const stages: Record<PrigsOption, SectionStage> = {
  hidden: 'hide',
  visible: 'showWithoutAnimation',
  visibleWithAnimation: 'showWithAnimation',
  minimized: 'minimized',
};

export const getStageWithDefault = (partial: Partial<OrderScreenStage> = {}): OrderScreenStage => ({
  isReady: true,
  prigs: { stage: 'showWithAnimation' },
  replies: { stage: 'hide', showOptions: { height: 'fullScreen' } },
  selectedSpec: { stage: 'hide' },
  ...partial,
});

const showPrigs: StageChange = () => getStageWithDefault();
const waitForOrder: StageChange = () => getStageWithDefault({ isReady: false, prigs: { stage: 'hide' } });

const showReplies =
  ({ prigs, isInitial = false }: { prigs?: PrigsOption; isInitial?: boolean }): StageChange =>
  (stage) => {
    const prigsStage = prigs ? stages[prigs] : stage.prigs.stage;
    const isAtOnce = isInitial || stage.selectedSpec.stage === 'showWithoutAnimation';
    stage.isReady = true;
    stage.selectedSpec.stage = 'hide';
    stage.replies = {
      stage: isAtOnce ? 'showWithoutAnimation' : 'showWithAnimation',
      showOptions: { height: prigsStage === 'hide' ? 'fullScreen' : 'fullScreenExceptPlaceForPrigsTitle' },
    };
    stage.prigs.stage = prigsStage;
  };

const changeSections =
  ({ replies, prigs }: SectionOptions): StageChange =>
  (stage) => {
    stage.isReady = true;
    if (replies) stage.replies.stage = stages[replies];
    if (prigs) stage.prigs.stage = stages[prigs];
  };

const showSelectedSpec =
  (options: SectionOptions): StageChange =>
  (stage) => {
    stage.selectedSpec.stage = 'showWithoutAnimation';
    changeSections(options)(stage);
  };

const stayWithCurrent =
  (options: SectionOptions): StageChange =>
  (stage) => {
    changeSections(options)(stage);
    const arePrigsShown = options.prigs && options.prigs !== 'hidden';
    if (arePrigsShown && stage.selectedSpec.stage === 'hide' && stage.replies.stage !== 'hide')
      stage.replies.showOptions.height = 'fullScreenExceptPlaceForPrigsTitle';
  };

export function getStageSimple(...[type, options]: StageMove): StageChange {
  switch (type) {
    case 'prigs':
      return showPrigs;
    case 'replies':
      return showReplies(options);
    case 'selectedSpec':
      return showSelectedSpec(options);
    case 'current':
      return stayWithCurrent(options);
    default:
      throw new Error(`unknown type ${String(type)}`);
  }
}

/** What to show first. */
export function getStageInitial({
  isNewOrder,
  hasSelectedSpec,
  isChosenScenario,
  repliesMoreThanOne,
  isEverythingFetched,
  hasEnoughListing,
}: StageFacts): StageChange {
  if (!isEverythingFetched) return waitForOrder;
  if (isNewOrder && !isChosenScenario) return getStageSimple('prigs');
  if (!isNewOrder && hasSelectedSpec)
    return getStageSimple('selectedSpec', {
      prigs: 'minimized',
      replies: repliesMoreThanOne ? 'minimized' : 'visible',
    });
  if (isChosenScenario) return getStageSimple('replies', { prigs: 'hidden' });
  return getStageSimple('replies', {
    prigs: hasEnoughListing ? 'visible' : 'hidden',
    isInitial: isChosenScenario === false,
  });
}

/** Sections that don't change remain the same objects. */
export const changeStage = (stage: OrderScreenStage, change: StageChange): OrderScreenStage =>
  produce(stage, change);
