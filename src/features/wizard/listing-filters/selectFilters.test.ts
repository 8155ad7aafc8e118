import { describe, expect, it } from 'vitest';
import { wizardFiltersListWithAnswersMock, wizardFiltersListWithoutAnswersMock } from './samples';
import {
  listingWizardFiltersInvalid,
  selectWizardListingFiltersByFilterType,
  selectWizardListingFiltersHasAnswers,
  selectWizardListingFiltersInfo,
  selectWizardListingFiltersTypes,
  subContentsInvalid,
  type WizardListingFiltersBlock,
} from './selectFilters';

const service = 'WIZARD_LISTING_FILTERS_VELTO_X_SPECIFY_SERVICE';
const location = 'WIZARD_LISTING_FILTERS_VELTO_X_LOCATION';
const answered = wizardFiltersListWithAnswersMock;
const unanswered = wizardFiltersListWithoutAnswersMock;
const blocksOf = (data: typeof answered) => data.wizardListingFiltersVoverO!.blocks!;

it.each([
  [
    'answers',
    answered,
    [
      [['Подготовка к ЕГЭ'], 1],
      [['Дистанционно', 'У репетитора', 'У меня'], 6],
    ],
    true,
  ],
  [
    'no answers',
    unanswered,
    [
      [[], 0],
      [[], 0],
    ],
    false,
  ],
  ['nothing at all', {}, [], false],
])('counts what is chosen, with %s', (_name, data, blocks, hasAnswers) => {
  const info = selectWizardListingFiltersInfo(data);
  expect(info.filterBlocks.map(({ values, subValuesCount }) => [values, subValuesCount])).toEqual(blocks);
  expect(info.hasAnswers).toBe(hasAnswers);
});

it('chooses the blocks of one type, and leaves the answers whole', () => {
  expect(selectWizardListingFiltersByFilterType(answered)).toBe(answered);
  const chosen = selectWizardListingFiltersByFilterType(answered, location);
  expect(blocksOf(chosen)).toEqual([blocksOf(answered)[1]]);
  expect(chosen.wizardListingFiltersVoverO!.slidesAnswers).toHaveLength(4);
  expect(selectWizardListingFiltersTypes(unanswered)).toEqual([service, location]);
  expect(selectWizardListingFiltersTypes(unanswered, service)).toEqual([service]);
  expect(selectWizardListingFiltersHasAnswers(answered, service)).toBe(true);
  expect(selectWizardListingFiltersHasAnswers(unanswered)).toBe(false);
});

describe('a chosen way of working', () => {
  /** The answered blocks, but without any chosen details. */
  const withoutDetails = blocksOf(answered).map(
    (block) =>
      ({
        ...block,
        contents: block.contents?.map((content) => ({
          ...content,
          ...('subContents' in content && {
            subContents: content.subContents?.map((each) => ({ ...each, answered: false })),
          }),
        })),
      }) as WizardListingFiltersBlock,
  );
  it.each([
    ['is sound with its details', blocksOf(answered), false],
    ['lacks them', withoutDetails, true],
    ['is not there', blocksOf(unanswered), false],
  ])('%s', (_name, blocks, isInvalid) => {
    expect(listingWizardFiltersInvalid(blocks)).toBe(isInvalid);
  });
  it('lacks details where there are none', () => expect(subContentsInvalid([])).toBe(true));
});
