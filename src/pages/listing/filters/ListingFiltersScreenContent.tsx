import { type ComponentRef, type ReactNode, type Ref, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { WizardListingFiltersBlockType } from '@features/wizard';
import {
  BOTTOM_SHEET_BORDER_RADIUS,
  bottomSheetHandleStyles,
  BottomSheetWrapper,
  useBottomSheetDynamicSnapPoints,
  useFullScreenBottomSheetHeightWithWindowInsets,
} from '@libs/uikit-rn';
import { WhiteOverlay } from '../frame/WhiteOverlay';
import { ListingFiltersScreenScrollView } from './ListingFiltersScreenScrollView';
import { ListingFiltersSubmit } from './ListingFiltersSubmit';
import { useFetchingWizardFilters } from './localFilters';
import { ListingWizardFiltersValidationContext } from './validation';

type FilterType = WizardListingFiltersBlockType;
type ListingFiltersScreenContentProps = {
  serviceId: string;
  sessionId: string | undefined;
  projectId: string | undefined;
  filterType: FilterType | undefined;
  /** The number of matching specialists, once known. */
  totalCount: number | undefined;
  isRefetching: boolean;
  onUpdatedFilter: (filterType: FilterType) => void;
  onResetFilter: () => void;
  onSubmitFilters: () => void;
  onClose: () => void;
};

export function ListingFiltersScreenContent({
  totalCount,
  isRefetching,
  onUpdatedFilter,
  onResetFilter,
  onSubmitFilters,
  onClose,
  ...listing
}: ListingFiltersScreenContentProps) {
  const sheet = useRef<ComponentRef<typeof BottomSheetWrapper>>(null);
  const [showErrors, setShowErrors] = useState(false);
  const validation = useMemo(() => ({ showErrors, hideErrors: () => setShowErrors(false) }), [showErrors]);
  return (
    <ListingFiltersBottomSheetWrapper ref={sheet} filterType={listing.filterType} onClose={onClose}>
      <ListingWizardFiltersValidationContext value={validation}>
        <ListingFiltersScreenScrollView
          {...listing}
          onUpdatedFilter={onUpdatedFilter}
          onResetFilter={onResetFilter}
        />
      </ListingWizardFiltersValidationContext>
      <ListingFiltersOverlay />
      <ListingFiltersSubmit
        {...listing}
        totalCount={totalCount}
        isRefetching={isRefetching}
        setShowValidationsErrors={setShowErrors}
        onSubmitFilters={() => {
          onSubmitFilters();
          sheet.current?.close();
        }}
      />
    </ListingFiltersBottomSheetWrapper>
  );
}

type WrapperProps = {
  ref: Ref<ComponentRef<typeof BottomSheetWrapper>>;
  filterType: FilterType | undefined;
  onClose: () => void;
  children: ReactNode;
};

/** All filters together fill the screen. A single one only takes the height it needs. */
function ListingFiltersBottomSheetWrapper({ ref, filterType, onClose, children }: WrapperProps) {
  const fullHeight = useFullScreenBottomSheetHeightWithWindowInsets();
  const size = useBottomSheetDynamicSnapPoints(['CONTENT_HEIGHT']);
  const snapping = filterType
    ? {
        snapPoints: size.animatedSnapPoints,
        handleHeight: size.animatedHandleHeight,
        contentHeight: size.animatedContentHeight,
      }
    : { snapPoints: [fullHeight] };
  return (
    <BottomSheetWrapper
      ref={ref}
      {...snapping}
      handleStyle={bottomSheetHandleStyles.absolute}
      onClosed={onClose}
    >
      <View
        onLayout={filterType && size.handleContentLayout}
        style={filterType ? { maxHeight: fullHeight } : styles.filling}
      >
        {children}
      </View>
    </BottomSheetWrapper>
  );
}

/** While filters are reloading, a press would change something outdated. */
const ListingFiltersOverlay = () =>
  useFetchingWizardFilters() > 0 && <WhiteOverlay testID="listing-filters-overlay" style={styles.overlay} />;

const styles = StyleSheet.create({
  filling: { flex: 1 },
  /** The sheet doesn't clip its content. */
  overlay: { borderRadius: BOTTOM_SHEET_BORDER_RADIUS, borderCurve: 'continuous' },
});
