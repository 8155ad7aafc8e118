import { useEffect, useMemo } from 'react';
import { StrategyController, type StrategyControllerOptions } from './StrategyController';

type Options = Omit<StrategyControllerOptions, 'notifier'> & {
  strategyNotifier: StrategyControllerOptions['notifier'];
};

/** The widget's controller. It stays the same as long as its options do. */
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
  // No new notification starts after this. But one that reports a completed sign-in to the app continues to the
  // end, because the app often unmounts the widget in the middle of it.
  useEffect(() => () => void controller.stopCurrentActions(), [controller]);
  return controller;
}
