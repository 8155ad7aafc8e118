// The status shown on the curtain. A new status has to wait while the curtain is still moving, so that it never
// turns back midway, and so that "Публикуем заказ" can be read.
import type { OrderCreateStatus } from './publishStatus';

type Timing = {
  /** The duration of the curtain's movement to this status. */
  animationDurationToThatPoint: number;
  /**
   * The minimum time to show the status, from the start of the movement. By default, it is shown until the movement
   * ends.
   */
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
  /** When the curtain started moving towards the status. Not set if the customer pulled it there. */
  movingSince?: number;
  waiting?: OrderCreateStatus;
};

export type ShownEvent = { at: number } & (
  | { type: 'statusChanged'; status: OrderCreateStatus }
  | { type: 'pulled' }
  | { type: 'waited' }
);

/** When the waiting status can be shown. */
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
