import type { QueryOptions } from '@core/gql/operationHooks';
import {
  type ClientOrdersQuery,
  type OrderFragmentFragment,
  useClientOrdersQuery,
} from './api/ClientOrders.generated';
import { getAvatarUrl } from './client';

type AppointedPrep = {
  profile: NonNullable<NonNullable<OrderFragmentFragment['appointedPrep']>['profile']>;
  avatar: string | null;
  isOnline: boolean;
};

/** An order in the customer's history. */
export type ClientOrder = {
  id: string;
  nkUrl: string;
  date: string;
  orderTitle: string;
  /** A whole number, as a string. */
  status: string;
  statusDescription: string | null;
  receivdPretty: { relativeDate: string | null };
  isPublishedToBo: true | undefined;
  isRefusedByCurrentUser: true | undefined;
  isBoostedRecently: boolean;
  viewsInBackoffice: number | undefined;
  orderUser: NonNullable<OrderFragmentFragment['orderUser']> | undefined;
  responses: NonNullable<OrderFragmentFragment['responses']>;
  authReviewLink: string | undefined;
  hasReview: true | undefined;
  /** The specialist who does the job. */
  appointedPrep: AppointedPrep | undefined;
  wizardSession: string | null;
  reviews: NonNullable<OrderFragmentFragment['reviews']>;
  chosen: OrderFragmentFragment['chosen'];
  wasOncePublishedToBo: boolean | null;
};

function toAppointedPrep(appointed: OrderFragmentFragment['appointedPrep']): AppointedPrep | undefined {
  const profile = appointed?.profile;
  return profile
    ? {
        ...appointed,
        profile,
        avatar: profile.avatar ? getAvatarUrl(profile.avatar) : null,
        isOnline: profile.onlineStatus?.status === 'ONLINE',
      }
    : undefined;
}

const toClientOrder = (order: OrderFragmentFragment): ClientOrder => ({
  id: order._id,
  nkUrl: order.nkUrl || '',
  date: order.date || '',
  orderTitle: order.orderTitle || '',
  status: order.status || '',
  statusDescription: order.statusDescription,
  receivdPretty: order.receivdPretty || { relativeDate: null },
  isPublishedToBo: order.isPublishedToBo || undefined,
  isRefusedByCurrentUser: order.isRefusedByCurrentUser || undefined,
  isBoostedRecently: order.isBoostedRecently || false,
  viewsInBackoffice: order.viewsInBackoffice || undefined,
  orderUser: order.orderUser || undefined,
  responses: order.responses || [],
  authReviewLink: order.authReviewLink || undefined,
  hasReview: order.hasReview || undefined,
  appointedPrep: toAppointedPrep(order.appointedPrep),
  wizardSession: order.wizardSession,
  reviews: order.reviews || [],
  chosen: order.chosen,
  wasOncePublishedToBo: order.wasOncePublishedToBo,
});

export function selectClientOrders(answer: ClientOrdersQuery | undefined): ClientOrder[] {
  const edges = answer?.me?.client?.orders?.edges ?? [];
  return edges.flatMap((edge) => (edge?.node ? toClientOrder(edge.node) : []));
}

/** All orders of the signed-in customer, in the order the server returns them. */
export const useClientOrders = (options?: Omit<QueryOptions<ClientOrdersQuery>, 'select'>) =>
  useClientOrdersQuery(undefined, { refetchOnMount: true, ...options, select: selectClientOrders });

useClientOrders.getKey = () => useClientOrdersQuery.getKey();
