import { useInsertionEffect, useReducer, useState } from 'react';
import type { StrategyNotifications } from '../strategy/types';
import { Notifier } from './Notifier';
import {
  applyNotification,
  initialState,
  type StrategyNotification,
  type StrategyState,
} from './strategyState';

const names = [
  'startLoading',
  'stopLoading',
  'success',
  'error',
  'fatal',
  'goToStart',
  'descriptorsChanged',
] as const satisfies (keyof StrategyNotifications)[];

/** The widget's state, and the notifier that updates it. */
export function useStrategyNotifierWithState(): [StrategyState, Notifier<StrategyNotifications>] {
  const [state, dispatch] = useReducer(applyNotification, initialState);
  const [notifier] = useState(() => new Notifier<StrategyNotifications>());
  // Runs before any effect of the widget's components, so that they can notify immediately.
  useInsertionEffect(() => {
    for (const name of names) {
      // All other handlers have finished before the screen changes.
      const priority = name === 'descriptorsChanged' ? undefined : 0;
      notifier.on(name, (payload) => dispatch({ name, payload } as StrategyNotification), priority);
    }
    return () => notifier.clearHandlers();
  }, [notifier]);
  return [state, notifier];
}
