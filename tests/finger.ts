import type { Page } from 'playwright-core';

type Point = { x: number; y: number };
type Lift = (afterRestOf?: number) => Promise<void>;
const steps = 10;

/** Touches the page with one or more fingers and moves them. Returns a function that lifts them. */
async function touch(page: Page, ms: number, pointsAt: (done: number) => Point[]): Promise<Lift> {
  const devTools = await page.context().newCDPSession(page);
  const start = Date.now();
  // The page sees a movement that takes `ms`, however slow the computer is.
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', done: number) =>
    devTools.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: type === 'touchEnd' ? [] : pointsAt(done).map((point, id) => ({ ...point, id })),
      timestamp: (start + ms * done) / 1000,
    });
  await send('touchStart', 0);
  for (let step = 1; step <= steps; step++) await send('touchMove', step / steps);
  return async (rest = 0) => {
    if (rest > 0) await page.waitForTimeout(start + ms + rest - Date.now());
    await send('touchEnd', 1 + rest / ms);
  };
}

/** Vertical at `x`, or horizontal at `y`. */
type Way = { x?: number; y?: number; from: number; to: number; ms?: number };

export const drag = (page: Page, { x = 195, y, from, to, ms = 800 }: Way): Promise<Lift> =>
  touch(page, ms, (done) => {
    const at = from + (to - from) * done;
    return [y === undefined ? { x, y: at } : { x: at, y }];
  });

export async function swipe(page: Page, way: Way): Promise<void> {
  const lift = await drag(page, way);
  await lift();
}

/** Moves two fingers apart around a point, until the distance between them is `to`. */
export async function spread(page: Page, { x, y }: Point, { from, to }: { from: number; to: number }) {
  const lift = await touch(page, 800, (done) => {
    const half = (from + (to - from) * done) / 2;
    return [
      { x: x - half, y },
      { x: x + half, y },
    ];
  });
  await lift();
}
