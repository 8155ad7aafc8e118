import type { PermissionStatus } from '@platform/permissions';

export type Facts = {
  permission: PermissionStatus;
  /** By which the system's push service knows this phone now. */
  token: string | null;
  /** Whether the customer wants this kind of notifications. */
  isOn: boolean;
  /** The token that the kind's service sends to, as far as it has answered. */
  registered: string | null;
};

/** Which token the service of one kind has to forget, and which to learn after that. */
export function findMissingRequests({ permission, token, isOn, registered }: Facts) {
  const nothing = { logout: null, login: null };
  // While the system may still ask, the customer has not decided.
  if (!token || permission === 'denied') return nothing;
  const wanted = permission === 'granted' && isOn ? token : null;
  return registered === wanted ? nothing : { logout: registered, login: wanted };
}
