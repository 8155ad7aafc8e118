// How an order is published. It happens once: whatever a step has no answer to changes nothing.
import type { OrderCreateStatus, PublishFailureInfo } from './publishStatus';

type Step = 'ready' | 'creating' | 'awaitingPublication' | 'published' | 'failed';

export type Publishing = { step: Step; orderId?: string; failure?: PublishFailureInfo };

export type PublishEvent =
  | { type: 'pressed' }
  /** There is an order. Specialists don't see it yet. */
  | { type: 'created'; orderId: string }
  /** There is an order for one specialist, who needs no publication to see it. */
  | { type: 'createdForChosenSpec'; orderId: string }
  | { type: 'publicationSeen' }
  | { type: 'failed'; failure: PublishFailureInfo };

const steps: Record<Step, { status: OrderCreateStatus; on: Partial<Record<PublishEvent['type'], Step>> }> = {
  ready: { status: 'idle', on: { pressed: 'creating' } },
  creating: {
    status: 'loading',
    on: { created: 'awaitingPublication', createdForChosenSpec: 'published', failed: 'failed' },
  },
  awaitingPublication: { status: 'loading', on: { publicationSeen: 'published' } },
  published: { status: 'success', on: {} },
  failed: { status: 'error', on: {} },
};

export const notYetPublished: Publishing = { step: 'ready' };

/** The same object if the event means nothing now. */
export function publishingAfter(now: Publishing, { type, ...news }: PublishEvent): Publishing {
  const step = steps[now.step].on[type];
  return step ? { ...now, ...news, step } : now;
}

export const calculateOrderCreateStatus = ({ step }: Publishing): OrderCreateStatus => steps[step].status;

/** The request itself went wrong: nobody knows whether there is an order now. */
export const serverError = (message = ''): PublishFailureInfo => ({
  type: 'server_error',
  error_message: message,
  header: 'Не смогли опубликовать ваш\u00A0заказ',
  text: 'Попробуйте немного позже. Не волнуйтесь, детали задачи сохранили',
});
