import { createContext, type ReactNode, useInsertionEffect, useMemo, useState } from 'react';
import { useRequired } from '@core/requiredContext';
import type { StrategyController } from '../engine/StrategyController';
import type { Notifier } from '../state/Notifier';
import type { StrategyState } from '../state/strategyState';
import type { AuthWidgetEvents } from '../state/widgetEvents';
import type { StrategyType } from '../strategy/strategiesConfig';
import type { AnswerError, StepKind, StepOf } from '../strategy/types';

type Given = {
  eventNotifier: Notifier<AuthWidgetEvents>;
  controller: StrategyController;
  availableStrategies: StrategyType[];
};

/** The data and functions available to every part of the widget. */
export type StrategyInfo = Given &
  Pick<StrategyController, 'goToStart' | 'startStrategy'> & {
    state: StrategyState;
    errors: AnswerError[];
    /** The strategy the customer chose last. */
    type?: StrategyType;
  };

const StrategyInfoContext = createContext<StrategyInfo | undefined>(undefined);

export const useStrategyInfo = () => useRequired(StrategyInfoContext, 'no StrategyInfo');

/** Returns the same list as long as the same response is shown. */
export const useErrors = ({ answer }: Pick<StrategyState, 'answer'>): AnswerError[] =>
  useMemo(() => answer?.errors ?? [], [answer]);

/** The current step, if it is of this type. */
export function useSpecificStep<Kind extends StepKind>(
  typename: Kind,
  { showType, step }: Pick<StrategyState, 'showType' | 'step'>,
): StepOf<Kind> | null {
  return showType === 'step' && step?.__typename === typename ? (step as StepOf<Kind>) : null;
}

type Props = Given & { strategyState: StrategyState; children: ReactNode };

export function StrategyInfoProvider({
  eventNotifier,
  controller,
  availableStrategies,
  strategyState: state,
  children,
}: Props) {
  const errors = useErrors(state);
  const [type, setType] = useState<StrategyType>();
  useInsertionEffect(
    () => eventNotifier.on('strategyChosen', ({ auth_type }) => setType(auth_type)),
    [eventNotifier],
  );
  const actions = useMemo(
    () => ({
      goToStart: () => controller.goToStart(),
      startStrategy: (start: Parameters<StrategyController['startStrategy']>[0]) =>
        controller.startStrategy(start),
    }),
    [controller],
  );
  const info = useMemo(
    () => ({ eventNotifier, controller, availableStrategies, state, errors, type, ...actions }),
    [eventNotifier, controller, availableStrategies, state, errors, type, actions],
  );
  return <StrategyInfoContext value={info}>{children}</StrategyInfoContext>;
}
