// Imported by the generated modules next to this file. They talk to the push-sender, a separate service without
// sessions.
import { defaultEndpoints } from '@core/endpoints';
import { operationHooks } from '@core/gql/operationHooks';
import { GraphQLClient } from '@core/network';
import { request } from '@platform/network';

/** The push-sender runs on the gateway host from the build settings, even if the app uses other servers. */
const [host = ''] = /^\w+:\/\/[^/]+/.exec(defaultEndpoints.gateEndpoint) ?? [];

const client = GraphQLClient({ endpoint: `${host}/api/pushsender/graphql`, fetcher: request });

export const { queryHook, pagedQueryHook, mutationHook } = operationHooks(
  (document, variables, headers) =>
    ({ signal } = {}) =>
      client.request(document, variables, { headers, signal }),
);
