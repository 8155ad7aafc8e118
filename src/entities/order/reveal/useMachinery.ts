import { useState } from 'react';
import { equalizeArrays } from '@core/hooks';
import { useFilterProfilesWithComplain } from '@entities/profile';
import { getPrigStatusText, type MachineryItemInfo, selectMachineryItemsMap } from '../machinery';
import { useOrderById } from '../useOrderById';
import { useViewingPreps } from '../useViewingPreps';

/** The specialists an order has reached, updated live and keyed by ID. */
export const useActualMachineryItems = (orderId: string, enabled?: boolean) =>
  useOrderById(
    { orderId },
    {
      enabled,
      select: selectMachineryItemsMap,
      notifyOnChangeProps: ['data', 'isFetched', 'isFetching', 'error'],
      subscriptions: { withMachinery: true },
    },
  );

/** `chatId` is empty until the specialist has replied. */
export type MachineryItem = MachineryItemInfo & { chatId: string };
type Reply = { chatId: string; profile: { id: string } };
type Machinery = Record<string, MachineryItemInfo>;
type Views = ReturnType<typeof useViewingPreps>;

/** Listed specialists keep their original data, except for their chat and whether they have opened the order. */
function joinSpecialists(
  listed: readonly MachineryItem[],
  machinery: Machinery,
  replies: readonly Reply[],
  views: Views,
): MachineryItem[] {
  const chatIds = new Map(replies.map(({ chatId, profile }) => [profile.id, chatId]));
  const listedIds = new Set(listed.map(({ profileId }) => profileId));
  const added = Object.values(machinery).filter(({ profileId }) => !listedIds.has(profileId));
  return [...listed, ...added].map((item) => {
    const { profileId } = item;
    const view = item.status === 'viewing' ? undefined : views.get(profileId);
    return {
      ...item,
      chatId: chatIds.get(profileId) ?? '',
      ...(view && {
        status: 'viewing',
        statusText: getPrigStatusText('viewing'),
        statusChangeTime: Math.floor(view.lastViewedTime / 1000),
      }),
    };
  });
}

const nobody: Machinery = {};

type Options<Selected> = {
  orderId: string;
  replies: readonly Reply[];
  /** Called when the list has changed and isn't empty. */
  select?: (items: MachineryItem[]) => Selected;
};

/** The specialists an order has reached, with their chats and whether they are viewing it now. */
export function useMachinery<Selected = MachineryItem[]>({ orderId, replies, select }: Options<Selected>) {
  const {
    data: machinery = nobody,
    isFetched,
    isFetching,
    error,
    refetch,
  } = useActualMachineryItems(orderId);
  const views = useViewingPreps(orderId, machinery, isFetched);

  // The values read from the replies, because the caller may create new objects each time.
  const sources = [machinery, views, ...replies.flatMap(({ chatId, profile }) => [profile.id, chatId])];
  const [joined, setJoined] = useState<{ sources: unknown[]; items: MachineryItem[] }>({
    sources: [],
    items: [],
  });
  if (!equalizeArrays(joined.sources, sources))
    setJoined({ sources, items: joinSpecialists(joined.items, machinery, replies, views) });

  const items = useFilterProfilesWithComplain(joined.items, ({ profileId }) => profileId);
  const toData = () => (select && items.length > 0 ? select(items) : items);
  const [selected, setSelected] = useState(() => ({ items, data: toData() }));
  if (selected.items !== items) setSelected({ items, data: toData() });
  return { data: selected.data, isFetched, isFetching, error, refetch };
}
