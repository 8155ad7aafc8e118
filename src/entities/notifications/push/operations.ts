// What the generated modules of the push-sender's operations are bound to: a service of its own, which knows no sessions.
import { defaultEndpoints } from '@core/endpoints';
import { operationHooks } from '@core/gql/operationHooks';
import { GraphQLClient } from '@core/network';
import { request } from '@platform/network';

/** On the gateway's host as the build knows it, wherever the app was told to find its other servers. */
const [host = ''] = /^\w+:\/\/[^/]+/.exec(defaultEndpoints.gateEndpoint) ?? [];

const client = GraphQLClient({ endpoint: `${host}/api/pushsender/graphql`, fetcher: request });

export const { queryHook, pagedQueryHook, mutationHook } = operationHooks(
  (document, variables, headers) =>
    ({ signal } = {}) =>
      client.request(document, variables, { headers, signal }),
);
