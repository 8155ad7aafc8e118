// Messages that tell the customer what has happened in a chat.
import { CHAT_EVENTS, type ChatEvent, getFilesValidationErrorMessage } from '@features/chat-widget';
import { showFailure, showToast, type ToastDesign } from '@libs/uikit-rn';

const actionFailed = 'Не удалось выполнить действие';

const reasonOf = (error: unknown): string => (error instanceof Error ? error.message : actionFailed);

/** Returns undefined if the event isn't a failure, or isn't relevant to the customer. */
export function getErrorMessage(event: ChatEvent): string | undefined {
  switch (event.type) {
    case CHAT_EVENTS.CHATS_LOADING_ERROR:
    case CHAT_EVENTS.MESSAGES_LOADING_ERROR:
      return 'Не удалось загрузить чат\nВозможно, нет соединения с интернетом?';
    case CHAT_EVENTS.SEND_MESSAGE_ERROR:
      return 'Не удалось отправить сообщение';
    case CHAT_EVENTS.CALL_MESSAGE_ACTION_ERROR:
      return actionFailed;
    case CHAT_EVENTS.MESSAGE_ACTION_HANDLER_ERROR: {
      const { action, error } = event.details;
      // Lets the customer call the number or open the address without the app.
      const { phone, url } = action as { phone?: string | null; url?: string | null };
      if (action.type === 'call') return `${reasonOf(error)}\n📞 ${phone}`;
      if (action.type === 'url') return `${reasonOf(error)}\n🌐 ${url}`;
      return reasonOf(error);
    }
    case CHAT_EVENTS.MESSAGE_LINK_HANDLER_ERROR:
      return reasonOf(event.details.error);
    case CHAT_EVENTS.MESSAGE_ACTION_UNMATCHED:
      return `${actionFailed}\nНет соответствующего action для ${event.details.actionId}`;
    default:
      return undefined;
  }
}

/** Keyed by the level of the server's notifications. */
const designs: Record<string, ToastDesign> = {
  BASE: 'default',
  DANGER: 'danger',
  DEFAULT: 'default',
  SUCCESS: 'success',
};

export function toastListener(event: ChatEvent): void {
  if (event.type === CHAT_EVENTS.SENDER_FILES_REJECTED) {
    const { title, details } = getFilesValidationErrorMessage(event.details.validationErrors);
    showFailure([title, ...details].join('\n'));
  } else if (event.type === CHAT_EVENTS.CALL_MESSAGE_ACTION_SUCCESS) {
    const { text, level } = event.details.response.notificationMessage ?? {};
    if (text) showToast(text, { design: designs[level ?? ''], duration: 5000 });
  } else {
    const message = getErrorMessage(event);
    if (message) showFailure(message);
  }
}
