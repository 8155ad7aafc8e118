import { useEffect, useMemo, useState } from 'react';
import { usePersistCallback } from './usePersistCallback';

type QueueOptions<Item> = {
  items: readonly Item[];
  /** Returns an item's key. */
  compareFunc: (item: Item) => PropertyKey;
  /** Milliseconds between releases. */
  interval: number;
  /** How many items to release each time. The last number applies to all further releases. */
  steps?: readonly number[];
  /** Shows the items of the first render immediately. */
  skipInitial?: boolean;
  /** While false, nothing is released. */
  enabled?: boolean;
  /** Has no effect: the queue is always in the same order as `items`. */
  saveOrder?: boolean;
};

const oneByOne = [1];

/** Follows `items`, but adds new ones one at a time. Removed ones disappear immediately. */
export function useQueue<Item>({
  items,
  compareFunc,
  interval,
  steps = oneByOne,
  skipInitial = false,
  enabled = true,
}: QueueOptions<Item>): { queue: Item[] } {
  const getKey = usePersistCallback(compareFunc);
  const [{ keys, releasedAt, releases }, setReleased] = useState(() => ({
    keys: new Set(skipInitial ? items.map(compareFunc) : []),
    releasedAt: skipInitial && items.length > 0 ? performance.now() : -Infinity,
    releases: 0,
  }));

  const step = steps[Math.min(releases, steps.length - 1)];
  const next = items
    .map(getKey)
    .filter((key) => !keys.has(key))
    .slice(0, step);
  const isWaiting = enabled && next.length > 0;
  useEffect(() => {
    if (!isWaiting) return;
    const release = () =>
      setReleased({
        keys: new Set([...keys, ...next]),
        releasedAt: performance.now(),
        releases: releases + 1,
      });
    const timer = setTimeout(release, Math.max(0, releasedAt + interval - performance.now()));
    return () => clearTimeout(timer);
  });

  const queue = useMemo(() => items.filter((item) => keys.has(getKey(item))), [items, keys, getKey]);
  return { queue };
}
