import { useState } from 'react';
import { usePersistCallback } from '@core/hooks';
import type { ChatProps } from '../api/queryKeys';
import type { MessageAction } from '../api/records';
import { useHandlers } from '../handlers/useHandlers';
import { useOptions } from '../options/useOptions';
import { useCallMessageActionMutation } from './useCallMessageActionMutation';

/** Runs the action of a message's button or link. The server is notified first, and may refuse. */
export function useMessageActionHandler(chatProps: ChatProps) {
  const { callConfirmDialog, messageActionHandler } = useHandlers();
  const { ignoreMessageActionPredicate } = useOptions().behaviour;
  const { mutateAsync: callAction } = useCallMessageActionMutation(chatProps);
  const [runningCount, setRunningCount] = useState(0);

  async function run(action: MessageAction, messageId: string, event?: unknown) {
    const result = await callAction({ messageId, actionId: action._id });
    await messageActionHandler(action, messageId, event);
    if (result.action && result.execImmediate && action.type === 'api')
      await messageActionHandler(result.action, messageId, event);
  }
  const onMessageAction = usePersistCallback(
    async (action: MessageAction, messageId: string, event?: unknown) => {
      if (ignoreMessageActionPredicate?.(action)) return;
      if (action.confirm && !(await callConfirmDialog({ message: action.confirm }))) return;
      setRunningCount((count) => count + 1);
      // A failure has already been reported as an event, whose listener tells the customer.
      await run(action, messageId, event).catch(() => {});
      setRunningCount((count) => count - 1);
    },
  );
  return { isLoading: runningCount > 0, onMessageAction };
}
