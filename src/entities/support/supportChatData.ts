import { type QueryClient, queryOptions, useQuery } from '@tanstack/react-query';
import { keyValue } from '@platform/storage';

/** Identifies the customer's support chat, in the format that the chat widget needs. */
export type SupportChatData = { relType: 'INTERCOM'; relValue: string; chatId: string };

const STORAGE_CHAT_DATA_KEYNAME = 'support_chat_data';

const isText = (value: unknown): value is string => typeof value === 'string';

export const saveIntercomChatData = (data: SupportChatData): Promise<void> =>
  keyValue.set(STORAGE_CHAT_DATA_KEYNAME, JSON.stringify(data));

/** A damaged record counts as missing: the next visit to the chat requests it again. */
export async function getIntercomChatData(): Promise<SupportChatData | null> {
  try {
    const stored = JSON.parse(
      (await keyValue.get(STORAGE_CHAT_DATA_KEYNAME)) || 'null',
    ) as SupportChatData | null;
    return stored && isText(stored.relValue) && isText(stored.chatId) ? stored : null;
  } catch {
    return null;
  }
}

export const supportChatDataQuery = queryOptions({
  queryKey: ['deviceStorage', STORAGE_CHAT_DATA_KEYNAME],
  queryFn: getIntercomChatData,
  staleTime: Infinity,
  retry: false,
});

/** Null until the customer has a chat. */
export const useSupportChatData = () => useQuery(supportChatDataQuery);

/** Removes the customer's support chat from this device and the cache, so that the next customer can't see it. */
export async function clearIntercomChatData(cache?: QueryClient): Promise<void> {
  const { queryKey } = supportChatDataQuery;
  await keyValue.remove(STORAGE_CHAT_DATA_KEYNAME);
  await cache?.cancelQueries({ queryKey });
  cache?.setQueryData(queryKey, null);
}
