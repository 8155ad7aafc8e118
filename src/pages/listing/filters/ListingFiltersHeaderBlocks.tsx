import { ScrollView, View } from 'react-native';
import {
  selectWizardListingFiltersInfo,
  useWizardListingFiltersQuery,
  type WizardListingFiltersBlockType,
} from '@features/wizard';
import {
  Chip,
  createStyleSheet,
  Icon16ChevronDown,
  Icon16Filter3,
  Typography,
  useStyleSheet,
} from '@libs/uikit-rn';
import { getChipCount, getChipTitle } from './chipTexts';

export const LISTING_FILTERS_HEADER_BLOCKS_HEADING = 64;

type ListingFiltersHeaderBlocksProps = {
  serviceId: string;
  sessionId: string | undefined;
  /** Without a type, opens all filters. */
  onFiltersOpen: (type?: WizardListingFiltersBlockType) => void;
};

/** The listing's filters, each of which can be opened. */
export function ListingFiltersHeaderBlocks({
  serviceId,
  sessionId,
  onFiltersOpen,
}: ListingFiltersHeaderBlocksProps) {
  const styles = useStyleSheet(sheet);
  const { data } = useWizardListingFiltersQuery(
    { input: { serviceId, sessionId } },
    {
      enabled: Boolean(sessionId),
      select: selectWizardListingFiltersInfo,
      notifyOnChangeProps: ['data'],
    },
  );
  if (!sessionId) return null;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.chips}
    >
      <Chip
        size="s"
        chipMode="grayModeLighterOnSelect"
        testID="listing-all-filters-button"
        leading={<Icon16Filter3 width={16} height={16} />}
        onPress={() => onFiltersOpen()}
      >
        Фильтры
      </Chip>
      <View style={styles.divider} />
      {data?.filterBlocks.map((block) => (
        <Chip
          key={block.type}
          size="s"
          chipMode="grayModeLighterOnSelect"
          isSelected={Boolean(block.hasAnswers)}
          trailing={
            block.hasAnswers ? (
              <Typography font="BodyM" color="g500">
                {getChipCount(block)}
              </Typography>
            ) : (
              <Icon16ChevronDown width={16} height={16} />
            )
          }
          onPress={() => onFiltersOpen(block.type)}
        >
          {block.hasAnswers ? getChipTitle(block) : block.title}
        </Chip>
      ))}
    </ScrollView>
  );
}

const sheet = createStyleSheet(({ theme: { colors, grids, spaces } }) => ({
  row: { width: '100%', height: LISTING_FILTERS_HEADER_BLOCKS_HEADING, flexGrow: 0 },
  chips: { alignItems: 'center', gap: spaces[2], paddingHorizontal: grids.containerHorizontalContent },
  divider: { width: 1, height: 32, backgroundColor: colors.g200 },
}));
