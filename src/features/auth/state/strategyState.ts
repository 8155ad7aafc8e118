import type { FailedAnswer, Step, StrategyNotifications } from '../strategy/types';

export type StrategyState = {
  isLoading: boolean;
  /** Shows the choice of a strategy, a step, the end of the sign-in, or a procedure that has failed. */
  showType: 'start' | 'step' | 'finish' | 'fatal';
  /** Its errors are shown with the current view. */
  answer: FailedAnswer['answer'];
  step?: Step | null;
  strategyDescriptor?: string | null;
};

export const initialState: StrategyState = { isLoading: false, showType: 'start', answer: null };

export type StrategyNotification = {
  [Name in keyof StrategyNotifications]: { name: Name; payload: StrategyNotifications[Name] };
}[keyof StrategyNotifications];

/** Updates the widget's state after a notification from the engine. */
export function applyNotification(
  state: StrategyState,
  { name, payload }: StrategyNotification,
): StrategyState {
  switch (name) {
    case 'startLoading':
      return { ...state, isLoading: true };
    case 'stopLoading':
      return { ...state, isLoading: false };
    case 'success': {
      const { step } = payload;
      return step
        ? { ...state, showType: 'step', step, answer: null }
        : { ...state, showType: 'finish', step, answer: null, strategyDescriptor: undefined };
    }
    case 'fatal':
      return { ...state, showType: 'fatal', step: null, answer: payload.answer };
    case 'error':
      // Nothing can fail after the end, so this is a bug in the caller.
      if (state.showType === 'finish' || state.showType === 'fatal') throw new Error('wrong state');
      return { ...state, answer: payload.answer };
    case 'goToStart':
      return initialState;
    case 'descriptorsChanged':
      return { ...state, strategyDescriptor: payload.strategyDescriptor };
  }
}
