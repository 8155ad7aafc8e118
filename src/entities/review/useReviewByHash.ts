import { useMemo } from 'react';
import type { QueryOptions } from '@core/gql/operationHooks';
import {
  type ReviewByHashQuery,
  type ReviewByHashQueryVariables,
  useReviewByHashQuery,
} from './api/ReviewByHash.generated';
import { getReviewAuthLinkPayload } from './reviewLink';
import { selectReviewByHash } from './writtenReview';

/** The customer's own review of an order; null until there is one. */
export const useReviewByHash = (
  variables: ReviewByHashQueryVariables,
  options?: Omit<QueryOptions<ReviewByHashQuery>, 'select'>,
) => useReviewByHashQuery(variables, { ...options, select: selectReviewByHash });

useReviewByHash.getKey = useReviewByHashQuery.getKey;

/** The same by the link that an order has for it. */
export function useReviewByAuthLink(link?: string) {
  // Once a link: each look at a bad one is logged.
  const payload = useMemo(() => (link ? getReviewAuthLinkPayload(link) : null), [link]);
  const { hash = '', profileId = '', orderId = '' } = payload ?? {};
  return useReviewByHash(
    { hash, profileId, orderId },
    { enabled: Boolean(payload), notifyOnChangeProps: ['data', 'error'] },
  ).data;
}
