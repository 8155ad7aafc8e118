import { useMemo } from 'react';
import type { QueryOptions } from '@core/gql/operationHooks';
import {
  type ReviewByHashQuery,
  type ReviewByHashQueryVariables,
  useReviewByHashQuery,
} from './api/ReviewByHash.generated';
import { getReviewAuthLinkPayload } from './reviewLink';
import { selectReviewByHash } from './writtenReview';

/** The customer's own review of an order, or null if there is none yet. */
export const useReviewByHash = (
  variables: ReviewByHashQueryVariables,
  options?: Omit<QueryOptions<ReviewByHashQuery>, 'select'>,
) => useReviewByHashQuery(variables, { ...options, select: selectReviewByHash });

useReviewByHash.getKey = useReviewByHashQuery.getKey;

/** The same review, found by the order's review link. */
export function useReviewByAuthLink(link?: string) {
  // Parse each link only once, because a bad one is logged every time.
  const payload = useMemo(() => (link ? getReviewAuthLinkPayload(link) : null), [link]);
  const { hash = '', profileId = '', orderId = '' } = payload ?? {};
  return useReviewByHash(
    { hash, profileId, orderId },
    { enabled: Boolean(payload), notifyOnChangeProps: ['data', 'error'] },
  ).data;
}
