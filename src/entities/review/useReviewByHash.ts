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

/** The same review, found by the order's link for it. */
export function useReviewByAuthLink(link?: string) {
  // Only once for each link, because a bad one is logged every time.
  const payload = useMemo(() => (link ? getReviewAuthLinkPayload(link) : null), [link]);
  const { hash = '', profileId = '', orderId = '' } = payload ?? {};
  return useReviewByHash(
    { hash, profileId, orderId },
    { enabled: Boolean(payload), notifyOnChangeProps: ['data', 'error'] },
  ).data;
}
