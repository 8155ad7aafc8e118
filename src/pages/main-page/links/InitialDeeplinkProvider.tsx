import { createContext, type ReactNode, useCallback, useEffect, useMemo, useState } from 'react';
import { registerEvent } from '@core/analytics';
import { useMount } from '@core/hooks';
import { attempt } from '@core/logger';
import { useRequired } from '@core/requiredContext';
import { forgetLaunchLink, getLaunchLink, onLink } from '@platform/links';

type InitialDeeplink = {
  /** The original link that hasn't been followed yet. */
  initialDeeplink: string | null;
  cleanInitialUrl: () => void;
};

const InitialDeeplinkContext = createContext<InitialDeeplink | null>(null);

/** Keeps the latest external link until a main screen follows it, which may be after signing in. */
export function InitialDeeplinkProvider({ children }: { children: ReactNode }) {
  const [initialDeeplink, setInitialDeeplink] = useState<string | null>(null);
  const cleanInitialUrl = useCallback(() => {
    setInitialDeeplink(null);
    forgetLaunchLink();
  }, []);
  useMount(() => {
    const stopListening = onLink(setInitialDeeplink);
    void attempt(getLaunchLink, { tags: ['@linking'] }, 'Failed to read the launch link').then((link) =>
      setInitialDeeplink((newer) => newer ?? (link || null)),
    );
    return stopListening;
  });
  // The link may contain a review's secret hash, which `registerEvent` hides.
  useEffect(() => {
    if (initialDeeplink) registerEvent('deeplink_handled', { deeplink: initialDeeplink });
  }, [initialDeeplink]);
  const value = useMemo(() => ({ initialDeeplink, cleanInitialUrl }), [initialDeeplink, cleanInitialUrl]);
  return <InitialDeeplinkContext value={value}>{children}</InitialDeeplinkContext>;
}

export const useInitialDeeplinkContext = () =>
  useRequired(
    InitialDeeplinkContext,
    'InitialDeeplinkContext should be used within the InitialDeeplinkContext.Provider!',
  );
