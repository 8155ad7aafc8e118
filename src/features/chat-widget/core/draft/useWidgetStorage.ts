import { useQuery, type UseQueryOptions } from '@tanstack/react-query';
import { useChatPersister } from '../api/contexts';
import { type ChatProps, DEFAULT_QUERY_OPTIONS, getWidgetStorageKey } from '../api/queryKeys';
import type { WidgetMessage } from '../api/records';

/** What the device stores about a chat. */
type WidgetStorage = { draftText: string; failedMessages: WidgetMessage[] };
type Options<Data> = Omit<UseQueryOptions<WidgetStorage, unknown, Data>, 'queryKey' | 'queryFn'>;

export function useWidgetStorage<Data = WidgetStorage>(chatProps: ChatProps, options?: Options<Data>) {
  const { failedMessages, inputText } = useChatPersister();
  const { chatId } = chatProps;
  return useQuery({
    ...DEFAULT_QUERY_OPTIONS,
    ...options,
    queryKey: getWidgetStorageKey(chatProps),
    queryFn: async () => {
      const [draftText, failed = []] = await Promise.all([
        inputText.get(chatId),
        failedMessages?.get(chatId),
      ]);
      return { draftText, failedMessages: failed };
    },
  });
}

const draftOf = ({ draftText }: WidgetStorage) => draftText;

/** Only the draft. */
export const useWidgetSenderState = (chatProps: ChatProps, options?: Omit<Options<string>, 'select'>) =>
  useWidgetStorage(chatProps, { ...options, select: draftOf });
