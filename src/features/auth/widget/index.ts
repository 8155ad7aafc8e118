// Everything that screens need to show the widget.
export { AuthWidget } from './AuthWidget';
export { getSocNetFromLinkStrategy } from './getSocNetFromLinkStrategy';
export { useOAuthStep } from './steps/OAuthStepContainer';
export { usePhoneStep } from './steps/PhoneStepContainer';
export { usePinStep, usePinStepSpecific } from './steps/PinStepContainer';
export { useErrors, useSpecificStep, useStrategyInfo } from './strategyInfo';
export { getClickhouseSubscribers, getEmptySubscribers } from './subscribers';
export type { AuthWidgetProps } from './types';
