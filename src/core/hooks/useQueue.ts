import { useEffect, useMemo, useState } from 'react';
import { usePersistCallback } from './usePersistCallback';

type QueueOptions<Item> = {
  items: readonly Item[];
  /** Gives an item's key. */
  compareFunc: (item: Item) => PropertyKey;
  /** Milliseconds from one release to the next. */
  interval: number;
  /** How many items the first releases bring. The last number holds for all that follow. */
  steps?: readonly number[];
  /** Brings the items of the first render at once. */
  skipInitial?: boolean;
  /** While false, nothing is released. */
  enabled?: boolean;
  /** The queue always has the order of `items`. */
  saveOrder?: boolean;
};

const oneByOne = [1];

/** A list that follows `items`: what is new joins it one at a time, what has left them leaves it at once. */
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
