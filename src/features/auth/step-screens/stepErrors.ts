import { useEffect, useMemo } from 'react';
import { showFailure } from '@libs/uikit-rn';
import type { AnswerError } from '../strategy/types';

/**
 * Separates the errors of one field, which are shown next to it, from all others. The lists stay the same as long
 * as `errors` does.
 */
export const useErrorsOfField = (errors: AnswerError[], field: string) =>
  useMemo(
    () => ({
      own: errors.filter(({ param }) => param === field),
      others: errors.filter(({ param }) => param !== field),
    }),
    [errors, field],
  );

/** Handles each new list of errors once. `onErrors` must be stable. */
export function useErrorManager(errors: AnswerError[], withToast = true, onErrors?: () => void): void {
  useEffect(() => {
    if (errors.length === 0) return;
    onErrors?.();
    const text = errors.map(({ message }) => message ?? '').join('\n');
    if (withToast && text) showFailure(text);
  }, [errors, withToast, onErrors]);
}
