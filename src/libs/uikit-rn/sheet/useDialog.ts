import type { RefObject } from 'react';
import type { View } from 'react-native';
import { useIsCovered } from './useIsCovered';
import { useWayBack, type WayBack } from './useWayBack';

/**
 * Tells whether another dialog lies above. Two may be side by side in one screen, and VoiceOver keeps within the one that
 * is modal: so only the top one may say that it is.
 */
export function useDialog(_view: RefObject<View | null>, wayBack: WayBack): boolean {
  useWayBack(wayBack);
  return useIsCovered(wayBack.isOpen);
}
