// When a session ends, its customer has to sign in again. Afterwards, they continue where they were.
import { useEffect, useRef } from 'react';
import { usePersistCallback } from '@core/hooks';
import { beforeLogout, useClient } from '@entities/client';
import type { ScreenName } from '@libs/navigation';

type Place = { name: ScreenName; params?: object };

let left: { customerId: string; place: Place } | undefined;

/**
 * For a screen to which customers return if they are signed out there. `getPlace` runs at that moment, and says
 * what to open. Call the returned function when nothing is left to do there: the response that says so may only arrive
 * after the session has ended.
 */
export function useReturnAfterSignIn(getPlace: () => Place | undefined): () => void {
  const { data: customer } = useClient();
  const isDone = useRef(false);
  const own = useRef<typeof left>(undefined);
  const leave = usePersistCallback(() => {
    const place = isDone.current ? undefined : getPlace();
    left = customer && place && { customerId: customer.id, place };
    own.current = left;
  });
  useEffect(() => beforeLogout(leave), [leave]);
  return () => {
    isDone.current = true;
    if (left === own.current) left = undefined;
  };
}

/** The place this customer has to return to. It is only returned once, and to nobody else. */
export function takePlaceToReturnTo(customerId: string): Place | undefined {
  const last = left;
  left = undefined;
  return last?.customerId === customerId ? last.place : undefined;
}
