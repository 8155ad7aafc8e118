import { useEffect, useState } from 'react';

/** What the open dialogs want to be told, with the top one last. */
const open: ((isCovered: boolean) => void)[] = [];
const tellAll = () => open.forEach((tell, index) => tell(index < open.length - 1));

/** Tells whether another dialog has opened above this one. */
export function useIsCovered(isOpen: boolean): boolean {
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
