// The app's own screens for the sign-in widget. They are also used to change a phone number.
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
