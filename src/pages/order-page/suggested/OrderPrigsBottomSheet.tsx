import { memo, type RefObject, useEffect } from 'react';
import { StyleSheet, type View } from 'react-native';
import { usePersistCallback } from '@core/hooks';
import { MicroBottomSheet, NavigationBarPlaceholder } from '@libs/uikit-rn';
import { useOrderScreenContext } from '../stage/orderScreenContext';
import { useTrackPageListingShown } from '../trackers';
import { OrderPrigsAndListingList } from './OrderPrigsAndListingList';
import { TITLE_FINAL_STEP } from './useHeaderForPrigsBlock';

/** The sheet with all suitable specialists. */
export const OrderPrigsBottomSheet = memo(function OrderPrigsBottomSheet({
  onClose,
  covers,
}: {
  onClose: () => void;
  /** The view hidden behind the open sheet. */
  covers?: RefObject<View | null>;
}) {
  const [{ fromSection }] = useOrderScreenContext(
    ({ prigsAndListingBottomSheet }) => prigsAndListingBottomSheet.settings,
  );
  const trackShown = usePersistCallback(useTrackPageListingShown());
  useEffect(() => trackShown(fromSection), [trackShown, fromSection]);
  return (
    <>
      <MicroBottomSheet label={TITLE_FINAL_STEP} covers={covers} onClosed={onClose} style={styles.sheet}>
        <OrderPrigsAndListingList />
      </MicroBottomSheet>
      <NavigationBarPlaceholder />
    </>
  );
});

const styles = StyleSheet.create({ sheet: { position: 'absolute', top: 0, left: 0, zIndex: 5 } });
