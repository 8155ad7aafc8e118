import { useCallback } from 'react';
import {
  type ChatAnalyticsPayloadRef,
  trackAdminChatActionClicked,
  trackPrepChatActionClicked,
} from './chatAnalytics';

/** The names that events use for the customer's actions. */
const actionNames: Record<string, string> = {
  msngr_o_nazn: 'nazn',
  msngr_p_snyat: 'snyat',
  msngr_cl_obmenkontlg: 'OK',
  cl_review: 'cl_review',
  msngr_o_pchosen: 'offer_order',
  msngr_o_pchosen0: 'offer_order_cancel',
};

export const trackAdminAction = (actionId: string): void =>
  trackAdminChatActionClicked({ type: 'adminChat', actionId });

export const useTrackPrepAction = (payload: ChatAnalyticsPayloadRef) =>
  useCallback(
    (id: string) => {
      const actionId = actionNames[id];
      if (actionId && payload.current?.type === 'prepChat')
        trackPrepChatActionClicked({ ...payload.current, actionId, fromSection: 'prep_chat' });
    },
    [payload],
  );
