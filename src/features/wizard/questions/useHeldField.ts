import { useEffect, useRef } from 'react';
import { usePersistCallback } from '@core/hooks';
import { useWizardData } from '../player/wizardData';

/**
 * A field's text is only saved to its question when the field loses focus. Anything that removes the field first (a
 * button, pulling down the sheet, leaving the app) calls `commit` beforehand. It must do nothing if nothing was
 * typed.
 */
export function useHeldField(commit: () => void) {
  const { holdField } = useWizardData().actions;
  const commitLatest = usePersistCallback(commit);
  const held = useRef<() => void>(undefined);
  const release = () => {
    held.current?.();
    held.current = undefined;
  };
  const hold = () => {
    release();
    held.current = holdField(commitLatest);
  };
  useEffect(() => () => held.current?.(), []);
  return { hold, release };
}
