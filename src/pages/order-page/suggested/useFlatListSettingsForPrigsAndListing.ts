import { useState } from 'react';
import { useDerivedValue } from 'react-native-reanimated';
import { usePersistCallback } from '@core/hooks';
import { logger } from '@core/logger';
import { HEADER_MASK_HEIGHT } from '@widgets/order-card';
import type { PrigsAndListingBlockSettings } from '../block/blockSettings';
import { useOrderScreenContext } from '../stage/orderScreenContext';
import { useContextAtomValue } from '../store/context';
import {
  useTrackListingMinimizedClicked,
  useTrackListingPrepClicked,
  useTrackMachineryStatusShown,
} from '../trackers';
import { useHeaderForPrigsBlock } from './useHeaderForPrigsBlock';
import { useNavigateToProfile } from './useNavigateToProfile';

const nobody: readonly string[] = [];

/** The settings of the suitable specialists' block. */
export function useFlatListSettingsForPrigsAndListing(): PrigsAndListingBlockSettings {
  const isReady = useContextAtomValue(({ page }) => page.isRaiseBottomSheetAnimationFinished);
  const items = useListedSpecialists();
  const counterValue = useContextAtomValue(({ listingTotal }) => listingTotal.totalCount);
  const canShowFinalStatus = useContextAtomValue(({ listingTotal }) => listingTotal.hasEnoughElements);
  const isFetched = useContextAtomValue(({ order }) => order.isFetched);
  const stage = useOrderScreenContext(({ stage: { state } }) => state.prigs.stage);
  const visible = stage !== 'hide';
  const withAnimation = stage === 'showWithAnimation';
  const header = useHeaderForPrigsBlock({
    isBlockVisible: visible,
    withAnimation,
    isFetched,
    canShowFinalStatus,
  });
  return {
    items: isReady ? items : nobody,
    itemsVisible: header.itemsVisible,
    counterValue,
    header: { ...header, counterValue, onTitleChangeWhileShown: useTrackMachineryStatusShown() },
    isReady,
    minHeight: useMinHeight(),
    visible,
    minimized: stage === 'minimized',
    withAnimation,
    ...usePresses(),
  };
}

/**
 * While the sheet with all specialists covers the block, its list isn't updated, because that would make the sheet
 * stutter.
 */
function useListedSpecialists(): readonly string[] {
  const [{ visible: isCovered }] = useOrderScreenContext(
    ({ prigsAndListingBottomSheet }) => prigsAndListingBottomSheet.settings,
  );
  const listed = useContextAtomValue(({ lists }) => lists.sortedAndSlicedListing);
  const [kept, setKept] = useState<readonly string[]>();
  if (isCovered !== Boolean(kept)) setKept(isCovered ? listed : undefined);
  return kept ?? listed;
}

function useMinHeight() {
  const height = useOrderScreenContext(({ render }) => render.containerHeightWithoutHeader);
  const isSpecialistChosen = useOrderScreenContext(
    ({ stage }) => stage.state.selectedSpec.stage === 'showWithoutAnimation',
  );
  return useDerivedValue(() => (isSpecialistChosen ? 1 : height.get() + HEADER_MASK_HEIGHT));
}

function usePresses(): Pick<
  PrigsAndListingBlockSettings,
  'onItemClick' | 'onShowMoreClick' | 'onMinimizedClick'
> {
  const [, setSheet] = useOrderScreenContext((screen) => screen.prigsAndListingBottomSheet.settings);
  const logFetchers = useOrderScreenContext((screen) => screen.logFetchers);
  const trackPrepClicked = useTrackListingPrepClicked();
  const trackMinimizedClicked = useTrackListingMinimizedClicked();
  const openProfile = useNavigateToProfile();
  return {
    onItemClick: usePersistCallback(({ profileId }, fromSection) => {
      trackPrepClicked(profileId);
      openProfile(profileId, fromSection);
    }),
    onShowMoreClick: usePersistCallback(() => {
      setSheet({ visible: true, fromSection: 'order_all_preps_button' });
      logger.info({}, 'Listing shown from show more button', logFetchers);
    }),
    onMinimizedClick: usePersistCallback((machineryStatus) => {
      setSheet({ visible: true, fromSection: 'order_minimized_listing_block' });
      trackMinimizedClicked(machineryStatus);
      logger.info({}, 'Listing expanded from minimized state', logFetchers);
    }),
  };
}
