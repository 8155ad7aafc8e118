/** The bare bases: what a person enters and the host keeps. */
export type ApiEndpoints = { gateEndpoint: string; rtpEndpoint: string; logEndpoint: string };

/** The addresses that requests go to: what the device keeps. Its `logEndpoint` is longer than that of the bases. */
export type ApiConfig = ApiEndpoints & { gqlApi: string; analyticsEndpoint: string };
