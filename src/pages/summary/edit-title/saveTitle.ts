import { operationHooks } from '@core/gql/operationHooks';
import { gqlRequest } from '@core/network';
import { abortAfter } from '@platform/network';
import { SaveSummaryTitleDocument } from '../api/SaveSummaryTitle.generated';

/** In milliseconds. The customer is waiting, and a title that is typed next has to wait for this one. */
const LIMIT = 15_000;

const { mutationHook } = operationHooks(
  (document, variables, headers) => () =>
    abortAfter(LIMIT, (signal) => gqlRequest(document, variables, headers)({ signal })),
);

export const useSaveSummaryTitleMutation = mutationHook('SaveSummaryTitle', SaveSummaryTitleDocument);
