import { type ReactNode, useEffect } from 'react';
import { APP_NAME, APP_VER } from '@core/app-info';
import { useHeadersSelector } from '@core/headers';

/** Adds the app's name and version to every request. */
export function CommonApiHeaders({ children }: { children: ReactNode }) {
  const setAppName = useHeadersSelector((headers) => headers.setAppName);
  const setAppVersion = useHeadersSelector((headers) => headers.setAppVersion);
  useEffect(() => {
    setAppName(APP_NAME);
    setAppVersion(APP_VER);
  }, [setAppName, setAppVersion]);
  return children;
}
