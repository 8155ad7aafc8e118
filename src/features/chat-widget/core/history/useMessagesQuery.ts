import {
  replaceEqualDeep,
  useInfiniteQuery,
  type UseInfiniteQueryOptions,
  useQueryClient,
} from '@tanstack/react-query';
import type { MessagesPageParams } from '@contract/inputs.generated';
import { useChatClient, useChatPersister } from '../api/contexts';
import { type ChatProps, DEFAULT_QUERY_OPTIONS, getChatMessagesKey } from '../api/queryKeys';
import { useFetcherLog } from '../events/useFetcherLog';
import { isLoaded, joinLoaded, type LoadedPage } from './joinLoaded';
import { withPhotos } from './keptPhotos';
import {
  getInitialPageParams,
  loadPage,
  MESSAGES_PAGE_SIZE,
  type PageVariables,
  type ScrollOptions,
} from './loadPage';
import { type ChatHistory, type MessengerPage, unsentIn } from './pages';
import { collectRevisions } from './revisions';
import { keepUnsent } from './useChatHistory';

type PageParam = MessagesPageParams | undefined;
type Options = UseInfiniteQueryOptions<MessengerPage, unknown, ChatHistory, readonly unknown[], PageParam>;

/**
 * A refresh requests all pages one after another. Only the newest can have changed without a notification, so the
 * others are answered from the cache.
 */
function findHeld({ pages, pageParams }: ChatHistory, pageParam: PageParam): MessengerPage | undefined {
  const isNext = (_page: MessengerPage, index: number) =>
    index === 0
      ? pageParam === pageParams[0]
      : Boolean(pageParam?.first) && pages[index - 1]!.loaded?.last === pageParam?.messageId;
  return pages.slice(0, -1).find(isNext);
}

/**
 * Where to start loading. Once the end of the chat is known, the first unread message no longer matters: starting there
 * could leave a gap after the messages that are already shown.
 */
function getStart(held: ChatHistory | undefined, scrollOptions: ScrollOptions): MessagesPageParams {
  const newest = held?.pages.at(-1);
  return newest?.loaded && !newest.hasNext
    ? { last: MESSAGES_PAGE_SIZE }
    : getInitialPageParams(scrollOptions);
}

/** A chat's messages, in pages. All components that show the chat share them. */
export function useMessagesQuery(
  chatProps: ChatProps,
  scrollOptions: ScrollOptions,
  queryOptions?: Omit<
    Options,
    'queryKey' | 'queryFn' | 'initialPageParam' | 'getNextPageParam' | 'getPreviousPageParam' | 'select'
  >,
) {
  const chatClient = useChatClient();
  const persister = useChatPersister();
  const cache = useQueryClient();
  const { chatId, relType, relValue } = chatProps;
  const queryKey = getChatMessagesKey(chatProps);

  async function load(variables: PageVariables): Promise<LoadedPage> {
    const revisions = collectRevisions<MessengerPage[]>(cache, queryKey);
    const page = await loadPage(chatClient, variables);
    // The chat is still worth showing without these.
    const stored = page.hasNext ? [] : await persister.failedMessages?.get(chatId).catch(() => []);
    return { ...page, failed: (stored ?? []).map(withPhotos), revisions };
  }
  const loadAndReport = useFetcherLog(
    load,
    ['MESSAGES_LOADING', 'MESSAGES_LOADING_SUCCESS', 'MESSAGES_LOADING_ERROR'],
    { trackRefetches: true },
  );

  function join(held: ChatHistory | undefined, next: ChatHistory): ChatHistory {
    const joined = joinLoaded(held, next);
    if (joined !== next) {
      const failed = next.pages.flatMap((page) => (isLoaded(page) ? page.failed : []));
      void keepUnsent(persister, chatId, [...unsentIn(held?.pages ?? []), ...failed], joined.pages);
    }
    // Most reloads bring nothing new, and then nothing needs to be drawn again.
    return replaceEqualDeep(held, joined);
  }

  return useInfiniteQuery({
    ...DEFAULT_QUERY_OPTIONS,
    ...queryOptions,
    queryKey,
    queryFn: async ({ client, pageParam }) => {
      const held = client.getQueryData<ChatHistory>(queryKey);
      return (
        (held && findHeld(held, pageParam)) ??
        loadAndReport({
          chatId,
          relType,
          relValue,
          pageParam: pageParam ?? getStart(held, scrollOptions),
        })
      );
    },
    initialPageParam: undefined as PageParam,
    getNextPageParam: ({ hasNext, loaded }: MessengerPage): PageParam =>
      hasNext ? { first: MESSAGES_PAGE_SIZE, messageId: loaded?.last } : undefined,
    getPreviousPageParam: ({ hasPrev, loaded }: MessengerPage): PageParam =>
      hasPrev ? { last: MESSAGES_PAGE_SIZE, messageId: loaded?.first } : undefined,
    // The cache calls this with its data at the exact moment when a load ends.
    structuralSharing: (held, next) => join(held as ChatHistory | undefined, next as ChatHistory),
  });
}
