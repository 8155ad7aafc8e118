// When a session ends, its customer has to sign in again. Afterwards, they continue where they were.
import { useEffect } from 'react';
import { usePersistCallback } from '@core/hooks';
import { beforeLogout, useClient } from '@entities/client';
import type { ScreenName } from '@libs/navigation';

type Place = { name: ScreenName; params?: object };

let left: { customerId: string; place: Place } | undefined;

/**
 * For a screen to which customers return if they are signed out there. `getPlace` runs at that moment, and says
 * what to open.
 */
export function useReturnAfterSignIn(getPlace: () => Place | undefined): void {
  const { data: customer } = useClient();
  const leave = usePersistCallback(() => {
    const place = getPlace();
    left = customer && place && { customerId: customer.id, place };
  });
  useEffect(() => beforeLogout(leave), [leave]);
}

/** For a screen whose work has succeeded after all, although the session had ended. */
export function forgetPlaceToReturnTo(): void {
  left = undefined;
}

/** The place this customer has to return to. It is only returned once, and to nobody else. */
export function takePlaceToReturnTo(customerId: string): Place | undefined {
  const last = left;
  left = undefined;
  return last?.customerId === customerId ? last.place : undefined;
}
