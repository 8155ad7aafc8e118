import { useEffect, useMemo } from 'react';
import { StrategyController, type StrategyControllerOptions } from './StrategyController';

type Options = Omit<StrategyControllerOptions, 'notifier'> & {
  strategyNotifier: StrategyControllerOptions['notifier'];
};

/** The widget's controller: the same one for as long as what it works with. */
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
  // Nothing new is told from then on. The end of a sign-in, once the app hears of it, is told to its end: the app often
  // leaves the widget in the middle.
  useEffect(() => () => void controller.stopCurrentActions(), [controller]);
  return controller;
}
