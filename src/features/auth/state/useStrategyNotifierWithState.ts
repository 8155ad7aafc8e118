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

/** What the widget shows, and the notifier that drives it. */
export function useStrategyNotifierWithState(): [StrategyState, Notifier<StrategyNotifications>] {
  const [state, dispatch] = useReducer(applyNotification, initialState);
  const [notifier] = useState(() => new Notifier<StrategyNotifications>());
  // Before any effect of the widget's parts, so that they can notify at once.
  useInsertionEffect(() => {
    for (const name of names) {
      // Whoever else listens has finished before the screen changes.
      const priority = name === 'descriptorsChanged' ? undefined : 0;
      notifier.on(name, (payload) => dispatch({ name, payload } as StrategyNotification), priority);
    }
    return () => notifier.clearHandlers();
  }, [notifier]);
  return [state, notifier];
}
