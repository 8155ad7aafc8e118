import type { ServerEvents } from '@contract/serverEvents';
import { logger } from '@core/logger';
import { useRtp } from '@core/network';

/** How many milliseconds a specialist counts as viewing the order after opening it. */
export const VIEWING_LASTS = 20_000;

type OrderEvent = ServerEvents['MSG_VIEWING_ORDER'];

const isBySpecialist = ({ extUserId, orderId, userType }: OrderEvent, ownId: string) =>
  Boolean(extUserId) && userType === 'PROFILE' && String(orderId) === ownId;

/** Calls the handler when a specialist opens the order. */
export function useOnViewing(orderId: string, onViewing: (profileId: string) => void): void {
  useRtp('MSG_VIEWING_ORDER', (data) => {
    logger.debug({ msgData: { data }, velto: { order: { id: String(data.orderId) } } }, 'MSG_VIEWING_ORDER');
    if (isBySpecialist(data, orderId)) onViewing(data.extUserId);
  });
}

type OnWriting = (profileId: string, isWriting: boolean) => void;

/** Calls the handler when a specialist starts or stops writing a reply to the order. */
export function useOnWriting(orderId: string, onWriting: OnWriting): void {
  useRtp('MSG_IS_WRITING_TO_ZAYAVKA', (event) => {
    const { extUserId: profileId, isWriting, orderId: rtpOrderId, userType } = event;
    const msgData = { profileId, rtpOrderId, userType, isWriting };
    logger.debug({ msgData, velto: { order: { id: String(rtpOrderId) } } }, 'MSG_IS_WRITING_TO_ZAYAVKA');
    if (isBySpecialist(event, orderId)) onWriting(profileId, isWriting);
  });
}
