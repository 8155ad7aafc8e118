import { useChatAdditionalActions } from '@entities/order-chats';

type Actions = NonNullable<ReturnType<typeof useChatAdditionalActions>['data']>;

export const getDeleteAdditionalAction = (actions: Actions | undefined) =>
  actions?.find(({ _id }) => _id === 'deleteChat');

/** Undefined if the chat can't be deleted. */
export const useDeleteAction = (chat: { orderId: string; chatId: string }) =>
  getDeleteAdditionalAction(useChatAdditionalActions(chat).data);
