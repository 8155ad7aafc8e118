export { type AuthParams, getDefaultOrderCityId } from './authParams';
export { AuthAppProvider, useAuthAppContext } from './flow/AuthAppProvider';
export { takePlaceToReturnTo, useReturnAfterSignIn } from './flow/returnAfterSignIn';
export { checkHasAuthFlow, clearAuthFlowState, saveAuthFlowScreen } from './flow/savedAuthFlow';
export { createAuthApp } from './home/createAuthApp';
export {
  ErrorFallback,
  Finish,
  PinStep,
  RegistrationStep,
  StrategySelector,
  stepScreens,
  WidgetWrapper,
} from './step-screens';
export { RequireCheckEmailDocument, useRequireCheckEmailMutation } from './api/RequireCheckEmail.generated';
export { KeyboardWrapper, keyboardEventMap, useKeyboard, withKeyboardAnimation } from '@libs/keyboard';
export { useValidator } from './useValidator';
export { emailValidator, nameValidator } from './validators';
export { AuthWidget } from './widget';
export { getEmptySubscribers } from './widget/subscribers';
