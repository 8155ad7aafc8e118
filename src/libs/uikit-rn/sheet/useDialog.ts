import type { RefObject } from 'react';
import type { View } from 'react-native';
import { useIsCovered } from './useIsCovered';
import { useWayBack, type WayBack } from './useWayBack';

/** Only browsers lose the focus. */
export function recoverFocus(): void {}

/**
 * Tracks whether another dialog is above this one. A screen can contain two dialogs, and VoiceOver stays inside the
 * modal one, so only the top dialog may be modal.
 */
export function useDialog(_view: RefObject<View | null>, wayBack: WayBack): boolean {
  useWayBack(wayBack);
  return useIsCovered(wayBack.isOpen);
}
