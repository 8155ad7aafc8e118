// The filters shown in a listing. They are a separate questionnaire, which the server sends in blocks.
import type {
  WizardListingFiltersQuery,
  WizardListingFiltersVoverOBlockContentFragmentFragment,
} from '../api/WizardListingFilters.generated';

type Filters = NonNullable<WizardListingFiltersQuery['wizardListingFiltersVoverO']>;
export type WizardListingFiltersBlock = NonNullable<Filters['blocks']>[number];
export type WizardListingFiltersBlockType = WizardListingFiltersBlock['type'];
/** A value to choose, or a prompt to add one. */
export type WizardListingFiltersContent = WizardListingFiltersVoverOBlockContentFragmentFragment;
type Data = Partial<WizardListingFiltersQuery> | undefined;

export type WizardListingFiltersInfo = {
  filterBlocks: {
    type: WizardListingFiltersBlockType;
    title: string | null;
    /** The names of the selected values. */
    values: string[];
    /** The total number of details of the selected values. A value without details counts as one. */
    subValuesCount: number;
    hasAnswers: boolean | null;
  }[];
  domain: NonNullable<Filters['options']>['domain'] | undefined;
  hasAnswers: boolean;
};

const blocksOf = (data: Data, filterType?: WizardListingFiltersBlockType | null) =>
  (data?.wizardListingFiltersVoverO?.blocks ?? []).filter(({ type }) => !filterType || type === filterType);

/** Only selects blocks. The answers remain those of the whole session. */
export function selectWizardListingFiltersByFilterType<Given extends Data>(
  data: Given,
  filterType?: WizardListingFiltersBlockType | null,
): Given {
  const filters = data?.wizardListingFiltersVoverO;
  if (!filterType || !filters) return data;
  return { ...data, wizardListingFiltersVoverO: { ...filters, blocks: blocksOf(data, filterType) } };
}

export const selectWizardListingFiltersHasAnswers = (
  data: Data,
  filterType?: WizardListingFiltersBlockType,
): boolean => blocksOf(data, filterType).some(({ hasAnswers }) => hasAnswers);

export const selectWizardListingFiltersTypes = (
  data: Data,
  filterType?: WizardListingFiltersBlockType,
): WizardListingFiltersBlockType[] => blocksOf(data, filterType).map(({ type }) => type);

type AnyContent = NonNullable<WizardListingFiltersBlock['contents']>[number];
const subContentsOf = (content: AnyContent): readonly WizardListingFiltersContent[] =>
  ('subContents' in content && content.subContents) || [];

export function selectWizardListingFiltersInfo(data: Data): WizardListingFiltersInfo {
  const blocks = blocksOf(data);
  return {
    filterBlocks: blocks.map(({ type, title, hasAnswers, contents }) => {
      const selected = [...(contents ?? [])].filter((content) => content.selected && content.label);
      const counts = selected.map(
        (content) => subContentsOf(content).filter(({ answered }) => answered).length || 1,
      );
      return {
        type,
        title,
        values: selected.flatMap(({ label }) => label ?? []),
        subValuesCount: counts.reduce((sum, count) => sum + count, 0),
        hasAnswers,
      };
    }),
    domain: data?.wizardListingFiltersVoverO?.options?.domain,
    hasAnswers: blocks.some(({ hasAnswers }) => hasAnswers),
  };
}

export const subContentsInvalid = (subContents: readonly WizardListingFiltersContent[]): boolean =>
  !subContents.some(({ answered }) => answered);

/** If the customer chooses where the work takes place, they must also give the exact location if asked. */
export function listingWizardFiltersInvalid(blocks: readonly WizardListingFiltersBlock[]): boolean {
  const location = blocks.find(({ __typename }) => __typename === 'WizardListingFiltersVoverOLocationBlock');
  return [...(location?.contents ?? [])]
    .map(subContentsOf)
    .some((subContents) => subContents.length > 0 && subContentsInvalid(subContents));
}
