import { CHAT_EVENTS, type ChatEvent, type ChatEventListener } from '@features/chat-widget';
import {
  type ChatAnalyticsPayload,
  type ChatAnalyticsPayloadRef,
  trackAdminChatMessageSent,
  trackAdminChatUploadPhotoSuccess,
  trackPrepChatActionClicked,
  trackPrepChatMessageSent,
  trackPrepChatUploadPhotoSuccess,
} from './chatAnalytics';

/** The ID of the button that first exchanges contacts with a specialist, and later calls them. */
const contactsId = 'ph-act-cl-1';
const contactsActions: Record<string, string> = { api: 'OK', call: 'call' };

type Sent = Extract<ChatEvent, { type: 'SEND_MESSAGE_SUCCESS' }>['details'];

/** If the response was lost, the message isn't part of it, although it has arrived. */
const whatWasSent = ({ vars, response }: Sent): 'text' | 'photos' | undefined => {
  const message = response.sendMessage?.message;
  if (message?.__typename === 'TextMessage') return 'text';
  if (vars.images?.length) return 'photos';
  return message ? undefined : 'text';
};

function trackSent(sent: Sent, relType: string, payload: ChatAnalyticsPayload): void {
  const what = whatWasSent(sent);
  if (!what) return;
  if (relType === 'ORDER' && payload.type === 'prepChat')
    (what === 'text' ? trackPrepChatMessageSent : trackPrepChatUploadPhotoSuccess)(payload);
  if (relType === 'INTERCOM' && payload.type === 'adminChat')
    (what === 'text' ? trackAdminChatMessageSent : trackAdminChatUploadPhotoSuccess)(payload);
}

/** Reports what is sent, and when contacts are exchanged. */
export const createAnalyticsListener =
  (payloadRef: ChatAnalyticsPayloadRef, relType: string): ChatEventListener =>
  (event) => {
    const payload = payloadRef.current;
    if (!payload) return;
    if (event.type === CHAT_EVENTS.SEND_MESSAGE_SUCCESS) trackSent(event.details, relType, payload);
    if (event.type !== CHAT_EVENTS.MESSAGE_ACTION_HANDLER || payload.type !== 'prepChat') return;
    const { _id, type } = event.details.action;
    const actionId = _id === contactsId && contactsActions[type];
    if (actionId) trackPrepChatActionClicked({ ...payload, actionId, fromSection: 'prep_chat' });
  };
