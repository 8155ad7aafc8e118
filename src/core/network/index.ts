// Everything outside the core accesses the network through this file.
export { initNativeEndpointsHelpers } from '../endpoints/apiConfig';
export { Rtp, SOCK_CLOSE_EVENT, SOCK_OPEN_EVENT } from '../socket/Rtp';
export { createRtp, initRtp, rtp } from '../socket/rtpClient';
export { RtpConnectionProvider, useRtpConnectionSelector } from '../socket/RtpConnectionProvider';
export { useRtp } from '../socket/useRtp';
export { useSubscription } from '../socket/useSubscription';
export {
  AppAuthenticationFetchWrapper,
  AppLoginUrlFetcher,
  AuthenticationFetchError,
  AuthenticationFetchWrapper,
  fetchWithAppId,
  LoginUrlFetcher,
} from './authentication';
export { authEndpoint, fetchLoginUrl, fetchWithAuthentication, setAuthFetchWrapOptions } from './authFetch';
export {
  commonAuthHeaders,
  CONSUMER_HEADER,
  CONSUMER_MOBILE,
  setCommonAuthRequestHeadersGetter,
  UI_TYPE_HEADER_NAME,
} from './authHeaders';
export {
  getFailureMessage,
  GqlError,
  GqlHttpError,
  isAbortError,
  isGqlError,
  isGqlHttpError,
  isNetworkConnectionError,
  isUselessError,
} from './errors';
export {
  gqlClient,
  gqlClientAnonymous,
  gqlRequest,
  gqlRequestAnonymous,
  gqlRequestAsFormData,
  gqlRequestAsFormDataAnonymous,
  isGateway,
  setCommonRequestHeadersGetter,
} from './gqlRequest';
export { BaseGraphQLClient, GraphQLClient } from './graphqlClient';
export { init } from './init';
export { initApiClient } from './initApiClient';
export { getSignedInCustomer, isSignedIn, requireCustomer } from './signedInCustomer';
export { deleteToken, getToken, setToken } from './token';
