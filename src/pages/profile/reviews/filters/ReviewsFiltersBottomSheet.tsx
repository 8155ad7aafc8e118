import { type ComponentRef, useRef } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { useUserGeo } from '@entities/geo';
import { useFullProfile } from '@entities/profile';
import type { ReviewsSorting } from '@entities/review';
import {
  BottomBar,
  Button,
  createMicroBottomSheetScrollableComponent,
  MicroBottomSheet,
  useTheme,
  useWindowInsets,
} from '@libs/uikit-rn';
import { useReviewsSheetHeight } from '../useReviewsSheetHeight';
import { type FilterServiceOption, useFilterServices } from './filterServices';
import { areFiltersEqual } from './reviewFilters';
import { ServicesFilters } from './ServicesFilters';
import { SortingFilters } from './SortingFilters';
import { useReviewsFilters } from './useReviewsFilters';

const Scroller = createMicroBottomSheetScrollableComponent('ScrollView', Animated.ScrollView);
const NONE: never[] = [];

type ReviewsFiltersBottomSheetProps = {
  profileId: string;
  orderId?: string;
  wizardSessionId?: string;
  /** The list's current filters. */
  sorting: ReviewsSorting;
  selectedServices: readonly FilterServiceOption[];
  onClose: () => void;
  /** Saves the filters and closes the sheet. */
  onSaveFilters: (sorting: ReviewsSorting, services: readonly FilterServiceOption[]) => void;
  /** Both are called for every change, whether or not it is saved later. */
  onUpdateSorting: (sorting: ReviewsSorting) => void;
  onCheckPservice: (serviceId: string | null, isChecked: boolean) => void;
};

export function ReviewsFiltersBottomSheet({
  profileId,
  orderId,
  wizardSessionId,
  sorting,
  selectedServices,
  onClose,
  onSaveFilters,
  onUpdateSorting,
  onCheckPservice,
}: ReviewsFiltersBottomSheetProps) {
  const { colors } = useTheme();
  const height = useReviewsSheetHeight();
  const { additionalBottom } = useWindowInsets();
  const bottomSheet = useRef<ComponentRef<typeof MicroBottomSheet>>(null);
  const geoCityId = useUserGeo(({ geoCity }) => geoCity?.id);
  const { data: profile } = useFullProfile({ profileId, orderId, wizardSessionId, geoCityId });
  const { data: services = NONE } = useFilterServices({ profileId, orderId });
  const sortings = profile?.availableReviewsSorts ?? NONE;
  const pending = useReviewsFilters({
    initialSorting: sorting,
    initialSelectedServices: selectedServices,
    servicesList: services,
    sortList: sortings,
  });
  const isChanged = !areFiltersEqual(
    { sorting, services: selectedServices },
    { sorting: pending.sorting, services: pending.selectedServices },
  );

  const hasNoService = services.length > 0 && pending.selectedServices.length === 0;

  const handleButtonClicked = () => {
    if (isChanged) onSaveFilters(pending.sorting, pending.selectedServices);
    else bottomSheet.current?.close();
  };
  return (
    <MicroBottomSheet
      ref={bottomSheet}
      label="Фильтры"
      onClosed={onClose}
      contentContainerStyle={{ height }}
      style={styles.overReviews}
    >
      <Scroller style={{ backgroundColor: colors.g200 }}>
        <SortingFilters
          {...{ profileId, orderId, wizardSessionId }}
          sorting={pending.sorting}
          onUpdateSorting={(option) => {
            onUpdateSorting(option);
            pending.onUpdateSorting(option);
          }}
        />
        <ServicesFilters
          profileId={profileId}
          orderId={orderId}
          selectedServices={pending.selectedServices}
          selectedServicesCount={pending.selectedServicesCount}
          onServicesFilterChange={(option, isChecked) => {
            onCheckPservice(option.serviceId, isChecked);
            pending.onServicesFilterChange(option, isChecked);
          }}
        />
      </Scroller>
      <BottomBar additionalInsetBottom={additionalBottom}>
        <Button
          fullWidth
          color={isChanged ? 'veltoBrand' : 'g200'}
          disabled={isChanged && hasNoService}
          onPress={handleButtonClicked}
        >
          {isChanged ? 'Сохранить' : 'Закрыть'}
        </Button>
      </BottomBar>
    </MicroBottomSheet>
  );
}

const styles = StyleSheet.create({ overReviews: { position: 'absolute', top: 0, left: 0, zIndex: 5 } });
