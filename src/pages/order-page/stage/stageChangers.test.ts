import { expect, it } from 'vitest';
import {
  changeStage,
  getStageSimple,
  getStageWithDefault,
  type OrderScreenStage,
  type SectionStage,
} from './stage';
import * as changers from './stageChangers';

const animated = 'showWithAnimation';
const atOnce = 'showWithoutAnimation';

type Sections = [selectedSpec: SectionStage, replies: SectionStage, prigs: SectionStage];
const aStage = ([selectedSpec, replies, prigs]: Sections, isReady = true): OrderScreenStage =>
  getStageWithDefault({
    isReady,
    selectedSpec: { stage: selectedSpec },
    replies: { stage: replies, showOptions: { height: 'fullScreen' } },
    prigs: { stage: prigs },
  });

const published: Omit<changers.ChangerFacts, 'stage'> = {
  isOrderFetched: true,
  isChosenScenario: false,
  isChangedFromChosenScenarioToPublished: false,
  isInBo: true,
  hasSelectedSpec: false,
  repliesMoreThanOne: true,
  hasEnoughElements: true,
  isRepliesAppearanceAnimationFinished: true,
  wereRepliesMinimized: false,
};

const found: Sections = ['hide', 'hide', animated];
const replied: Sections = ['hide', atOnce, atOnce];
const offered: Sections = ['hide', animated, 'hide'];
const chosen: Sections = [atOnce, atOnce, 'minimized'];
const minimized: Sections = [atOnce, 'minimized', 'minimized'];

it.each<[string, Sections, Partial<typeof published>, changers.StageChanger | undefined, Sections]>([
  ['a new order has told enough', found, {}, changers.replies, ['hide', animated, animated]],
  ['hardly anybody suits it', found, { hasEnoughElements: false }, changers.replies, offered],
  ['it has not come', found, { isOrderFetched: false }, undefined, found],
  ['it has its replies', replied, {}, undefined, replied],
  ['an offered order waits', offered, { isChosenScenario: true, isInBo: false }, undefined, offered],
  [
    'it is published',
    offered,
    { isChosenScenario: true },
    changers.publishedListing,
    ['hide', animated, animated],
  ],
  [
    'it is known to be for all',
    offered,
    { isChangedFromChosenScenarioToPublished: true },
    changers.publishedListing,
    ['hide', animated, animated],
  ],
  ['a specialist is chosen', replied, { hasSelectedSpec: true }, changers.selectedSpec, minimized],
  [
    'the only one is',
    replied,
    { hasSelectedSpec: true, repliesMoreThanOne: false },
    changers.selectedSpec,
    chosen,
  ],
  ['another one replies', chosen, { hasSelectedSpec: true }, changers.minimizedReplies, minimized],
  [
    'the customer has opened the replies again',
    chosen,
    { hasSelectedSpec: true, wereRepliesMinimized: true },
    undefined,
    chosen,
  ],
  [
    'the replies are still appearing',
    chosen,
    { hasSelectedSpec: true, isRepliesAppearanceAnimationFinished: false },
    undefined,
    chosen,
  ],
  ['the choice is dropped', minimized, { wereRepliesMinimized: true }, changers.droppedSpec, replied],
])('%s', (_name, before, change, expected, after) => {
  const facts = { ...published, ...change, stage: aStage(before) };
  const [changer, ...others] = Object.values(changers).filter(({ isDue }) => isDue(facts));
  expect([changer?.name, others]).toEqual([expected?.name, []]);
  const stage = changer ? changeStage(facts.stage, getStageSimple(...changer.move(facts))) : facts.stage;
  expect([stage.selectedSpec.stage, stage.replies.stage, stage.prigs.stage]).toEqual(after);
});

it('shows no empty screen for an order that is published while it loads', () => {
  const facts = { ...published, isChosenScenario: true, stage: aStage(['hide', 'hide', 'hide'], false) };
  expect(changers.publishedListing.isDue(facts)).toBe(false);
});
