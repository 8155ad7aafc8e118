import { useEffect, useMemo } from 'react';
import { StrategyController, type StrategyControllerOptions } from './StrategyController';

type Options = Omit<StrategyControllerOptions, 'notifier'> & {
  strategyNotifier: StrategyControllerOptions['notifier'];
};

/** The widget's controller. It stays the same while its options do. */
export function useStrategy({
  gqlClient,
  strategyNotifier,
  eventNotifier,
  config,
}: Options): StrategyController {
  const controller = useMemo(
    () => new StrategyController({ gqlClient, notifier: strategyNotifier, eventNotifier, config }),
    [gqlClient, strategyNotifier, eventNotifier, config],
  );
  // No new notification begins after that. But one that tells the app of a finished sign-in goes on to its end: the app
  // often removes the widget in the middle of it.
  useEffect(() => () => void controller.stopCurrentActions(), [controller]);
  return controller;
}
