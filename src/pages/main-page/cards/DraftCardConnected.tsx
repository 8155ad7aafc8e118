import { useState } from 'react';
import { useUserGeo } from '@entities/geo';
import { getOrderImagePattern, ORDER_IMAGE_PATTERN_DRAFT_OPACITY } from '@entities/order';
import { SCREENS, useVeltoNavigation, useVeltoRoute } from '@libs/navigation';
import { IntersectionObserver } from '@libs/uikit-rn';
import { getOrderSharedId, OrderCard } from '@widgets/order-card';
import type { OrdersNode } from '../mainScreenList';
import { trackHomeOrderDraftShown } from '../trackers';
import { useDeleteDraft } from '../useDeleteDraft';

type DraftCardConnectedProps = { card: Extract<OrdersNode, { sessionId: string }> };

export function DraftCardConnected({ card }: DraftCardConnectedProps) {
  const { key: routeKey } = useVeltoRoute();
  const { navigate } = useVeltoNavigation();
  const city = useUserGeo(({ geoCity }) => geoCity);
  /** A card that has left can only return as a new one. */
  const [failures, setFailures] = useState(0);
  const deleteDraft = useDeleteDraft(() => setFailures((count) => count + 1));
  const { sessionId, pserviceId } = card;
  const title = card.title ?? '';
  const open = () =>
    navigate(SCREENS.SUMMARY.UK, {
      pserviceId: pserviceId ?? '',
      city,
      term: title,
      fromSection: 'draft',
      sessionData: { sessionId },
      openPlayerAtOnce: false,
    });
  const tellShown = () =>
    trackHomeOrderDraftShown({
      wizard_session_id: sessionId,
      wizard_start_pservice_id: pserviceId || null,
    });
  return (
    <IntersectionObserver onVisible={tellShown}>
      <OrderCard
        key={failures}
        isDraft
        sharedId={getOrderSharedId(sessionId)}
        routeKey={routeKey}
        title={title}
        toArchiveTitle="Удалить"
        backgroundImage={getOrderImagePattern(sessionId)}
        backgroundImageOpacity={ORDER_IMAGE_PATTERN_DRAFT_OPACITY}
        onPress={open}
        onArchivePress={() => deleteDraft(card)}
      />
    </IntersectionObserver>
  );
}
