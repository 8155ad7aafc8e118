import { useState } from 'react';
import { usePersistCallback } from '@core/hooks';
import type { ChatProps } from '../api/queryKeys';
import type { MessageAction } from '../api/records';
import type { ChatHandlers } from '../handlers/chatHandlers';
import type { ChatOptions } from '../options/chatOptions';
import { useCallMessageActionMutation } from './useCallMessageActionMutation';

/**
 * Runs the action of a message's button or link. The server is notified first, and may refuse. `error` is why the last
 * action failed, or null.
 */
export function useMessageActionHandler(
  chatProps: ChatProps,
  {
    callConfirmDialog,
    messageActionHandler,
  }: Pick<ChatHandlers, 'callConfirmDialog' | 'messageActionHandler'>,
  isIgnored?: ChatOptions['behaviour']['ignoreMessageActionPredicate'],
) {
  const { mutateAsync: callAction } = useCallMessageActionMutation(chatProps);
  const [runningCount, setRunningCount] = useState(0);
  const [error, setError] = useState<unknown>(null);

  async function run(action: MessageAction, messageId: string, event?: unknown) {
    const result = await callAction({ messageId, actionId: action._id });
    await messageActionHandler(action, messageId, event);
    if (result.action && result.execImmediate && action.type === 'api')
      await messageActionHandler(result.action, messageId, event);
  }
  const onMessageAction = usePersistCallback(
    async (action: MessageAction, messageId: string, event?: unknown) => {
      if (isIgnored?.(action)) return;
      if (action.confirm && !(await callConfirmDialog({ message: action.confirm }))) return;
      setError(null);
      setRunningCount((count) => count + 1);
      // It has already been reported as an event, whose listener tells the customer.
      await run(action, messageId, event).catch(setError);
      setRunningCount((count) => count - 1);
    },
  );
  return { isLoading: runningCount > 0, error, onMessageAction };
}
