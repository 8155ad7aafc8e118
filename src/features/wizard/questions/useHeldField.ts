import { useEffect, useRef } from 'react';
import { usePersistCallback } from '@core/hooks';
import { useWizardData } from '../player/wizardData';

/**
 * What is typed into a field belongs to its question only when the field is left. Whatever takes the field away before
 * (a button, the sheet pulled down, the app put aside) calls `commit` first. It must do nothing if nothing was typed.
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
