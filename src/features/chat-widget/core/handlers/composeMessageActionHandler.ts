import type { MessageAction } from '../api/records';
import { CHAT_EVENTS } from '../events/chatEvents';
import { eventReporter } from '../events/eventReporter';

type Handled = boolean | void | undefined;

/** Returns true if it has handled the action. Otherwise the next one may try. */
export type MessageActionStep = (
  action: MessageAction,
  messageId: string,
  event?: unknown,
) => Handled | Promise<Handled>;

/** Tries one handler after another until one has handled the action. Never fails, but reports the outcome. */
export const composeMessageActionHandler =
  (...steps: (MessageActionStep | undefined)[]) =>
  async (action: MessageAction, messageId: string, event?: unknown): Promise<void> => {
    const details = { action, messageId };
    const { report } = eventReporter;
    report({ type: CHAT_EVENTS.MESSAGE_ACTION_HANDLER, level: 'INFO', details });
    try {
      for (const step of steps)
        if (await step?.(action, messageId, event)) {
          report({ type: CHAT_EVENTS.MESSAGE_ACTION_HANDLER_SUCCESS, level: 'INFO', details });
          return;
        }
      report({ type: CHAT_EVENTS.MESSAGE_ACTION_HANDLER_NOT_PROCESSED, level: 'WARN', details });
    } catch (error) {
      const failure = { ...details, error };
      report({ type: CHAT_EVENTS.MESSAGE_ACTION_HANDLER_ERROR, level: 'ERROR', details: failure });
    }
  };
