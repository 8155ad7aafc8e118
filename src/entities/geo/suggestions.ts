import type { GeoSuggestionsQuery } from './api/GeoSuggestions.generated';
import type { GeoChoice } from './geo';

export type GeoSuggestionNode = {
  /** The name of the district or metro station if it is one, otherwise of the city. */
  name: string;
  geoCityId: string;
  geoplaceId?: string | number;
  regionName: string | null;
  countryName: string;
  countryId: string;
};

/** A row in the list of cities. */
export type GeoSuggestionItem = { key: string; text: string; description?: string; node: GeoSuggestionNode };

/** The same place always has the same key, whether its ID is a number or a string. */
export const getSuggestionItemKey = ({ geoCityId, geoplaceId }: GeoChoice): string =>
  `${geoCityId}-${geoplaceId || 'no-gpId'}`;

/** The region and country, omitting anything obvious from the name or the customer's own country. */
function getRegionName(node: GeoSuggestionNode, currentCountry: string | undefined): string | undefined {
  const region = node.regionName === node.name ? undefined : (node.regionName ?? undefined);
  if (currentCountry && currentCountry === node.countryId) return region;
  return region === undefined ? node.countryName : `${node.countryName}, ${region}`;
}

export const createGeoSuggestionsSelector =
  (currentCountry?: string) =>
  (answer: GeoSuggestionsQuery | undefined): GeoSuggestionItem[] =>
    (answer?.suggestions?.edges ?? []).flatMap((edge) => {
      if (!edge?.node) return [];
      const node = {
        ...edge.node,
        geoplaceId: edge.node.geoplaceId || undefined,
        regionName: edge.node.regionName || null,
      };
      return {
        key: getSuggestionItemKey(node),
        text: node.name,
        description: getRegionName(node, currentCountry) || undefined,
        node,
      };
    });
