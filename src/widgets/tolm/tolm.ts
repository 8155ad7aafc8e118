import type { TolmMode } from '@contract/inputs.generated';
import type { GeoCityInfo } from '@entities/geo';
import type { TolmQuery, TolmQueryVariables } from './api/Tolm.generated';
import type { TolmFullSuggestsQueryVariables } from './api/TolmFullSuggests.generated';
import { KNOWN_PROJECTS } from './projects';

/** The maximum number of suggestions to request and show. */
export const MAX_HITS_COUNT = 20;

export type TolmKind = 'service' | 'profile';
type TolmResult = NonNullable<TolmQuery['tolm2']>;
export type TolmTag = NonNullable<TolmResult['tags']>[number];
export type TolmEntity = { id: string; kind: string; project: string[] | null };
type TolmHit = { text: string | null; highlighted: string | null; entities: TolmEntity[] | null };

/** A service or specialist that matches the typed text. */
export type TolmSuggest = {
  text: string;
  /** The text, with matching parts in square brackets. */
  highlight?: string;
  entity?: TolmEntity;
  /** True for the customer's own words instead of a search result. */
  whiteModeSuggest: boolean;
};

type Place = { city?: Pick<GeoCityInfo, 'id'> | null; projectId?: string | null };

const toCondition = ({ city, projectId }: Place) => ({
  ...(city?.id ? { city: [city.id] } : {}),
  project: projectId ? [projectId] : KNOWN_PROJECTS,
});

export const createTolmVariablesForService = ({
  query,
  kind,
  ...place
}: Place & { query: string; kind: TolmKind }): TolmQueryVariables => ({
  query,
  size: MAX_HITS_COUNT,
  mode: 'suggest',
  conditions: [{ score: 1, kind: [kind], ...toCondition(place) }],
});

export const createTolmVariablesForFullSuggests = ({
  query,
  mode,
  size = MAX_HITS_COUNT,
  ...place
}: Place & { query: string; mode: TolmMode; size?: number }): TolmFullSuggestsQueryVariables => ({
  query,
  size,
  mode,
  ...toCondition(place),
});

const toSuggest = ({ text, highlighted }: TolmHit, entity: TolmEntity | undefined): TolmSuggest => ({
  text: text ?? '',
  highlight: highlighted ?? undefined,
  entity,
  whiteModeSuggest: false,
});

export const tolmSelector = (answer: TolmQuery | undefined): TolmSuggest[] =>
  (answer?.tolm2?.hits ?? []).flatMap((hit) =>
    hit.text ? (hit.entities ?? []).map((entity) => toSuggest(hit, entity)) : [],
  );

export const getFirstSuggest = (hit: TolmHit | null | undefined): TolmSuggest | null =>
  hit?.text ? toSuggest(hit, hit.entities?.[0]) : null;

/** Changes a copy of an answer, so that the cached one stays as it is. */
export function getTolmDataManager({ data }: { data?: TolmResult | null }) {
  const copy = data ? (JSON.parse(JSON.stringify(data)) as TolmResult) : undefined;
  return {
    getTolmData: () => copy,
    setEmptyHits(): void {
      if (copy?.hits) copy.hits = [];
    },
    setTags(tags: TolmTag[]): void {
      if (copy) copy.tags = tags;
    },
  };
}
