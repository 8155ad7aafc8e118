import { useEffect } from 'react';
import { useScreenRemoval } from '@libs/navigation';
import { showFailure } from '@libs/uikit-rn';

/** Closes a sheet that has nothing to show: it would be invisible but block all touches. */
export function useLeaveWithout(data: unknown, hasAnswered: boolean): void {
  const removeScreen = useScreenRemoval();
  const isMissing = hasAnswered && !data;
  useEffect(() => {
    if (!isMissing) return;
    showFailure('Что-то пошло не так');
    removeScreen();
  }, [isMissing, removeScreen]);
}
