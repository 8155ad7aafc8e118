import { memo, type ReactNode, type RefObject, useRef, useState } from 'react';
import { View } from 'react-native';
import { useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { HeaderPicker, UnsafeHeader } from '@libs/navigation';
import { Coverable, createStyleSheet, NavigationBarPlaceholder, useStyleSheet } from '@libs/uikit-rn';
import { useCheckBannedDeeplink } from './banned/useCheckBannedDeeplink';
import { ContainerWithHeaderWrapper } from './header/ContainerWithHeaderWrapper';
import { OrderBackground } from './header/OrderBackground';
import { OrderFlatListWrapper } from './list/OrderFlatListWrapper';
import { OrderManagementCenterWrapper } from './management-centre/OrderManagementCenterWrapper';
import { SharedScreenGestureWrapper } from './SharedScreenGestureWrapper';
import { useOrderScreenContext } from './stage/orderScreenContext';
import { useAppearanceAnimation } from './stage/useAppearanceAnimation';
import { useContextAtom, useContextAtomValue } from './store/context';
import { OrderPrigsBottomSheet } from './suggested/OrderPrigsBottomSheet';

type OrderScreenContentProps = {
  /** The screen was opened from the order's card. */
  isSharedScreen: boolean;
  /** The blocked specialist that the screen's link warns about. */
  bannedSpecId?: string;
};

/** The height of the visible header, unless a sheet covers it. Dragging below it scrolls. */
function useHeaderReach(): number {
  const [{ visible: isCovered }] = useOrderScreenContext(
    (screen) => screen.prigsAndListingBottomSheet.settings,
  );
  const listTop = useOrderScreenContext(({ render }) => render.scrollListTopOffset);
  const [reach, setReach] = useState(() => listTop.get());
  useAnimatedReaction(
    () => listTop.get(),
    (now, before) => {
      if (now !== before) scheduleOnRN(setReach, now);
    },
  );
  return isCovered ? 0 : reach;
}

/** False until the screen has been measured. */
function useIsLaidOut(): boolean {
  const containerHeight = useOrderScreenContext(({ render }) => render.containerHeight);
  const [isLaidOut, setIsLaidOut] = useState(false);
  useAnimatedReaction(
    () => containerHeight.get() > 0,
    (now, before) => {
      if (now && !before) scheduleOnRN(setIsLaidOut, true);
    },
  );
  return isLaidOut;
}

/** An order's screen. It can be dragged back into the card from which it was opened. */
export const OrderScreenSharedWrapperContent = memo(function OrderScreenSharedWrapperContent(
  props: OrderScreenContentProps,
) {
  return (
    <SharedScreenGestureWrapper
      isSharedScreen={props.isSharedScreen}
      gestureResponseDistance={useHeaderReach()}
    >
      <OrderScreenContent {...props} />
    </SharedScreenGestureWrapper>
  );
});

const OrderScreenContent = memo(function OrderScreenContent({
  isSharedScreen,
  bannedSpecId,
}: OrderScreenContentProps) {
  const styles = useStyleSheet(sheet);
  const content = useRef<View>(null);
  const routeKey = useContextAtomValue(({ page }) => page.routeKey);
  const [, onRaiseAnimationFinished] = useContextAtom(({ page }) => page.isRaiseBottomSheetAnimationFinished);
  const { wrapperContainerStyle } = useAppearanceAnimation({ routeKey, onRaiseAnimationFinished });
  // The card turns into the background, so that must exist first.
  const hasBackground = useIsLaidOut() || isSharedScreen;
  useCheckBannedDeeplink({ bannedSpecId });
  return (
    <>
      <BehindListing>
        {hasBackground && <OrderBackground routeKey={routeKey} />}
        <UnsafeHeader style={styles.grabber}>
          <HeaderPicker />
        </UnsafeHeader>
        <ContainerWithHeaderWrapper containerStyle={wrapperContainerStyle}>
          <View ref={content} style={styles.content}>
            <OrderFlatListWrapper />
          </View>
        </ContainerWithHeaderWrapper>
        <OrderManagementCenterWrapper />
      </BehindListing>
      <NavigationBarPlaceholder />
      <ListingSheet covers={content} />
    </>
  );
});

/** Screen readers skip what is behind the open sheet. */
function BehindListing({ children }: { children: ReactNode }) {
  const styles = useStyleSheet(sheet);
  const [{ visible }] = useOrderScreenContext((screen) => screen.prigsAndListingBottomSheet.settings);
  return (
    <Coverable isCovered={visible} style={styles.content}>
      {children}
    </Coverable>
  );
}

/** All suitable specialists. */
function ListingSheet({ covers }: { covers: RefObject<View | null> }) {
  const [sheet, setSheet] = useOrderScreenContext((screen) => screen.prigsAndListingBottomSheet.settings);
  if (!sheet.visible) return null;
  return <OrderPrigsBottomSheet covers={covers} onClose={() => setSheet({ ...sheet, visible: false })} />;
}

const sheet = createStyleSheet(() => ({ grabber: { zIndex: 5 }, content: { flex: 1 } }));
