import { useState } from 'react';

/** By the answers' keys, in the order of the first touch. */
export type Ticks = Partial<Record<string, boolean>>;

export const getTicked = (ticks: Ticks): string[] => Object.keys(ticks).filter((key) => ticks[key]);

export function useTicks() {
  const [ticks, setTicks] = useState<Ticks>({});
  const tick = (key: string) => (isTicked: boolean) => setTicks((before) => ({ ...before, [key]: isTicked }));
  return { ticks, tick };
}
