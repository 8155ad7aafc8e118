import { type ReactNode, useCallback, useLayoutEffect, useState } from 'react';
import { RtpConnectionProvider } from '@core/network';
import { useOnAccountChanged } from '@entities/client';
import { useHasBeenIdle } from '@platform/idle';

type Listeners = Set<() => void>;

/** Notifies the listeners, which have registered before this is mounted. */
function AccountChanges({ listeners }: { listeners: Listeners }): null {
  const onAccountChanged = useOnAccountChanged();
  useLayoutEffect(
    () => onAccountChanged(() => listeners.forEach((listener) => listener())),
    [onAccountChanged, listeners],
  );
  return null;
}

/** Reconnects the socket for each account that signs in. The app's start doesn't wait for this. */
export function RtpConnectionProviderWrapper({ children }: { children: ReactNode }) {
  const hasBeenIdle = useHasBeenIdle();
  const [listeners] = useState((): Listeners => new Set());
  const register = useCallback(
    (listener: () => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    [listeners],
  );
  return (
    <RtpConnectionProvider onAccountChanged={register}>
      {children}
      {hasBeenIdle && <AccountChanges listeners={listeners} />}
    </RtpConnectionProvider>
  );
}
