// What the curtain shows of the publishing. What comes while it is still on its way has to wait, so that nobody sees it
// turn round, and so that "Публикуем заказ" can be read.
import type { OrderCreateStatus } from './publishStatus';

type Timing = {
  /** Of the curtain's move to the status' point. */
  animationDurationToThatPoint: number;
  /** How long the status shows at least, from the beginning of the move. Without it, until the end of the move. */
  minTimeOnScreen?: number;
};

export const timings: Record<OrderCreateStatus, Timing> = {
  idle: { animationDurationToThatPoint: 0 },
  loading: { animationDurationToThatPoint: 500, minTimeOnScreen: 2000 },
  success: { animationDurationToThatPoint: 600, minTimeOnScreen: 2000 },
  error: { animationDurationToThatPoint: 450 },
};

export type Shown = {
  status: OrderCreateStatus;
  /** When the curtain has set out for the status' point. A pull has brought it there without a move of its own. */
  movingSince?: number;
  waiting?: OrderCreateStatus;
};

export type ShownEvent = { at: number } & (
  | { type: 'statusChanged'; status: OrderCreateStatus }
  | { type: 'pulled' }
  | { type: 'waited' }
);

/** When the waiting status may show. */
export function waitsUntil({ status, movingSince = 0 }: Shown): number {
  const { minTimeOnScreen, animationDurationToThatPoint } = timings[status];
  return movingSince + (minTimeOnScreen ?? animationDurationToThatPoint);
}

const isMoving = ({ status, movingSince = -Infinity }: Shown, at: number) =>
  at < movingSince + timings[status].animationDurationToThatPoint;

export function shownAfter(now: Shown, event: ShownEvent): Shown {
  const { at } = event;
  switch (event.type) {
    case 'pulled':
      return { status: 'loading' };
    case 'waited':
      return now.waiting ? { status: now.waiting, movingSince: at } : now;
    case 'statusChanged':
      if (event.status === now.status) return now;
      return isMoving(now, at)
        ? { ...now, waiting: event.status }
        : { status: event.status, movingSince: at };
  }
}
