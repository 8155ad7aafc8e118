import type { StrategyController } from '../engine/StrategyController';
import { useStrategyInfo } from './strategyInfo';
import type { UiElementProps } from './types';
import { useUiElements } from './uiElements';

type Props = Omit<UiElementProps['WidgetWrapper'], 'step' | 'goToStart' | 'goBack'> & {
  controller: StrategyController;
};

/** The frame around every view. */
export function WidgetWrapperContainer({ controller, ...props }: Props) {
  const { WidgetWrapper } = useUiElements('WidgetWrapper');
  const { step } = useStrategyInfo().state;
  return (
    <WidgetWrapper
      {...props}
      step={step}
      goToStart={() => controller.goToStart()}
      goBack={() => controller.goBack()}
    />
  );
}
