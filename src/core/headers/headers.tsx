// Information about the running app that is sent with its requests.
import { type ReactNode, useEffect } from 'react';
import { type Change, createContextStore } from '../contextStore';
import { setCommonAuthRequestHeadersGetter } from '../network/authHeaders';
import { setCommonRequestHeadersGetter } from '../network/gqlRequest';
import type { HeaderRecord } from '../network/headerRecord';

export const HEADERS = {
  LOCATION_HEADER: 'x-brel-gity',
  UI_APP_HEADER_NAME: 'x-brel-ui-app',
  UI_VER_HEADER_NAME: 'x-brel-ui-ver',
};

/** `location` is the ID of the customer's city. */
type Values = { location?: string; appName?: string; appVersion?: string };
type HeadersState = Values & {
  setLocation: (location?: string) => void;
  setAppName: (appName?: string) => void;
  setAppVersion: (appVersion?: string) => void;
};

const store = createContextStore<HeadersState>('HeadersContext');

function makeState(change: Change<HeadersState>): HeadersState {
  const setter = (name: keyof Values) => (value?: string) =>
    change((state) => (state[name] === value ? state : { ...state, [name]: value }));
  return {
    setLocation: setter('location'),
    setAppName: setter('appName'),
    setAppVersion: setter('appVersion'),
  };
}

function headersOf({ location, appName, appVersion }: Values): HeaderRecord {
  return {
    ...(location && { [HEADERS.LOCATION_HEADER]: location }),
    ...(appName && { [HEADERS.UI_APP_HEADER_NAME]: appName }),
    ...(appVersion && { [HEADERS.UI_VER_HEADER_NAME]: appVersion }),
  };
}

function HeaderGetters(): null {
  const location = store.usePart((state) => state.location);
  const appName = store.usePart((state) => state.appName);
  const appVersion = store.usePart((state) => state.appVersion);
  useEffect(
    () => setCommonRequestHeadersGetter(() => headersOf({ location, appName, appVersion })),
    [location, appName, appVersion],
  );
  useEffect(
    () => setCommonAuthRequestHeadersGetter(() => headersOf({ appName, appVersion })),
    [appName, appVersion],
  );
  return null;
}

export function HeadersProvider({ children }: { children: ReactNode }) {
  return (
    <store.Provider initial={makeState}>
      <HeaderGetters />
      {children}
    </store.Provider>
  );
}

export const useHeadersSelector = store.usePart;
