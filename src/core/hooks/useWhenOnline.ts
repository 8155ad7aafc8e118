import { useEffect } from 'react';
import { onOnline } from '@platform/network';
import { usePersistCallback } from './usePersistCallback';

/** Calls `listener` each time the network comes back. */
export function useWhenOnline(listener: () => void): void {
  const call = usePersistCallback(listener);
  useEffect(() => onOnline(call), [call]);
}
