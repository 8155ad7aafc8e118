import { expect, it } from 'vitest';
import type { MainBlocksQuery } from './api/MainBlocks.generated';
import { type RubricatorItem, selectMainScreenList, selectRubricatorItem } from './mainScreenList';

type Blocks = NonNullable<NonNullable<MainBlocksQuery['mainVoverO']>['blocks']>;

const name = (kind: string) => ({ __typename: `MainVoverO${kind}Block`, kind: kind.toUpperCase() });
const node = { __typename: 'VoverOOrdersCardDraft', sessionId: 'a' };
const entry = { title: { text: 'няни', count: 3, vxf: null } };
const search = 'k-preOrderCardsTolmInput';
const feedback = 'local-main-veltx-feedback';

it.each<[string, object[], unknown[]]>([
  ['nothing but the question about the app', [], [feedback]],
  ['a search field, also without orders', [name('Orders')], [search, feedback]],
  [
    'each card, past gaps',
    [{ ...name('Orders'), orders: { edges: [null, { node: null }, { node }] } }],
    [search, 'a', feedback],
  ],
  [
    'places of recommendations, whatever stands between them',
    [name('Horizontal'), { ...name('Welcome'), index: 'w' }, name('Horizontal')],
    [0, 'w', 1, feedback],
  ],
  [
    'no heading over an empty catalogue',
    [{ ...name('Services'), rubricatorCategories: { rubricator: [] } }],
    [feedback],
  ],
  [
    'a heading and each entry with a title',
    [{ ...name('Services'), rubricatorCategories: { rubricator: [entry, null, { title: null }] } }],
    ['rubricatorHeader', 'rubricatorItem', feedback],
  ],
])('makes rows of blocks: %s', (_what, blocks, rows) => {
  const list = selectMainScreenList({ mainVoverO: { blocks: blocks as Blocks } });
  const marks = list.map((item: Record<string, unknown>) =>
    [item.weight, item.sessionId, item.rubricaType, item.index].find((mark) => mark !== undefined),
  );
  expect(marks).toEqual(rows);
});

it('has no rows before there is an answer', () => {
  expect([selectMainScreenList(undefined), selectMainScreenList({ mainVoverO: null })]).toEqual([[], []]);
});

const listing = (searchFilter: object) => ({ filters: { searchFilter } });
it.each([
  [undefined, null],
  [{ text: 'няни', vxf: null }, null],
  [{ vxf: {} }, { projectId: '', pserviceId: undefined, text: '', count: 0 }],
  [
    { text: 'няни', count: 5, vxf: listing({ projectId: 'nyanya', pservice: [null, '7', '8'] }) },
    { projectId: 'nyanya', pserviceId: '7', text: 'няни', count: 5 },
  ],
])('reads what an entry of the catalogue leads to: %o', (title, choice) => {
  expect(selectRubricatorItem({ title } as unknown as RubricatorItem)).toEqual(choice);
});
