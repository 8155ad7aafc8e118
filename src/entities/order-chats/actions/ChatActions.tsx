import { useIsMutating, useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { useFreshOnFocus } from '@libs/navigation';
import { hideToast, showFailure } from '@libs/uikit-rn';
import { type Container, useMessengerChatsWithoutSubscription } from '../chatsQuery';
import { modifyMutation } from '../eventBus';
import { selectReplyByChatId } from '../reply';
import { type ChatAction, type ChatActionId, isChooseAction, selectChatActions } from './allowedActions';
import { ChatActionButtons, ChatActionsSkeleton } from './ChatActionButtons';
import { getChatActionsKey, useMessengerChatsActions } from './chatActionsQuery';
import { chatActionKey, createUseChatAction } from './createUseChatAction';
import { useConfirmChoice } from './useConfirmChoice';

const getChatsKey = useMessengerChatsWithoutSubscription.getKey;

type Props = Container & {
  chatId: string;
  /** Shows nothing instead of a skeleton until the actions have loaded. */
  disableSkeleton?: boolean;
  /** Only the initial value is used. */
  mutationOptions?: Parameters<typeof createUseChatAction>[1];
  onReviewPress?: (url: string) => void;
  /** Called with the ID of a pressed action that concerns a specialist. */
  onPrepChatActionPressed: (actionId: string) => void;
  /** Called with the name of the answer given to support. */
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

/** The actions that the server offers in a chat. */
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
    isError,
  } = useMessengerChatsActions(
    { relType, relValue },
    {
      select: (answer) => selectChatActions(answer, chatId),
      notifyOnChangeProps: ['data', 'isFetching', 'isFetched', 'isError'],
      subscriptions: { withActual: true },
    },
  );
  useFreshOnFocus(getChatActionsKey({ relType, relValue }), { enabled: isError, onlyOnReturn: true });
  const cache = useQueryClient();
  const confirmChoice = useConfirmChoice({ relType, relValue, chatId });
  function tellChoice() {
    const chats = cache.getQueryData(getChatsKey({ relType, relValue }));
    const reply = chats && selectReplyByChatId(chats, chatId);
    confirmChoice(reply?.profile.name ?? 'Специалист');
  }
  const [useChatAction] = useState(() => createUseChatAction(modifyMutation, mutationOptions));
  // The hook stays the same, but React Compiler can't know that, and skips this component.
  // oxlint-disable-next-line react/hooks
  const { mutate, isPending } = useChatAction({
    // After any other action, an earlier choice may no longer hold.
    onSuccess: (_answer, { actionId }) => (isChooseAction(actionId) ? tellChoice() : hideToast()),
    onError: () => showFailure(),
  });
  const running = useIsMutating({ mutationKey: chatActionKey });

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
