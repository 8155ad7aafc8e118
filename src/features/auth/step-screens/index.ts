// The app's own pictures for the sign-in: also the change of a phone number shows them.
import type { UiElements } from '../widget/types';
import { ErrorFallback } from './ErrorFallback';
import { Finish } from './Finish';
import { PinStep } from './PinStep';
import { RegistrationStep } from './RegistrationStep';
import { StrategySelector } from './StrategySelector';
import { WidgetWrapper } from './WidgetWrapper';

export { ErrorFallback, Finish, PinStep, RegistrationStep, StrategySelector, WidgetWrapper };

export const stepScreens: UiElements = {
  ErrorFallback,
  Finish,
  PinStep,
  RegistrationStep,
  StrategySelector,
  WidgetWrapper,
};
