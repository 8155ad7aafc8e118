import type {
  ChatWidgetCallMessageActionMutation,
  ChatWidgetSendMessageMutation,
} from '../api/ChatWidgetMessages.generated';
import type { MessageAction } from '../api/records';
import type { RejectedFile } from '../photos/validateFiles';

/** The events that can happen in a chat, with the names used by listeners and logs. */
export const CHAT_EVENTS = Object.freeze({
  VERBOSE_DEBUG: 'VERBOSE',
  RTP_EVENT_ON: 'RTP_EVENT_ON',
  RTP_EVENT_OFF: 'RTP_EVENT_OFF',
  SUBSCRIPTION_SUBSCRIBE: 'SUBSCRIPTION_SUBSCRIBE',
  SUBSCRIPTION_UNSUBSCRIBE: 'SUBSCRIPTION_UNSUBSCRIBE',
  RTP_EVENT_RECEIVED: 'RTP_EVENT_RECEIVED',
  RTP_EVENT_ERROR: 'RTP_EVENT_ERROR',
  SUBSCRIPTION_SUBSCRIBE_ERROR: 'SUBSCRIPTION_SUBSCRIBE_ERROR',
  CHATS_LOADING: 'CHATS_LOADING',
  CHATS_LOADING_SUCCESS: 'CHATS_LOADING_SUCCESS',
  CHATS_LOADING_ERROR: 'CHATS_LOADING_ERROR',
  MESSAGES_LOADING: 'MESSAGES_LOADING',
  MESSAGES_LOADING_SUCCESS: 'MESSAGES_LOADING_SUCCESS',
  MESSAGES_LOADING_ERROR: 'MESSAGES_LOADING_ERROR',
  DELETE_MESSAGE: 'DELETE_MESSAGE',
  DELETE_MESSAGE_SUCCESS: 'DELETE_MESSAGE_SUCCESS',
  DELETE_MESSAGE_ERROR: 'DELETE_MESSAGE_ERROR',
  EDIT_MESSAGE: 'EDIT_MESSAGE',
  EDIT_MESSAGE_SUCCESS: 'EDIT_MESSAGE_SUCCESS',
  EDIT_MESSAGE_ERROR: 'EDIT_MESSAGE_ERROR',
  SEND_MESSAGE: 'SEND_MESSAGE',
  SEND_MESSAGE_SUCCESS: 'SEND_MESSAGE_SUCCESS',
  SEND_MESSAGE_ERROR: 'SEND_MESSAGE_ERROR',
  SHOWN_MESSAGES: 'SHOWN_MESSAGE',
  SHOWN_MESSAGES_SUCCESS: 'SHOWN_MESSAGE_SUCCESS',
  SHOWN_MESSAGES_ERROR: 'SHOWN_MESSAGE_ERROR',
  CALL_MESSAGE_ACTION: 'CALL_MESSAGE_ACTION',
  CALL_MESSAGE_ACTION_SUCCESS: 'CALL_MESSAGE_ACTION_SUCCESS',
  CALL_MESSAGE_ACTION_ERROR: 'CALL_MESSAGE_ACTION_ERROR',
  NOTIFY_IS_TYPING: 'NOTIFY_IS_TYPING',
  NOTIFY_IS_TYPING_SUCCESS: 'NOTIFY_IS_TYPING_SUCCESS',
  NOTIFY_IS_TYPING_ERROR: 'NOTIFY_IS_TYPING_ERROR',
  CALL_CHAT_ACTION: 'CALL_CHAT_ACTION',
  CALL_CHAT_ACTION_SUCCESS: 'CALL_CHAT_ACTION_SUCCESS',
  CALL_CHAT_ACTION_ERROR: 'CALL_CHAT_ACTION_ERROR',
  CHAT_SUBSCRIPTION: 'CHAT_SUBSCRIPTION',
  CHAT_JOIN_SUBSCRIPTION: 'CHAT_JOIN_SUBSCRIPTION',
  MESSAGE_SUBSCRIPTION: 'MESSAGE_SUBSCRIPTION',
  MESSAGE_ACTION_UNMATCHED: 'MESSAGE_ACTION_UNMATCHED',
  MESSAGE_ACTION_HANDLER: 'MESSAGE_ACTION_HANDLER',
  MESSAGE_ACTION_HANDLER_SUCCESS: 'MESSAGE_ACTION_HANDLER_SUCCESS',
  MESSAGE_ACTION_HANDLER_NOT_PROCESSED: 'MESSAGE_ACTION_HANDLER_NOT_PROCESSED',
  MESSAGE_ACTION_HANDLER_ERROR: 'MESSAGE_ACTION_HANDLER_ERROR',
  MESSAGE_LINK_HANDLER_ERROR: 'MESSAGE_LINK_HANDLER_ERROR',
  MESSAGE_RECIEVED: 'CHAT_MESSAGE_RECIEVED',
  NOTIFICATION_FAILED: 'NOTIFICATION_FAILED',
  SENDER_FILES_REJECTED: 'CHAT_SENDER_FILES_REJECTED',
  RENDER_ERROR: 'CHAT_RENDER_ERROR',
} as const);

export type ChatEventKey = keyof typeof CHAT_EVENTS;

/** From least to most severe. */
export type ChatEventLevel = 'VERBOSE' | 'DEBUG' | 'INFO' | 'WARN' | 'ERROR' | 'FATAL';

type PressedAction = { action: MessageAction; messageId: string };

/** The event data that listeners use. Events of requests also have `vars`, and those of failures the `error`. */
type KnownDetails = {
  SEND_MESSAGE_SUCCESS: { vars: { images?: unknown[] }; response: ChatWidgetSendMessageMutation };
  CALL_MESSAGE_ACTION_SUCCESS: {
    vars: unknown;
    response: Pick<
      NonNullable<ChatWidgetCallMessageActionMutation['callMessageAction']>,
      'notificationMessage'
    >;
  };
  MESSAGE_ACTION_HANDLER: PressedAction;
  MESSAGE_ACTION_HANDLER_ERROR: PressedAction & { error: unknown };
  MESSAGE_ACTION_UNMATCHED: { actionId: string; messageId: string; actions: MessageAction[] };
  MESSAGE_LINK_HANDLER_ERROR: { href: string; messageId: string; error: unknown };
  SENDER_FILES_REJECTED: { validationErrors: RejectedFile[] };
};

type EventOf<Key extends ChatEventKey> = {
  type: (typeof CHAT_EVENTS)[Key];
  level: ChatEventLevel;
  /** Can contain whole messages and names, so don't log this as it is. */
  details: Key extends keyof KnownDetails ? KnownDetails[Key] : Record<string, unknown>;
};
export type ChatEvent = { [Key in ChatEventKey]: EventOf<Key> }[ChatEventKey];

export type ChatEventListener = (event: ChatEvent) => void;
