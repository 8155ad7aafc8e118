import type { PermissionStatus } from './types';

/** Converts the response that Expo gives for every permission. */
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
