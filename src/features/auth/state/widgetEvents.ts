// The events that the widget sends to the app.
import type { StrategyType } from '../strategy/strategiesConfig';

/** Each event with its own fields. */
export type AuthWidgetEvents = {
  widgetShown: object;
  widgetDisposed: object;
  stepShown: { auth_widget_step_id: string };
  stepSubmitted: { auth_widget_step_id: string };
  phoneChangeClicked: object;
  repeatSmsCodeClicked: object;
  /** `phone` only contains digits. */
  strategyChosen: { auth_type: StrategyType; phone: string };
  strategyPassed: object;
  errorReceived: { message: string; extra: { code: string; originalMessage?: string } };
  verifyViaSmsClicked: object;
  repeatMobileIdClicked: object;
  accountLoggedInWithoutRegistration: object;
  accountRegistered: { auth_widget_step_id: 'register' };
  goToStart: object;
  phoneChanged: { phone: string };
  emailChanged: { email: string };
};
export type AuthWidgetEventName = keyof AuthWidgetEvents;

/** Fields that every event contains. */
export type EventBaseFields = {
  from_section?: string;
  descriptor_id?: string | null;
  auth_type?: StrategyType;
  auth_widget_step_id?: string;
};

export type AuthWidgetEventPayload<Name extends AuthWidgetEventName = AuthWidgetEventName> = Omit<
  EventBaseFields,
  keyof AuthWidgetEvents[Name]
> &
  AuthWidgetEvents[Name];

export type AuthWidgetEventHandler<Name extends AuthWidgetEventName> = (
  payload: AuthWidgetEventPayload<Name>,
) => unknown;

/** The app's handlers. The widget waits for each one before it runs the next, and before it continues. */
export type AuthWidgetSubscribers = {
  [Name in AuthWidgetEventName]?: AuthWidgetEventHandler<Name> | AuthWidgetEventHandler<Name>[];
};

export const allowedEvents = [
  'widgetShown',
  'widgetDisposed',
  'stepShown',
  'stepSubmitted',
  'phoneChangeClicked',
  'repeatSmsCodeClicked',
  'strategyChosen',
  'strategyPassed',
  'errorReceived',
  'verifyViaSmsClicked',
  'repeatMobileIdClicked',
  'accountLoggedInWithoutRegistration',
  'accountRegistered',
  'goToStart',
  'phoneChanged',
  'emailChanged',
] as const satisfies AuthWidgetEventName[];

const stepIds: Record<string, string> = {
  AuthStrategyStepFillPhone: 'phone',
  AuthStrategyStepValidatePincode: 'pin',
  AuthStrategyStepValidateMobileId: 'mobileId',
  AuthStrategyStepFillUserInfo: 'register',
  AuthStrategyStepRequestSocNet: 'oauth',
  AuthStrategyStepRequestYandex: 'oauth',
  choose_auth_type: 'choose_auth_type',
};

/** A step's name in events. Some steps have none. */
export const getEventStepId = (kind?: string): string | undefined => (kind ? stepIds[kind] : undefined);
