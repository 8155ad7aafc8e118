// The only authenticated fetch: all of a signed-in customer's requests go through it.
import { request } from '@platform/network';
import { getApiConfig } from '../endpoints/apiConfig';
import {
  AppAuthenticationFetchWrapper,
  AppLoginUrlFetcher,
  type AuthOptions,
  type Renewal,
} from './authentication';
import { commonAuthHeaders, getHeaders } from './authHeaders';
import { openTokenStorage } from './token';

type WrapOptions = Partial<AuthOptions>;
type AuthFetchOptions = Pick<AuthOptions, 'authEndpoint' | 'headers'> & { wrapOptions?: () => WrapOptions };

export const authEndpoint = async (): Promise<string> => (await getApiConfig()).gateEndpoint;

const wrapOptions: WrapOptions = {};

/** Replaces the core's default options, starting with the next request. */
export const setAuthFetchWrapOptions = (options: WrapOptions): WrapOptions =>
  Object.assign(wrapOptions, options);

export function createAuthFetch({ wrapOptions: more = () => ({}), ...base }: AuthFetchOptions) {
  let renewal: Renewal | undefined;
  const revalidationPromiseStorage: AuthOptions['revalidationPromiseStorage'] = {
    getRevalidationPromise: () => renewal,
    setRevalidationPromise(promise) {
      renewal = promise;
      return promise;
    },
  };
  const getOptions = (): AuthOptions => ({
    ...base,
    tokenStorage: openTokenStorage(),
    revalidationPromiseStorage,
    ...more(),
  });
  return {
    fetchWithAuthentication: AppAuthenticationFetchWrapper.wrap(request, getOptions),
    fetchLoginUrl: (url: string, signal?: AbortSignal) =>
      AppLoginUrlFetcher.fetch(url, request, getOptions, signal),
  };
}

export const { fetchWithAuthentication, fetchLoginUrl } = createAuthFetch({
  authEndpoint,
  headers: getHeaders(commonAuthHeaders),
  wrapOptions: () => wrapOptions,
});
