import { expect, it } from 'vitest';
import {
  extractFilesFromAnswers,
  findCommonError,
  isNkDomain,
  orderGotUpdates,
  orderOnlyForChosenSpec,
  type SummaryAnswer,
  type SummaryBlock,
  summaryHasAnswers,
} from './summary';

const text = (value: string): SummaryAnswer => ({
  type: 'Default',
  questionRole: 'COMMENT',
  value,
  hasPersonalData: false,
});
const files = (...urls: string[]): SummaryAnswer => ({
  type: 'File',
  questionRole: 'FILE',
  files: urls.map((url) => ({
    url,
    previewUrl: null,
    type: null,
    fileId: null,
    fileType: 'Image',
    fileName: null,
  })),
  placeholder: null,
  hasPersonalData: false,
  fileTypes: null,
  maxAvailableCount: null,
});
const toggle = (checked: boolean): SummaryAnswer => ({
  type: 'HeadlessToggle',
  questionRole: 'PUBLISH_TO_BO',
  questionId: '901',
  checked,
  hasPersonalData: false,
  variantForWizard: { id: 'others', label: null },
});
/** Creates one slide for each list of answers. */
const block = (type: string, ...slides: SummaryAnswer[][]): SummaryBlock => ({
  type,
  title: null,
  options: null,
  contents: slides.map((answers, index) => ({
    slideId: index + 1,
    title: null,
    editingEnabled: null,
    actionMethod: 'Resume',
    answers,
  })),
});
const error = (slideId: number | null, value = '') => ({ slideId, value, level: null, type: null });

it.each<[boolean, string, SummaryBlock[]]>([
  [false, 'no blocks', []],
  [false, 'empty answers', [block('Generic', [text('')], [files()])]],
  [false, 'a switch alone', [block('Toggle', [toggle(true)])]],
  [true, 'a text further down', [block('Generic', [text('')]), block('Content', [text('')], [text('да')])]],
  [true, 'a file', [block('Generic', [files('a')])]],
])('says %s to whether %s answer anything', (expected, _case, blocks) => {
  expect(summaryHasAnswers(blocks)).toBe(expected);
});

it.each<[string, string[], SummaryBlock[]]>([
  ['of a plain block count for nothing', [], [block('Content', [files('a')])]],
  [
    'come from the first slide that has any',
    ['a'],
    [block('Generic', [text('')], [files('a')], [files('b')])],
  ],
  ['come from the last block', ['b'], [block('Generic', [files('a')]), block('Generic', [files('b')])]],
  [
    'are kept when a later block asks for none',
    ['a'],
    [block('Generic', [files('a')]), block('Generic', [text('')])],
  ],
])('files %s', (_case, urls, blocks) => {
  expect(extractFilesFromAnswers(blocks).map(({ url }) => url)).toEqual(urls);
});

it.each<[boolean, string, SummaryBlock[]]>([
  [false, 'without a switch', [block('Generic', [toggle(false)])]],
  [false, 'with the switch on', [block('Toggle', [text(''), toggle(true)])]],
  [true, 'with the switch off', [block('Toggle', [toggle(false)])]],
  [true, 'with a switch that is missing', [block('Toggle')]],
])('says %s to whether an order is for the chosen specialist only, %s', (expected, _case, blocks) => {
  expect(orderOnlyForChosenSpec(blocks)).toBe(expected);
});

it('tells errors of the whole order, updates and the domains of existing orders from others', () => {
  expect(findCommonError([error(10), error(null, 'Так нельзя')])?.value).toBe('Так нельзя');
  expect(findCommonError([error(10)])).toBeUndefined();
  expect(orderGotUpdates([{ type: 'OrderExists', orderId: '1' }])).toBe(false);
  expect(orderGotUpdates([null, { type: 'OrderUpdated' }])).toBe(true);
  const domains = [
    'VOVERO',
    'VOVERO_ORDER_UPDATE',
    'VOVERO_ORDER_UPDATE_SIMPLE',
    'VOVERO_ORDER_UPDATE_DRAFT',
  ];
  expect(domains.filter(isNkDomain)).toEqual(['VOVERO_ORDER_UPDATE', 'VOVERO_ORDER_UPDATE_SIMPLE']);
});
