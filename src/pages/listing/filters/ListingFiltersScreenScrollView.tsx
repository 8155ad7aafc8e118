import { View } from 'react-native';
import { selectWizardListingFiltersHasAnswers, type WizardListingFiltersBlockType } from '@features/wizard';
import { SCREENS, useVeltoNavigation } from '@libs/navigation';
import {
  BOTTOM_SHEET_HANDLE_HEIGHT,
  BottomSheetScrollView,
  createStyleSheet,
  DeprecatedHeading,
  Typography,
  useStyleSheet,
} from '@libs/uikit-rn';
import { useWizardFiltersLocalData } from './localFilters';
import { WizardFilterList } from './WizardFilterList';

type FilterType = WizardListingFiltersBlockType;
type ListingFiltersScreenScrollViewProps = {
  sessionId: string | undefined;
  serviceId: string;
  filterType?: FilterType;
  onUpdatedFilter: (filterType: FilterType) => void;
  onResetFilter: () => void;
};

export function ListingFiltersScreenScrollView({
  sessionId,
  serviceId,
  filterType,
  onUpdatedFilter,
  onResetFilter,
}: ListingFiltersScreenScrollViewProps) {
  const styles = useStyleSheet(sheet);
  const { navigate } = useVeltoNavigation();
  const { data: hasAnswers } = useWizardFiltersLocalData(
    { input: { serviceId, sessionId } },
    { select: (data) => selectWizardListingFiltersHasAnswers(data), notifyOnChangeProps: ['data'] },
  );
  const additionalAnalyticsData = { from_section: filterType ? 'listing_filter' : 'listing_all_filters' };
  return (
    <BottomSheetScrollView
      contentContainerStyle={styles.content}
      style={[styles.list, !filterType && styles.filling]}
    >
      {!filterType && (
        <View style={styles.heading}>
          <DeprecatedHeading size="m">Фильтры</DeprecatedHeading>
          {hasAnswers && (
            <Typography role="button" font="BodyMSemiBold" color="g500" onPress={onResetFilter}>
              Сбросить
            </Typography>
          )}
        </View>
      )}
      <WizardFilterList
        sessionId={sessionId}
        serviceId={serviceId}
        filterType={filterType}
        onUpdatedFilter={onUpdatedFilter}
        headingSize={filterType ? 'm' : 's'}
        goToWizardPlayer={(parameters) =>
          navigate(SCREENS.WIZARD.PLAYER, { ...parameters, additionalAnalyticsData })
        }
      />
    </BottomSheetScrollView>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  list: { marginTop: BOTTOM_SHEET_HANDLE_HEIGHT }, // otherwise, what is scrolled would pass beside the grabber
  filling: { flex: 1 },
  content: { minHeight: 60, paddingTop: 7 },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 28,
    marginBottom: spaces[6],
  },
}));
