import type { PermissionStatus } from '@platform/permissions';

export type Facts = {
  permission: PermissionStatus;
  /** The phone's present push token. */
  token: string | null;
  /** Whether the customer wants this kind of notifications. */
  isOn: boolean;
  /** The token that this kind's service has confirmed. */
  registered: string | null;
};

/** Which token to log out from the service of one kind, and which to log in after that. */
export function findMissingRequests({ permission, token, isOn, registered }: Facts) {
  const nothing = { logout: null, login: null };
  // While the system may still ask, the customer has not decided.
  if (!token || permission === 'denied') return nothing;
  const wanted = permission === 'granted' && isOn ? token : null;
  return registered === wanted ? nothing : { logout: registered, login: wanted };
}
