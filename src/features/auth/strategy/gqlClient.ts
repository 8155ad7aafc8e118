// The widget's own connection to the gateway. It only sends two operations, and doesn't depend on the app's
// clients.
import type { OperationText } from '@core/gql/operationText';
import type { Logger } from '@core/logger';
import { makeRandomId } from '@platform/random-id';
import {
  authStrategyStartDocument,
  type authStrategyStartQueryVariables,
  authStrategyUseDocument,
  type authStrategyUseQueryVariables,
} from './AuthStrategy.generated';
import type { FetchOptions } from './fetchOptions';
import type { AuthStrategyUseResult } from './types';

export const GQLQueryErrors = { HTTP_ERROR_STATUS: 'HTTP_ERROR_STATUS', GQL_ERROR: 'GQL_ERROR' } as const;

/** Contains the response's list of errors. */
export class GqlError extends Error {
  constructor(
    message: string,
    readonly $original: unknown,
  ) {
    super(message);
  }
}

type CallOptions = { signal?: AbortSignal };
export type OperationVariables = {
  authStrategyStart: authStrategyStartQueryVariables;
  authStrategyUse: authStrategyUseQueryVariables;
};
export type Operation = keyof OperationVariables;
export type OperationAnswer<Name extends Operation> = Record<Name, AuthStrategyUseResult | null>;
export type GqlClient = {
  [Name in Operation]: (
    variables: OperationVariables[Name],
    options?: CallOptions,
  ) => Promise<OperationAnswer<Name>>;
};

type Requester = <Data, Given>(
  document: OperationText<Data, Given>,
  variables: Given,
  options?: CallOptions,
) => Promise<Data>;

const getSdk = (request: Requester): GqlClient => ({
  authStrategyStart: (variables, options) => request(authStrategyStartDocument, variables, options),
  authStrategyUse: (variables, options) => request(authStrategyUseDocument, variables, options),
});

/** Accepts status 400: the gateway uses it for refused operations, with the errors in the body. */
export function checkHttpResponseStatus(logger: Pick<Logger, 'error'>, response: Response | Error): Response {
  if (response instanceof Error)
    throw response.name === 'AuthenticationFetchError' ? response : new Error('response');
  if (response.status >= 200 && response.status <= 400) return response;
  if (response.status === 401)
    logger.error(
      { event: { action: 'FETCH_GQL', category: 'fetch', reason: 'unauthorized' } },
      'Unauthorized error on fetch gql',
    );
  throw new Error(GQLQueryErrors.HTTP_ERROR_STATUS);
}

export async function parseHttpResponseJSON<Data>(response: Response): Promise<Data> {
  const { errors, data } = (await response.json()) as { errors?: unknown; data: Data };
  if (errors !== undefined && errors !== null) throw new GqlError(GQLQueryErrors.GQL_ERROR, errors);
  return data;
}

export const getLoginUrlFetcher = ({ loginUrlFetcher }: FetchOptions) => loginUrlFetcher;

export const getGqlClient = (
  url: string,
  logger: Pick<Logger, 'error'>,
  { fetcher, wtfId, hasExternalChecks }: FetchOptions,
): GqlClient =>
  getSdk(async <Data, Given>(query: OperationText<Data, Given>, variables: Given, options?: CallOptions) => {
    const response = await fetcher(url, {
      method: 'POST',
      body: JSON.stringify({ query, variables }),
      headers: {
        Accept: 'application/json',
        'Content-Type': 'application/json',
        'X-Requested-With': 'XMLHttpRequest',
        'x-wtf-id': wtfId ?? makeRandomId(),
      },
      credentials: 'include',
      signal: options?.signal,
    });
    if (hasExternalChecks) return response as Data;
    return parseHttpResponseJSON<Data>(checkHttpResponseStatus(logger, response));
  });
