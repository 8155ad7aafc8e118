import { useEffect, useReducer } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { usePersistCallback } from '@core/hooks';
import type { OrderCreateStatus } from './publishStatus';
import { shownAfter, waitsUntil } from './shownStatus';

/** The status shown on the curtain, which may lag behind the real `status`. */
export function useAnimationManager(status: OrderCreateStatus) {
  const [shown, tell] = useReducer(shownAfter, status, () => ({ status, movingSince: Date.now() }));
  const sharedStatus = useSharedValue(shown.status);

  useEffect(() => tell({ type: 'statusChanged', status, at: Date.now() }), [status]);
  useEffect(() => sharedStatus.set(shown.status), [sharedStatus, shown.status]);
  useEffect(() => {
    if (!shown.waiting) return undefined;
    const timer = setTimeout(() => tell({ type: 'waited', at: Date.now() }), waitsUntil(shown) - Date.now());
    return () => clearTimeout(timer);
  }, [shown]);

  const tellPulled = usePersistCallback(() => tell({ type: 'pulled', at: Date.now() }));
  /** Shows "loading" in the same frame. */
  const reachedThreshold = () => {
    'worklet';
    sharedStatus.set('loading');
    scheduleOnRN(tellPulled);
  };
  return { sharedStatus, reachedThreshold };
}
