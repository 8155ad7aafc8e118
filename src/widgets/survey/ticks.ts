import { useState } from 'react';

/** Keyed by answer, in the order they were first selected. */
export type Ticks = Partial<Record<string, boolean>>;

export const getSelectedReasons = (ticks: Ticks): string[] => Object.keys(ticks).filter((key) => ticks[key]);

export function useTicks() {
  const [ticks, setTicks] = useState<Ticks>({});
  const tick = (key: string) => (isTicked: boolean) => setTicks((before) => ({ ...before, [key]: isTicked }));
  return { ticks, tick };
}
