import type { PermissionStatus } from './types';

/** Reads the answer that Expo gives for every permission. */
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
