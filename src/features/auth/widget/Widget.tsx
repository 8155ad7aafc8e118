import { useEffect, useLayoutEffect } from 'react';
import { StepSwitcher } from './StepSwitcher';
import { useStrategyInfo } from './strategyInfo';
import { useUiElements } from './uiElements';

export function StrategySelectorContainer() {
  const { StrategySelector } = useUiElements('StrategySelector');
  const { state, errors, availableStrategies, startStrategy, goToStart, eventNotifier } = useStrategyInfo();
  useEffect(() => {
    void eventNotifier.notify('stepShown', { auth_widget_step_id: 'choose_auth_type' });
  }, [eventNotifier]);
  const { isLoading } = state;
  return <StrategySelector {...{ isLoading, errors, availableStrategies, startStrategy, goToStart }} />;
}

export function FatalContainer() {
  const { Fatal } = useUiElements('Fatal');
  const { errors, availableStrategies, startStrategy, goToStart } = useStrategyInfo();
  return <Fatal {...{ errors, availableStrategies, startStrategy, goToStart }} />;
}

export function FinishContainer() {
  const { Finish } = useUiElements('Finish');
  const { availableStrategies, startStrategy, goToStart } = useStrategyInfo();
  return <Finish {...{ availableStrategies, startStrategy, goToStart }} />;
}

function View() {
  const { showType, step } = useStrategyInfo().state;
  switch (showType) {
    case 'start':
      return <StrategySelectorContainer />;
    case 'fatal':
      return <FatalContainer />;
    case 'finish':
      return <FinishContainer />;
    case 'step':
      return <StepSwitcher step={step} />;
  }
}

/** Shows the view for the widget's current state. */
export function Widget() {
  const { eventNotifier } = useStrategyInfo();
  const { WidgetController } = useUiElements();
  // A layout effect, so that it runs before the views send their first events.
  useLayoutEffect(() => {
    void eventNotifier.notify('widgetShown', {});
    return () => void eventNotifier.notify('widgetDisposed', {});
  }, [eventNotifier]);
  if (!WidgetController) return <View />;
  return (
    <WidgetController>
      <View />
    </WidgetController>
  );
}
