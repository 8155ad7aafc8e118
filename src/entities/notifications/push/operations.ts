// The generated modules beside this file import it. They talk to the push-sender, a separate service without sessions.
import { defaultEndpoints } from '@core/endpoints';
import { operationHooks } from '@core/gql/operationHooks';
import { GraphQLClient } from '@core/network';
import { request } from '@platform/network';

/** The push-sender is on the gateway's host of this build, even if the app was pointed at other servers. */
const [host = ''] = /^\w+:\/\/[^/]+/.exec(defaultEndpoints.gateEndpoint) ?? [];

const client = GraphQLClient({ endpoint: `${host}/api/pushsender/graphql`, fetcher: request });

export const { queryHook, pagedQueryHook, mutationHook } = operationHooks(
  (document, variables, headers) =>
    ({ signal } = {}) =>
      client.request(document, variables, { headers, signal }),
);
