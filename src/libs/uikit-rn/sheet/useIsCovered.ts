import { useEffect, useState } from 'react';

/** Callbacks of the open dialogs, from bottom to top. */
const open: ((isCovered: boolean) => void)[] = [];
const tellAll = () => open.forEach((tell, index) => tell(index < open.length - 1));

/** Whether another dialog has opened above this one. */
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
