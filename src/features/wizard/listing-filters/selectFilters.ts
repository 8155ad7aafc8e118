// What a listing shows of its filters. They are a questionnaire of their own, and the server sends them in blocks.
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
    /** Names of what is selected. */
    values: string[];
    /** Counts the details of what is selected, and one for a value that has none. */
    subValuesCount: number;
    hasAnswers: boolean | null;
  }[];
  domain: NonNullable<Filters['options']>['domain'] | undefined;
  hasAnswers: boolean;
};

const blocksOf = (data: Data, filterType?: WizardListingFiltersBlockType | null) =>
  (data?.wizardListingFiltersVoverO?.blocks ?? []).filter(({ type }) => !filterType || type === filterType);

/** Only the blocks are chosen: the answers stay those of the whole session. */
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

/** Whoever chooses where the work is done has to say where exactly, if that is asked. */
export function listingWizardFiltersInvalid(blocks: readonly WizardListingFiltersBlock[]): boolean {
  const location = blocks.find(({ __typename }) => __typename === 'WizardListingFiltersVoverOLocationBlock');
  return [...(location?.contents ?? [])]
    .map(subContentsOf)
    .some((subContents) => subContents.length > 0 && subContentsInvalid(subContents));
}
