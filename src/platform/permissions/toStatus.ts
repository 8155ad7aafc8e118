import type { PermissionStatus } from './types';

/** Expo tells of every permission in this way. */
export function toStatus({
  granted,
  canAskAgain,
}: {
  granted: boolean;
  canAskAgain: boolean;
}): PermissionStatus {
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
}
