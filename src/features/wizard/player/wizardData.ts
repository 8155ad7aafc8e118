import { createContext } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import { useRequired } from '@core/requiredContext';
import { ERRORS_CHECK_TYPES, type WizardError } from '../model';
import type { PlayerSession, Snapshot, WizardState } from './PlayerSession';

/** The operations available to widgets. These functions never change. */
export type WizardActions = Pick<
  PlayerSession,
  | 'presubmitAction'
  | 'changeAnswers'
  | 'submitAction'
  | 'returnAction'
  | 'customAction'
  | 'analyticsAction'
  | 'setErrors'
  | 'holdField'
  | 'expectAnswer'
>;

/** The current slide with its answers, for everything drawn on it. */
export type WizardData = WizardState & Omit<Snapshot, 'wizard'> & { actions: WizardActions };

/** Where the next slide comes from. "landed" is the first one, which doesn't move. */
export type SlideDirection = 'landed' | 'right' | 'left' | 'closed';
export type SlideMovements = { nextSlideDirection: SharedValue<SlideDirection> };

export const WizardDataContext = createContext<WizardData | null>(null);
export const SlideMovementsContext = createContext<SlideMovements | null>(null);

export const useWizardData = () => useRequired(WizardDataContext, 'Context "WizardDataContext" not found');

export const useSlideMovementsData = () =>
  useRequired(SlideMovementsContext, 'Context "SlideMovementsContext" not found');

/** Whether a question is missing its answer, or the text for a custom option. */
export function useIsRequiredErrors(errors: readonly WizardError[]) {
  const has = (wanted: string) => errors.some(({ type }) => type === wanted);
  const isRequiredError = has(ERRORS_CHECK_TYPES.REQUIRED);
  const isRequiredFreeInputError = has(ERRORS_CHECK_TYPES.REQUIRED_FREE_INPUT);
  return {
    isRequiredError,
    isRequiredFreeInputError,
    requiredError: isRequiredError || isRequiredFreeInputError,
  };
}

/** The error message for a question's answer. A missing answer is shown by shaking the question, not in words. */
export function useJoinedErrorsMessageExceptRequired(errors: readonly WizardError[]): string | undefined {
  const others = errors.filter(({ type }) => type !== ERRORS_CHECK_TYPES.REQUIRED);
  return others.map(({ message }) => message).join('\n') || undefined;
}
