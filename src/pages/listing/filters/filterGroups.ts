import {
  sliceRegionFromFullAddress,
  type WizardListingFiltersBlock,
  type WizardListingFiltersContent,
} from '@features/wizard';

type LocationContent = NonNullable<
  Extract<WizardListingFiltersBlock, { __typename: 'WizardListingFiltersVoverOLocationBlock' }>['contents']
>[number];
export type GroupContent = Extract<
  LocationContent,
  { __typename: 'WizardListingFiltersVoverOBlockGroupContent' }
>;

/** Either a way of working with a checkbox, or a group of tags. */
export type FilterElement = GroupContent | readonly WizardListingFiltersContent[];

/** Places the questions about a way of working below it. */
export function groupContents(contents: readonly LocationContent[]): FilterElement[] {
  const elements: FilterElement[] = [];
  let run: WizardListingFiltersContent[] = [];
  for (const content of contents) {
    if (content.__typename === 'WizardListingFiltersVoverOBlockContent') {
      if (run.length === 0) elements.push(run);
      run.push(content);
      continue;
    }
    run = [];
    elements.push(content);
    if (content.subContents?.length) elements.push(content.subContents);
  }
  return elements;
}

/** The number of places shown at first. */
const SHOWN_TAGS = 5;

export function groupItems(items: readonly WizardListingFiltersContent[], isExpanded: boolean) {
  const geoTags = items.filter(({ contentRole }) => contentRole !== 'ADD_NEW_ENTITY');
  const shown = isExpanded ? geoTags : geoTags.slice(0, SHOWN_TAGS);
  return {
    shown,
    hiddenCount: geoTags.length - shown.length,
    addNew: items.findLast(({ contentRole }) => contentRole === 'ADD_NEW_ENTITY'),
  };
}

type LabelOfRole = { role: WizardListingFiltersContent['contentRole']; label: string | null };

/** Customers don't need to see the name of their own region. */
export const formatLabel = ({ role, label }: LabelOfRole): string | null =>
  label && (role === 'CHOSEN_ADDRESS' || role === 'RECENT_ADDRESS')
    ? sliceRegionFromFullAddress(label)[1]
    : label;
