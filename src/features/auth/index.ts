export type { AuthParams } from './authParams';
export { AuthAppProvider, useAuthAppContext } from './flow/AuthAppProvider';
export { checkHasAuthFlow, clearAuthFlowState, saveAuthFlowScreen } from './flow/savedAuthFlow';
export { createAuthApp } from './home/createAuthApp';
export {
  ErrorFallback,
  Finish,
  PinStep,
  RegistrationStep,
  StrategySelector,
  WidgetWrapper,
} from './step-screens';
export { RequireCheckEmailDocument, useRequireCheckEmailMutation } from './api/RequireCheckEmail.generated';
export { KeyboardWrapper, keyboardEventMap, useKeyboard, withKeyboardAnimation } from '@libs/keyboard';
export { useValidator } from './useValidator';
export { emailValidator, nameValidator, phoneValidator } from './validators';
export {
  AuthWidget,
  type AuthWidgetEventPayload,
  type AuthWidgetProps,
  type AuthWidgetSettings,
  type AuthWidgetSubscribers,
  type UiElementProps,
  type UiElements,
} from './widget';
