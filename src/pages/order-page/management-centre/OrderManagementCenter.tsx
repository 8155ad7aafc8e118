import { memo } from 'react';
import { View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { usePersistCallback } from '@core/hooks';
import { type LogFetcher, logger } from '@core/logger';
import { createStyleSheet, useStyleSheet } from '@libs/uikit-rn';
import { useTrackOrderManagementCenter } from '../trackers';
import { useActionHandler } from './actions/useActionHandler';
import { useViewsCountDuringBoost } from './actions/useViewsCountDuringBoost';
import { CONTENT_MARGIN } from './constants';
import { ExpandedCard } from './ExpandedCard';
import { FadeBackground } from './FadeBackground';
import type { ActionRecord, ManagementCenter } from './managementCenter';
import { BoostActionRefetcher } from './small-card/BoostActionRefetcher';
import { SmallCard } from './small-card/SmallCard';
import { useSmallCardAnimation } from './small-card/useSmallCardAnimation';
import { useSmallCardInitialization } from './small-card/useSmallCardInitialization';
import { useChoreography } from './useChoreography';
import { useEyeBottomPositions } from './useEyeBottomPositions';

type OrderManagementCenterProps = {
  omcData: ManagementCenter;
  orderId: string;
  viewedPrigsIds: readonly string[];
  scrollOffset: Readonly<SharedValue<number>>;
  maxScrollOffset: Readonly<SharedValue<number>>;
  logFetchers: LogFetcher[];
  refetchOrder: () => void;
};

/** A pill that shows the order's progress and expands into a card with advice and actions. */
export const OrderManagementCenter = memo(function OrderManagementCenter({
  omcData,
  orderId,
  viewedPrigsIds,
  scrollOffset,
  maxScrollOffset,
  logFetchers,
  refetchOrder,
}: OrderManagementCenterProps) {
  const styles = useStyleSheet(sheet);
  const bottom = useEyeBottomPositions();
  const track = useTrackOrderManagementCenter();
  const smallCardHandlers = useSmallCardAnimation();
  const { smallCard } = omcData;
  const { isShowSmallCard, onContentWidthChange } = useSmallCardInitialization({
    orderId,
    smallCard,
    smallCardHandlers,
    scrollOffset,
    maxScrollOffset,
  });
  const { isOpen, close, onPillPress, ...expanded } = useChoreography({ smallCardHandlers, track });

  const actions = omcData.actions?.filter((action) => action !== null) ?? [];
  const viewedCount = viewedPrigsIds.length;
  const { viewsCountDuringBoost, setViewsCount } = useViewsCountDuringBoost({
    orderId,
    viewsCount: viewedCount,
    statusDescriptionType: smallCard?.statusDescriptionType,
  });
  const { handleAction } = useActionHandler({ orderId, refetchOrder });
  const onActionPress = usePersistCallback(async (action: ActionRecord) => {
    if (!(await close())) return;
    logger.info({ msgData: { action } }, 'orderManagementCenter onPressAction', logFetchers);
    const [event, isCounted] = pressed[action.type ?? ''] ?? [];
    if (isCounted) setViewsCount(viewedCount);
    if (event) track(event, action.type === 'BOOST_ORDER' ? {} : { from_section: 'order_management_center' });
    handleAction(action);
  });

  return (
    <>
      {isShowSmallCard && (
        <FadeBackground
          height={expanded.bottomSheetAnimation.height}
          minHeight={expanded.bottomSheetAnimation.minHeight}
          gradientOpacity={smallCardHandlers.gradientOpacity}
        />
      )}
      {isOpen && (
        <ExpandedCard
          {...expanded}
          {...{ actions, viewedPrigsIds, viewsCountDuringBoost }}
          cards={omcData.cards ?? []}
          onClose={() => void close()}
          onPress={(action) => void onActionPress(action)}
        />
      )}
      {smallCard && (
        <View testID="OrderManagementCenterSmallCardContainer" style={[styles.pill, { bottom }]}>
          <SmallCard
            {...{ isOpen, viewedCount, viewsCountDuringBoost, onContentWidthChange }}
            {...smallCard}
            {...smallCardHandlers}
            onPress={onPillPress}
          />
        </View>
      )}
      <BoostActionRefetcher actions={actions} refetchOrder={refetchOrder} />
    </>
  );
});

/** The event for each press, and whether views are counted from then on. */
const pressed: Partial<Record<string, [event: string, isCounted: boolean]>> = {
  BOOST_ORDER: ['order_boost_clicked', true],
  CANCEL_ORDER: ['order_cancel_clicked', false],
  HIDE_FROM_BO: ['order_visible_in_bo_turned_off', false],
  PUBLICATE_TO_BO: ['order_visible_in_bo_turned_on', true],
};

const sheet = createStyleSheet(() => ({
  pill: {
    position: 'absolute',
    right: 0,
    zIndex: 3,
    marginHorizontal: CONTENT_MARGIN,
    pointerEvents: 'box-none', // while the pill is hidden, the open card's actions are behind it
  },
}));
