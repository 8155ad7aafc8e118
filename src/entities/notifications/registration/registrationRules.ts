import type { PermissionStatus } from '@platform/permissions';

export type Facts = {
  permission: PermissionStatus;
  /** The phone's current push token. */
  token: string | null;
  /** Whether the customer wants this type of notification. */
  isOn: boolean;
  /** The token confirmed by the service for this type. Undefined if it is unknown whether there is one. */
  registered: string | null | undefined;
};

/** Determines which token to remove from the service for one type, and which one to register next. */
export function findMissingRequests({ permission, token, isOn, registered }: Facts) {
  const nothing = { logout: null, login: null };
  // As long as the system can still ask, the customer hasn't decided.
  if (!token || permission === 'denied') return nothing;
  if (registered === undefined && permission !== 'granted') return { logout: token, login: null };
  const wanted = permission === 'granted' && isOn ? token : null;
  const known = registered ?? null;
  return known === wanted ? nothing : { logout: known, login: wanted };
}
