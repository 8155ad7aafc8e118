import { memo, type ReactNode, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { type SharedValue, useAnimatedReaction, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { usePersistCallback } from '@core/hooks';
import { logger } from '@core/logger';
import { createStyleSheet, useStyleSheet, useWindowInsets } from '@libs/uikit-rn';
import { SheetLayer, useSheetFade } from '@libs/uikit-rn/sheet/SheetLayer';
import { useRunningSpecSearchChange } from '../menu/useChangeSpecSearch';
import { useOrderScreenContext } from '../stage/orderScreenContext';
import { useTrackOrderManagementCenter } from '../trackers';
import { ActionGroup } from './ActionGroup';
import { AdviceList } from './AdviceList';
import { CONTENT_MARGIN } from './constants';
import { FadeBackground } from './FadeBackground';
import type { ActionRecord, ManagementCenter } from './managementCenter';
import { nextPillPlace } from './pillPlace';
import { SmallCard } from './SmallCard';
import type { RunningAction } from './StatusIcon';
import { useActionHandler } from './useActionHandler';
import { useIsBoosting } from './useActualizeOrder';
import { useBoostRefetch } from './useBoostRefetch';
import { useCardMovement } from './useCardMovement';
import { type SmallCardHandlers, useSmallCardAnimation } from './useSmallCardAnimation';
import { useViewsCountDuringBoost } from './useViewsCountDuringBoost';

type OrderManagementCenterProps = {
  omcData: ManagementCenter;
  orderId: string;
  viewedPrigsIds: readonly string[];
  scrollOffset: Readonly<SharedValue<number>>;
  maxScrollOffset: Readonly<SharedValue<number>>;
  refetchOrder: () => void;
};

/** Other types are for later versions of the app. */
const isDefault = ({ type }: { type: string | null }) => type === 'DEFAULT';

/** A pill that shows the order's progress and expands into a card with advice and actions. */
export const OrderManagementCenter = memo(function OrderManagementCenter({
  omcData,
  orderId,
  viewedPrigsIds,
  scrollOffset,
  maxScrollOffset,
  refetchOrder,
}: OrderManagementCenterProps) {
  const styles = useStyleSheet(sheet);
  const { bottom, additionalBottom } = useWindowInsets();
  const bottomInset = Math.max(bottom + additionalBottom, CONTENT_MARGIN); // the labels end there
  const pillBottom = bottomInset + 12;
  const track = useTrackOrderManagementCenter();
  const runningAction = useRunningAction(orderId, omcData.smallCard);
  const pill = useSmallCardAnimation();
  usePillScrolling(pill, scrollOffset, maxScrollOffset);

  const smallCard = omcData.smallCard && isDefault(omcData.smallCard) ? omcData.smallCard : null;
  const actions = omcData.actions?.filter((action) => action !== null) ?? [];
  useBoostRefetch(actions, refetchOrder);
  const { viewsCountDuringBoost, setViewsCount } = useViewsCountDuringBoost({
    orderId,
    viewsCount: viewedPrigsIds.length,
    statusDescriptionType: smallCard?.statusDescriptionType,
  });

  const { isOpen, isClosing, card, close, onPillPress } = useChoreography({ pill, pillBottom, bottomInset });
  const handleAction = useActionHandler(orderId, refetchOrder);
  const logFetchers = useOrderScreenContext((screen) => screen.logFetchers);
  const onActionPress = usePersistCallback(async (action: ActionRecord) => {
    if (!(await close())) return;
    logger.info({ msgData: { action } }, 'orderManagementCenter onPressAction', logFetchers);
    const [event, isCounted] = pressed[action.type ?? ''] ?? [];
    if (isCounted) setViewsCount(viewedPrigsIds.length);
    if (event) track(event, action.type === 'BOOST_ORDER' ? {} : { from_section: 'order_management_center' });
    handleAction(action);
  });

  const textWidth = useRef(0);
  const onTextLayout = usePersistCallback((width: number) => {
    if (width === 0 || width === textWidth.current) return;
    const isFirst = textWidth.current === 0;
    textWidth.current = width;
    pill.followText(width);
    if (isFirst) return;
    if (!pill.isInCenter) pill.changePosition(true);
    if (!runningAction) track('order_advice_shown');
  });

  return (
    <>
      {smallCard && <FadeBackground height={card.sheetHeight} opening={card.opening} opacity={pill.place} />}
      {isOpen && (
        <OpenCard onClose={() => void close()}>
          <GestureDetector gesture={card.swipe}>
            <Animated.View style={[styles.sheet, card.styles.sheet]}>
              <Animated.View
                testID="OrderManagementCenterBottomSheetHandleIndicator"
                style={[styles.handle, card.styles.handle]}
              >
                <View style={styles.handleBar} />
              </Animated.View>
              <Animated.View style={[styles.card, card.styles.card]}>
                <AdviceList
                  cards={omcData.cards?.filter(isDefault) ?? []}
                  {...card.advice}
                  {...{ viewedPrigsIds, viewsCountDuringBoost, isClosing }}
                />
              </Animated.View>
              <Animated.View style={[styles.actions, card.styles.actions]}>
                <ActionGroup actions={actions} onPress={(action) => void onActionPress(action)} />
              </Animated.View>
            </Animated.View>
          </GestureDetector>
        </OpenCard>
      )}
      {smallCard && (
        <View testID="OrderManagementCenterSmallCardContainer" style={[styles.pill, { bottom: pillBottom }]}>
          <SmallCard
            card={smallCard}
            handlers={pill}
            viewedCount={viewedPrigsIds.length}
            onPress={onPillPress}
            {...{ isOpen, runningAction, viewsCountDuringBoost, onTextLayout }}
          />
        </View>
      )}
    </>
  );
});

/** Closes when somebody taps beside the card or goes back. What is behind it can't be reached. */
function OpenCard({ onClose, children }: { onClose: () => void; children: ReactNode }) {
  const styles = useStyleSheet(sheet);
  const { opacity } = useSheetFade();
  return (
    <SheetLayer isOpen onBack={onClose} opacity={opacity} style={styles.open}>
      <Pressable role="button" aria-label="Закрыть" style={StyleSheet.absoluteFill} onPress={onClose} />
      {children}
    </SheetLayer>
  );
}

/** The event for each press, and whether views are counted from then on. */
const pressed: Partial<Record<string, [event: string, isCounted: boolean]>> = {
  BOOST_ORDER: ['order_boost_clicked', true],
  CANCEL_ORDER: ['order_cancel_clicked', false],
  HIDE_FROM_BO: ['order_visible_in_bo_turned_off', false],
  PUBLICATE_TO_BO: ['order_visible_in_bo_turned_on', true],
};

/** The server's current action on the order, wherever it was started. */
function useRunningAction(orderId: string, status: ManagementCenter['smallCard']): RunningAction {
  const isBoosting = useIsBoosting(orderId);
  const isPublishing = useRunningSpecSearchChange(orderId, status)?.isPublished;
  if (isBoosting) return 'BOOST_ORDER';
  return isPublishing ? 'PUBLICATE_TO_BO' : undefined;
}

/** Moves the pill out of the way while the list scrolls, and back. */
function usePillScrolling(
  { changePosition, shouldBeInCenter }: SmallCardHandlers,
  scrollOffset: Readonly<SharedValue<number>>,
  maxScrollOffset: Readonly<SharedValue<number>>,
): void {
  const last = useSharedValue(0);
  useAnimatedReaction(
    () => Math.round(scrollOffset.get()),
    (offset, previous) => {
      const next = nextPillPlace({
        offset,
        previous,
        last: last.get(),
        max: maxScrollOffset.get(),
        isInCenter: shouldBeInCenter.get(),
      });
      if (!next) return;
      last.set(offset);
      scheduleOnRN(changePosition, next === 'center');
    },
  );
}

type Stage = { pill: SmallCardHandlers; pillBottom: number; bottomInset: number };

/** Expands the pill into the card, and closes it. However an animation ends, the pill is visible after closing. */
function useChoreography({ pill, pillBottom, bottomInset }: Stage) {
  const track = useTrackOrderManagementCenter();
  const [phase, setPhase] = useState<'closed' | 'open' | 'closing'>('closed');
  const moving = useRef<'opening' | 'closing' | null>(null);
  const card = useCardMovement({ pill, pillBottom, bottomInset, onSwipedAway: () => void close() });

  const open = usePersistCallback(async () => {
    moving.current = 'opening';
    track('order_management_center_clicked');
    card.reset();
    setPhase('open');
    try {
      await Promise.all([card.widen(), pill.hide()]);
      // Closing may have started just as both animations ended.
      if (moving.current !== 'opening') return;
      moving.current = null;
      await card.grow();
    } catch {
      // Another animation continues from here.
      if (moving.current === 'opening') moving.current = null;
    }
  });

  /** Resolves to false if it is already closing. */
  const close = usePersistCallback(async (): Promise<boolean> => {
    if (moving.current === 'closing') return false;
    moving.current = 'closing';
    setPhase('closing');
    track('order_management_center_closed');
    try {
      await card.shrink();
      await Promise.all([pill.show(), card.narrow()]);
    } catch {
      pill.show().catch(() => {});
    }
    moving.current = null;
    setPhase('closed');
    return true;
  });

  const onPillPress = usePersistCallback(() => {
    if (moving.current) return;
    // Under the open card, it can only be reached with the keyboard.
    void (phase === 'closed' ? open() : close());
  });
  return { isOpen: phase !== 'closed', isClosing: phase === 'closing', card, close, onPillPress };
}

const sheet = createStyleSheet(({ theme: { colors, radii } }) => ({
  open: { ...StyleSheet.absoluteFill, zIndex: 2 },
  sheet: { position: 'absolute', right: 0, bottom: 0, left: 0, alignItems: 'center' },
  handle: { height: 24, alignItems: 'center', justifyContent: 'center' },
  handleBar: { width: 41, height: 5, borderRadius: radii.xxl, backgroundColor: colors.g300 },
  card: { overflow: 'hidden', borderRadius: radii.xxl, backgroundColor: colors.g500 },
  actions: { alignSelf: 'stretch', marginHorizontal: CONTENT_MARGIN },
  pill: {
    position: 'absolute',
    right: 0,
    zIndex: 3,
    marginHorizontal: CONTENT_MARGIN,
    pointerEvents: 'box-none', // while the pill is hidden, the open card's actions are behind it
  },
}));
