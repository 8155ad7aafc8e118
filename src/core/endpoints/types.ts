/** Base addresses, as people enter them and the native host stores them. */
export type ApiEndpoints = { gateEndpoint: string; rtpEndpoint: string; logEndpoint: string };

/** Full addresses for requests, as this device stores them. Note that `logEndpoint` is longer here than above. */
export type ApiConfig = ApiEndpoints & { gqlApi: string; analyticsEndpoint: string };
