import { useEffect } from 'react';
import { useScreenRemoval } from '@libs/navigation';
import { showFailure } from '@libs/uikit-rn';

/** A sheet that has nothing to show can't be seen, but would take all touches. */
export function useLeaveWithout(data: unknown, hasAnswered: boolean): void {
  const removeScreen = useScreenRemoval();
  const isMissing = hasAnswered && !data;
  useEffect(() => {
    if (!isMissing) return;
    showFailure('Что-то пошло не так');
    removeScreen();
  }, [isMissing, removeScreen]);
}
