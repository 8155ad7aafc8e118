import { type QueryClient, useQueryClient } from '@tanstack/react-query';
import { useEffect, useRef, useState } from 'react';
import { usePersistCallback } from '@core/hooks';
import { logger } from '@core/logger';
import { getFailureMessage, isUselessError, useSubscription } from '@core/network';
import { giveUpAfter } from '@core/waiting';
import { rememberNewOrder, selectToggleBO } from '@entities/order';
import { saveClosedSessions } from '@features/wizard';
import { useCreateOrderMutation } from '../api/CreateOrder.generated';
import {
  type OrderStatusWizardSubscription,
  subscribeOrderStatusWizardSubscription,
} from '../api/OrderStatusWizard.generated';
import { useSaveSummaryTitleMutation } from '../edit-title/saveTitle';
import type { PublishFailureInfo } from './publishStatus';
import { notYetPublished, type PublishEvent, publishingAfter, serverError } from './publishSteps';

/** In milliseconds. After this time, an existing order counts as published, even without confirmation. */
const PUBLICATION_TIMEOUT = 10_000;
/** In milliseconds. If there is no response by then, the customer can leave. Some phones would wait forever. */
const ANSWER_TIMEOUT = 30_000;
/** In milliseconds. The connection can fail silently while a title is being saved, which must not hold up the order. */
const TITLE_TIMEOUT = 5000;

const titleKey = useSaveSummaryTitleMutation.getKey();

/** The order is published under the title that is still being saved. */
async function awaitTitle(queryClient: QueryClient): Promise<void> {
  const titles = queryClient.getMutationCache().findAll({ mutationKey: titleKey, status: 'pending' });
  // Sends nothing again: a request that is running only returns its promise.
  await giveUpAfter(TITLE_TIMEOUT, Promise.allSettled(titles.map((title) => title.continue())));
}

export type OrderCreationCallbacks = {
  onOrderCreated: (orderId: string) => void;
  onOrderCreationFailed: (failure: Pick<PublishFailureInfo, 'type' | 'error_message'>) => void;
};

type OrderCreationOptions = OrderCreationCallbacks & { sessionId: string; orderForChosenSpec: boolean };

/** Creates an order from a questionnaire's session. This only happens once, however many times it is called. */
export function useOrderCreation({
  sessionId,
  orderForChosenSpec,
  onOrderCreated,
  onOrderCreationFailed,
}: OrderCreationOptions) {
  const queryClient = useQueryClient();
  const [publishing, setPublishing] = useState(notYetPublished);
  // There may be two presses before the next render.
  const latest = useRef(publishing);
  const tell = usePersistCallback((event: PublishEvent) => {
    const before = latest.current;
    latest.current = publishingAfter(before, event);
    setPublishing(latest.current);
    return latest.current !== before;
  });
  const fail = usePersistCallback((failure: PublishFailureInfo) => {
    if (!tell({ type: 'failed', failure })) return;
    onOrderCreationFailed({ type: failure.type, error_message: failure.error_message });
  });
  const logFailure = (error: unknown, variables: object) =>
    logger.error(
      { msgData: variables, error, tags: ['#summary'], event: { action: 'createOrder' } },
      'Creating order in summary failure',
    );

  // These callbacks also run if the customer has left the summary in the meantime.
  const { mutate } = useCreateOrderMutation({
    onSuccess({ createOrderVoverO: answer }, variables) {
      const refusal = answer?.publishOrderErrors?.[0];
      if (refusal) {
        const { header, text, type } = refusal;
        fail({ type: type ?? '', error_message: header ?? '', header: header ?? '', text: text ?? '' });
      } else if (answer?.order) {
        const orderId = answer.order._id;
        tell({ type: orderForChosenSpec ? 'createdForChosenSpec' : 'created', orderId });
        rememberNewOrder(orderId);
        onOrderCreated(orderId);
      } else {
        logFailure('Neither an order nor a reason', variables);
        fail(serverError());
      }
    },
    onError(error, variables) {
      if (!isUselessError(error)) logFailure(error, variables);
      fail(serverError(getFailureMessage(error)));
    },
  });

  const isCreating = publishing.step === 'creating';
  useEffect(() => {
    if (!isCreating) return undefined;
    const timer = setTimeout(() => fail(serverError()), ANSWER_TIMEOUT);
    return () => clearTimeout(timer);
  }, [isCreating, fail]);

  const isAwaited = publishing.step === 'awaitingPublication';
  useSubscription(
    subscribeOrderStatusWizardSubscription,
    { orderId: publishing.orderId ?? '' },
    {
      enabled: isAwaited,
      onNext({ data }: { data: OrderStatusWizardSubscription }) {
        if (selectToggleBO(data).isPublished) tell({ type: 'publicationSeen' });
      },
    },
  );
  useEffect(() => {
    if (!isAwaited) return undefined;
    const timer = setTimeout(() => tell({ type: 'publicationSeen' }), PUBLICATION_TIMEOUT);
    return () => clearTimeout(timer);
  }, [isAwaited, tell]);

  return {
    publishing,
    /** `onStart` runs before the request, and only if there will be one. */
    createOrder: (onStart: () => void) => {
      if (!tell({ type: 'pressed' })) return;
      onStart();
      void Promise.all([saveClosedSessions(queryClient, sessionId), awaitTitle(queryClient)]).then(() =>
        mutate({ input: { sessionId } }),
      );
    },
  };
}
