import { useIsMutating } from '@tanstack/react-query';
import { useState } from 'react';
import { buildLocalEventContextHelpers } from '@core/event-bus';
import type { Container } from '../chatsQuery';
import { ChatActionButtons, ChatActionsSkeleton } from './ChatActionButtons';
import { type ChatAction, type ChatActionId, selectChatActions } from './chatActions';
import { useMessengerChatsActions } from './chatActionsQuery';
import { createUseChatAction } from './createUseChatAction';

const { modifyMutation } = buildLocalEventContextHelpers();

type Props = Container & {
  chatId: string;
  /** Shows an empty strip until the actions are there. */
  disableSkeleton?: boolean;
  /** Used as it is at first. */
  mutationOptions?: Parameters<typeof createUseChatAction>[1];
  onReviewPress?: (url: string) => void;
  /** Hears which action with a specialist was pressed, by its id. */
  onPrepChatActionPressed: (actionId: string) => void;
  /** Hears the name of the answer that was given to the support. */
  onAdminChatActionPressed: (name: string) => void;
};

const reported = new Set<string>([
  'msngr_o_nazn',
  'msngr_p_snyat',
  'msngr_o_pchosen',
  'msngr_o_pchosen0',
  'msngr_cl_obmenkontlg',
] satisfies ChatActionId[]);
const supportAnswers = new Set<string>(['intercom-mark-ok', 'intercom-mark-bad'] satisfies ChatActionId[]);

/** What the server offers to do in a chat. */
export function ChatActions({
  relType,
  relValue,
  chatId,
  disableSkeleton = false,
  mutationOptions,
  onReviewPress,
  onPrepChatActionPressed,
  onAdminChatActionPressed,
}: Props) {
  const {
    data: actions = [],
    isFetching,
    isFetched,
  } = useMessengerChatsActions(
    { relType, relValue },
    {
      select: (answer) => selectChatActions(answer, chatId),
      notifyOnChangeProps: ['data', 'isFetching', 'isFetched'],
      subscriptions: { withActual: true },
    },
  );
  const [useChatAction] = useState(() => createUseChatAction(modifyMutation, mutationOptions));
  const { mutate, isPending } = useChatAction();
  const running = useIsMutating({ mutationKey: useChatAction.getKey() });

  function press({ _id: actionId, name, url }: ChatAction) {
    if (actionId === 'msngr_cl_review') {
      if (!url) return;
      onPrepChatActionPressed('cl_review');
      onReviewPress?.(url);
      return;
    }
    if (reported.has(actionId)) onPrepChatActionPressed(actionId);
    if (supportAnswers.has(actionId)) onAdminChatActionPressed(name);
    mutate({ chatId, actionId, relType, relValue });
  }

  if (!isFetched && !disableSkeleton) return <ChatActionsSkeleton />;
  return (
    <ChatActionButtons
      actions={actions}
      isBusy={isFetching || isPending}
      isDisabled={running > 0}
      onPress={press}
    />
  );
}
