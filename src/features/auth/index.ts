export type { AuthNavigation, AuthParams } from './authParams';
export { AuthAppProvider, useAuthAppContext } from './flow/AuthAppProvider';
export {
  type AuthEvent,
  checkHasAuthFlow,
  clearAuthFlowState,
  saveAuthFlowScreen,
} from './flow/savedAuthFlow';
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
export { emailValidator, nameValidator, phoneValidator, type Validator } from './validators';
export {
  AuthWidget,
  type AuthWidgetEventPayload,
  type AuthWidgetProps,
  type AuthWidgetSettings,
  type AuthWidgetSubscribers,
  type TemplateSettings,
  type UiElementProps,
  type UiElements,
} from './widget';
