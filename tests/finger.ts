import type { Page } from 'playwright-core';

type Way = { x?: number; from: number; to: number; ms?: number };
const steps = 10;

/**
 * Moves a finger up or down the page, and gives what lifts it. The page takes it for a movement of `ms`, however long
 * the machine needs.
 */
export async function drag(page: Page, { x = 195, from, to, ms = 800 }: Way): Promise<() => Promise<void>> {
  const devTools = await page.context().newCDPSession(page);
  const start = Date.now();
  const touch = async (type: 'touchStart' | 'touchMove' | 'touchEnd', done: number) => {
    const touchPoints = type === 'touchEnd' ? [] : [{ x, y: from + (to - from) * done }];
    await devTools.send('Input.dispatchTouchEvent', {
      type,
      touchPoints,
      timestamp: (start + ms * done) / 1000,
    });
  };
  await touch('touchStart', 0);
  for (let step = 1; step <= steps; step++) await touch('touchMove', step / steps);
  return () => touch('touchEnd', 1);
}

export async function swipe(page: Page, way: Way): Promise<void> {
  const lift = await drag(page, way);
  await lift();
}
