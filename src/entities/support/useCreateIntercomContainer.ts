import { useMutation, useQueryClient } from '@tanstack/react-query';
import type { MutationOptions } from '@core/gql/operationHooks';
import { getSignedInCustomer, requireCustomer } from '@core/network';
import {
  type CreateIntercomContainerMutationVariables,
  useCreateIntercomContainerMutation,
} from './api/CreateIntercomContainer.generated';
import { useChatSupportContextData } from './ChatSupportProvider';
import { saveIntercomChatData, type SupportChatData, supportChatDataQuery } from './supportChatData';

type Variables = Omit<CreateIntercomContainerMutationVariables, 'uid'>;

async function createContainer(
  variables: CreateIntercomContainerMutationVariables,
): Promise<SupportChatData> {
  const { createIntercomContainer } = await useCreateIntercomContainerMutation.fetcher(variables)();
  const chat = createIntercomContainer?.chat;
  if (!chat) throw new Error('Empty result');
  if (!chat._id || !chat.messengerExtId) throw new Error('Failed to create intercom container');
  return { relType: 'INTERCOM', relValue: chat.messengerExtId, chatId: chat._id };
}

const mutationKey = useCreateIntercomContainerMutation.getKey();

/** Opens the customer's support chat. All components that use its address are updated immediately. */
export function useCreateIntercomContainer(options?: MutationOptions<SupportChatData, Variables>) {
  const { uid } = useChatSupportContextData();
  const cache = useQueryClient();
  return useMutation({
    ...options,
    mutationKey,
    async mutationFn(variables: Variables) {
      if (!uid) throw new Error('Empty uid');
      const customerId = await getSignedInCustomer();
      const data = await createContainer({ ...variables, uid });
      await requireCustomer(customerId); // or the next customer would see this chat
      await saveIntercomChatData(data);
      cache.setQueryData(supportChatDataQuery.queryKey, data);
      return data;
    },
  });
}
