import { type RefObject, useEffect, useState } from 'react';
import type { View } from 'react-native';
import { useWayBack, type WayBack } from './useWayBack';

/** What the open dialogs want to be told, with the top one last. */
const open: ((isCovered: boolean) => void)[] = [];
const tellAll = () => open.forEach((tell, index) => tell(index < open.length - 1));

/**
 * Tells whether another dialog has opened above this one. Two may lie side by side in one screen, and VoiceOver keeps
 * within the one that is modal: so only the top one may say that it is.
 */
export function useDialog(_view: RefObject<View | null>, wayBack: WayBack): boolean {
  useWayBack(wayBack);
  const { isOpen } = wayBack;
  const [isCovered, setIsCovered] = useState(false);
  useEffect(() => {
    if (!isOpen) return undefined;
    open.push(setIsCovered);
    tellAll();
    return () => {
      open.splice(open.indexOf(setIsCovered), 1);
      tellAll();
    };
  }, [isOpen]);
  return isCovered;
}
