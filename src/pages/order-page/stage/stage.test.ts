import { expect, it } from 'vitest';
import {
  changeStage,
  getStageInitial,
  getStageSimple,
  getStageWithDefault,
  type OrderScreenStage,
  type SectionStage,
  type StageFacts,
  type StageMove,
} from './stage';

const animated = 'showWithAnimation';
const atOnce = 'showWithoutAnimation';
const whole = 'fullScreen';
const almost = 'fullScreenExceptPlaceForPrigsTitle';

type Sections = [
  selectedSpec: SectionStage,
  replies: SectionStage,
  prigs: SectionStage,
  height: typeof whole | typeof almost,
];
const sections = ({ selectedSpec, replies, prigs }: OrderScreenStage): Sections => [
  selectedSpec.stage,
  replies.stage,
  prigs.stage,
  replies.showOptions.height,
];
const aStage = ([selectedSpec, replies, prigs, height]: Sections) =>
  getStageWithDefault({
    selectedSpec: { stage: selectedSpec },
    replies: { stage: replies, showOptions: { height } },
    prigs: { stage: prigs },
  });

const known: StageFacts = {
  isNewOrder: false,
  hasSelectedSpec: false,
  isChosenScenario: false,
  repliesMoreThanOne: false,
  isEverythingFetched: true,
  hasEnoughListing: true,
};

it.each<[string, Partial<StageFacts>, Sections]>([
  [
    'something is still being fetched',
    { isEverythingFetched: false, isNewOrder: true },
    ['hide', 'hide', 'hide', whole],
  ],
  [
    'new, for certain specialists',
    { isNewOrder: true, isChosenScenario: true },
    ['hide', animated, 'hide', whole],
  ],
  ['new', { isNewOrder: true, hasSelectedSpec: true }, ['hide', 'hide', animated, whole]],
  [
    'given to one of several',
    { hasSelectedSpec: true, repliesMoreThanOne: true },
    [atOnce, 'minimized', 'minimized', whole],
  ],
  [
    'given to the only one',
    { hasSelectedSpec: true, isChosenScenario: true },
    [atOnce, atOnce, 'minimized', whole],
  ],
  ['for certain specialists', { isChosenScenario: true }, ['hide', animated, 'hide', whole]],
  ['for everybody', {}, ['hide', atOnce, atOnce, almost]],
  ['for everybody, but hardly anybody suits', { hasEnoughListing: false }, ['hide', atOnce, 'hide', whole]],
  ['of which that is not known', { isChosenScenario: null }, ['hide', animated, atOnce, almost]],
])('begins with an order: %s', (_name, facts, shown) => {
  const stage = changeStage(getStageWithDefault(), getStageInitial({ ...known, ...facts }));
  expect(sections(stage)).toEqual(shown);
  expect(stage.isReady).toBe(facts.isEverythingFetched ?? true);
});

const found: Sections = ['hide', 'hide', animated, whole];
const replied: Sections = ['hide', atOnce, atOnce, almost];
const forCertain: Sections = ['hide', animated, 'hide', whole];
const chosen: Sections = [atOnce, 'minimized', 'minimized', almost];

it.each<[string, Sections, StageMove, Sections]>([
  [
    'shows replies to a new order',
    found,
    ['replies', { prigs: 'visibleWithAnimation' }],
    ['hide', animated, animated, almost],
  ],
  [
    'shows them alone if hardly anybody suits',
    found,
    ['replies', { prigs: 'hidden' }],
    ['hide', animated, 'hide', whole],
  ],
  ['keeps what it is not told of', forCertain, ['replies', {}], ['hide', animated, 'hide', whole]],
  [
    'makes room when the order is published',
    forCertain,
    ['current', { prigs: 'visibleWithAnimation' }],
    ['hide', animated, animated, almost],
  ],
  [
    'makes none beside a chosen specialist',
    [atOnce, atOnce, 'hide', whole],
    ['current', { prigs: 'visible' }],
    [atOnce, atOnce, atOnce, whole],
  ],
  ['makes none for nobody', forCertain, ['current', { prigs: 'hidden' }], forCertain],
  [
    'shows a chosen specialist',
    replied,
    ['selectedSpec', { replies: 'minimized', prigs: 'minimized' }],
    chosen,
  ],
  [
    'opens minimized replies',
    chosen,
    ['current', { replies: 'visible' }],
    [atOnce, atOnce, 'minimized', almost],
  ],
  ['is back at once when the choice is dropped', chosen, ['replies', { prigs: 'visible' }], replied],
  ['begins anew', chosen, ['prigs'], found],
])('%s', (_name, before, move, after) => {
  expect(sections(changeStage(aStage(before), getStageSimple(...move)))).toEqual(after);
});
