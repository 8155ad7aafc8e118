// Two ways to send requests to the gateway: as the signed-in customer, and anonymously.
import { abortAfter, request } from '@platform/network';
import { getApiConfig } from '../endpoints/apiConfig';
import type { OperationText } from '../gql/operationText';
import { fetchWithAuthentication } from './authFetch';
import { commonAuthHeaders } from './authHeaders';
import { type Files, GraphQLClient } from './graphqlClient';
import type { HeaderRecord } from './headerRecord';

let commonHeaders: () => HeaderRecord = () => ({});

export function setCommonRequestHeadersGetter(getter: () => HeaderRecord): void {
  commonHeaders = getter;
}

const gqlEndpoint = async () => (await getApiConfig()).gqlApi;

export const gqlClient = GraphQLClient({
  endpoint: gqlEndpoint,
  fetcher: fetchWithAuthentication,
  headers: () => commonHeaders(),
});

const anonymousClient = (endpoint: string | (() => Promise<string>)) =>
  GraphQLClient({
    endpoint,
    fetcher: request,
    headers: () => ({
      ...commonAuthHeaders,
      'x-new-auth-compatible': '1',
      'x-gate-force-anon': '1',
      ...commonHeaders(),
    }),
  });

export const gqlClientAnonymous = anonymousClient(gqlEndpoint);

/** Whether a gateway responds at this base address. Asks without the session token, and gives up soon. */
export async function isGateway(gateEndpoint: string): Promise<boolean> {
  const client = anonymousClient(`${gateEndpoint}/graphql`);
  try {
    const answer = await abortAfter(10_000, (signal) =>
      client.request('query Ping { __typename }', undefined, { signal }),
    );
    return Boolean(answer);
  } catch {
    return false;
  }
}

/** The query cache passes its signal, so that cancelling a query aborts its request. */
export const gqlRequest =
  <Data, Variables>(
    document: OperationText<Data, Variables>,
    variables?: Variables,
    headers?: HeaderRecord,
  ) =>
  ({ signal }: { signal?: AbortSignal } = {}): Promise<Data> =>
    gqlClient.request(document, variables, { headers, signal });

export const gqlRequestAsFormData =
  <Data, Variables>(document: OperationText<Data, Variables>, variables?: Variables, files?: Files) =>
  (): Promise<Data> =>
    gqlClient.requestAsFormData(document, variables, files);

export const gqlRequestAnonymous =
  <Data, Variables>(document: OperationText<Data, Variables>, variables?: Variables) =>
  (): Promise<Data> =>
    gqlClientAnonymous.request(document, variables);

export const gqlRequestAsFormDataAnonymous =
  <Data, Variables>(document: OperationText<Data, Variables>, variables?: Variables, files?: Files) =>
  (): Promise<Data> =>
    gqlClientAnonymous.requestAsFormData(document, variables, files);
