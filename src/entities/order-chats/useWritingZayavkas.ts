import { useEffect, useState } from 'react';
import { useOnWriting } from '@entities/order';

/** A specialist who is typing a reply to an order, or was until a moment ago. */
export type WritingZayavka = {
  profileId: string;
  /** False once the specialist has stopped typing. After 30 more seconds, they are removed. */
  isWriting: boolean;
  /** In milliseconds, like `lastWritingTime`. */
  firstWritingTime: number;
  lastWritingTime: number;
};

const timeAfterStop = 30_000;
const sweepInterval = 1000;

/** Returns the same map if nobody has to be removed. */
function withoutStopped(writing: Map<string, WritingZayavka>, now: number): Map<string, WritingZayavka> {
  const kept = [...writing].filter(
    ([, { isWriting, lastWritingTime }]) => isWriting || now - lastWritingTime < timeAfterStop,
  );
  return kept.length < writing.size ? new Map(kept) : writing;
}

/** The specialists typing a reply to the order, keyed by ID, in the order in which they started. */
export function useWritingZayavkas(orderId: string): Map<string, WritingZayavka> {
  const [writing, setWriting] = useState(() => new Map<string, WritingZayavka>());

  useOnWriting(orderId, (profileId, isWriting) => {
    const now = Date.now();
    setWriting((old) => {
      const { firstWritingTime = now } = old.get(profileId) ?? {};
      return new Map(old).set(profileId, { profileId, isWriting, firstWritingTime, lastWritingTime: now });
    });
  });

  useEffect(() => {
    if (writing.size === 0) return;
    const timer = setInterval(() => setWriting((old) => withoutStopped(old, Date.now())), sweepInterval);
    return () => clearInterval(timer);
  }, [writing]);

  return writing;
}
