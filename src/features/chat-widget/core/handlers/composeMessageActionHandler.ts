import { CHAT_EVENTS } from '../events/chatEvents';
import { eventReporter } from '../events/eventReporter';
import type { ChatHandlers, MessageActionStep } from './chatHandlers';

/** Tries one handler after another until one has handled the action. Never fails, but reports the outcome. */
export const composeMessageActionHandler =
  (
    defaultHandler: MessageActionStep,
    preHandler?: MessageActionStep,
    postHandler?: MessageActionStep,
  ): ChatHandlers['messageActionHandler'] =>
  async (action, messageId, event) => {
    const details = { action, messageId };
    const { report } = eventReporter;
    report({ type: CHAT_EVENTS.MESSAGE_ACTION_HANDLER, level: 'INFO', details });
    try {
      for (const step of [preHandler, defaultHandler, postHandler])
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
