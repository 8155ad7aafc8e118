// The steps for publishing an order. It is only published once: events that don't fit the current step are ignored.
import type { OrderCreateStatus, PublishFailureInfo } from './publishStatus';

type Step = 'ready' | 'creating' | 'awaitingPublication' | 'published' | 'failed';

export type Publishing = { step: Step; orderId?: string; failure?: PublishFailureInfo };

export type PublishEvent =
  | { type: 'pressed' }
  /** The order exists, but specialists can't see it yet. */
  | { type: 'created'; orderId: string }
  /** The order exists, for a single specialist, who can see it without publication. */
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

/** Returns the same object if the event is irrelevant now. */
export function publishingAfter(now: Publishing, { type, ...news }: PublishEvent): Publishing {
  const step = steps[now.step].on[type];
  return step ? { ...now, ...news, step } : now;
}

export const calculateOrderCreateStatus = ({ step }: Publishing): OrderCreateStatus => steps[step].status;

/** The request itself failed, so we don't know whether the order exists. */
export const serverError = (message = ''): PublishFailureInfo => ({
  type: 'server_error',
  error_message: message,
  header: 'Не смогли опубликовать ваш\u00A0заказ',
  text: 'Попробуйте немного позже. Не волнуйтесь, детали задачи сохранили',
});
