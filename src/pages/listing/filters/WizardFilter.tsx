import { View } from 'react-native';
import type { WizardListingFiltersBlock, WizardListingFiltersBlockType } from '@features/wizard';
import { DeprecatedHeading, type HeadingSize } from '@libs/uikit-rn';
import { Checkbox, CHECKBOX_PADDING } from './Checkbox';
import { changeOf, type WizardFilterChange } from './filterChange';
import { groupContents } from './filterGroups';
import { useFilterTurns } from './filterTurns';
import { LocationGroupedGeoTags } from './LocationGroupedGeoTags';
import { Tag, TAG_MARGIN, TagList } from './Tag';
import { type PlayerRequest, useWizardFiltersHandlers } from './useWizardFiltersHandlers';

/** For headings and checkbox labels. */
const TEXT_INSET = 28;
/** For tags, whose text has its own padding. */
const TAG_INSET = 24;
const HEADING_BOTTOM = 16;

type Block = WizardListingFiltersBlock;
type BlockOf<Name extends Block['__typename']> = Extract<Block, { __typename: Name }>;
type Layout = { marginBottom: number; headingSize: FilterHeadingSize };
export type FilterHeadingSize = Extract<HeadingSize, 's' | 'm'>;

type WizardFilterProps = Layout & { block: Block } & Parameters<typeof useWizardFiltersHandlers>[0];

export function WizardFilter({ block, marginBottom, headingSize, ...settings }: WizardFilterProps) {
  const { handleFilterChange, handleGoToPlayer } = useWizardFiltersHandlers(settings);
  const common = { marginBottom, headingSize, filterType: block.type };
  if (block.__typename === 'WizardListingFiltersVoverOLocationBlock')
    return <LocationFilter {...common} data={block} onFilterChange={handleFilterChange} />;
  if (block.__typename === 'WizardListingFiltersVoverOSpecifyServiceBlock')
    return <SpecifyFilter {...common} data={block} onGoToPlayer={handleGoToPlayer} />;
  return null;
}

type FilterProps<Data> = Layout & { data: Data; filterType: WizardListingFiltersBlockType };

const FilterHeader = ({
  title,
  size,
  bottom,
}: {
  title: string | null;
  size: FilterHeadingSize;
  bottom: number;
}) => (
  <DeprecatedHeading size={size} style={{ paddingHorizontal: TEXT_INSET, marginBottom: bottom }}>
    {title}
  </DeprecatedHeading>
);

/** Where the job takes place. */
function LocationFilter({
  data: { title, contents },
  filterType,
  marginBottom,
  headingSize,
  onFilterChange,
}: FilterProps<BlockOf<'WizardListingFiltersVoverOLocationBlock'>> & {
  onFilterChange: (change: WizardFilterChange) => void;
}) {
  const { isChanging } = useFilterTurns();
  return (
    <View style={{ marginBottom: marginBottom - CHECKBOX_PADDING }}>
      <FilterHeader title={title} size={headingSize} bottom={HEADING_BOTTOM - CHECKBOX_PADDING} />
      <View style={{ paddingHorizontal: TEXT_INSET - CHECKBOX_PADDING }}>
        {groupContents(contents ?? []).map((element, index) =>
          '__typename' in element ? (
            <Checkbox
              key={element.label}
              label={element.label}
              checked={Boolean(element.selected)}
              isLoading={isChanging}
              onChange={(isChecked) =>
                onFilterChange(changeOf(element, isChecked ? 'add' : 'remove', filterType))
              }
            />
          ) : (
            <LocationGroupedGeoTags
              // oxlint-disable-next-line react/no-array-index-key -- groups have no other key
              key={`tags ${index}`}
              items={element}
              filterType={filterType}
              onFilterChange={onFilterChange}
              style={{ marginTop: index === 0 ? 12 : 0, marginBottom: CHECKBOX_PADDING - TAG_MARGIN }}
            />
          ),
        )}
      </View>
    </View>
  );
}

/** What exactly needs to be done. */
const SpecifyFilter = ({
  data: { title, contents },
  filterType,
  marginBottom,
  headingSize,
  onGoToPlayer,
}: FilterProps<BlockOf<'WizardListingFiltersVoverOSpecifyServiceBlock'>> & {
  onGoToPlayer: (request: PlayerRequest) => void;
}) => (
  <View style={{ marginBottom: marginBottom - TAG_MARGIN }}>
    <FilterHeader title={title} size={headingSize} bottom={HEADING_BOTTOM} />
    <TagList style={{ paddingHorizontal: TAG_INSET - TAG_MARGIN }}>
      {contents?.map(({ label, selected, contentRole, actionMethod, slideId }) => (
        <Tag
          key={label}
          label={label}
          selected={selected}
          contentRole={contentRole}
          onPress={() => onGoToPlayer({ method: actionMethod, slideId, filterType })}
        />
      ))}
    </TagList>
  </View>
);
