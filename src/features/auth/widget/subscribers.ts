// Predefined event handlers, for apps that don't have their own.
import {
  allowedEvents,
  type AuthWidgetEventName,
  type AuthWidgetEventPayload,
  type AuthWidgetSubscribers,
} from '../state/widgetEvents';

type Analytics = { registerEvent: (name: string, payload: object) => unknown };

export const getEmptySubscribers = () =>
  Object.fromEntries(allowedEvents.map((name) => [name, []])) as {
    [Name in AuthWidgetEventName]: [];
  };

/** Events that are sent unchanged. */
const analyticsNames = {
  widgetShown: 'auth_widget_shown',
  stepShown: 'auth_widget_step_shown',
  accountRegistered: 'auth_widget_account_registered',
  phoneChangeClicked: 'auth_widget_change_phone_clicked',
  repeatSmsCodeClicked: 'auth_widget_phone_code_repeat_clicked',
  repeatMobileIdClicked: 'auth_widget_phone_code_repeat_clicked',
  widgetDisposed: 'auth_widget_disposed',
  stepSubmitted: 'auth_widget_step_submitted',
  verifyViaSmsClicked: 'auth_widget_verify_via_sms_clicked',
  strategyPassed: 'auth_widget_strategy_passed',
} satisfies Partial<Record<AuthWidgetEventName, string>>;

/** Sends the widget's events to an analytics service, without phone numbers. */
export function getClickhouseSubscribers(analytics: Analytics): AuthWidgetSubscribers {
  const plain = Object.entries(analyticsNames).map(([event, name]) => [
    event,
    (payload: object) => analytics.registerEvent(name, payload),
  ]);
  return {
    ...getEmptySubscribers(),
    ...(Object.fromEntries(plain) as AuthWidgetSubscribers),
    async errorReceived(payload) {
      const { message: error_message, extra } = payload;
      const error_type = extra.code ?? 'auth_client_core';
      await analytics.registerEvent('auth_widget_error_received', { ...payload, error_message, error_type });
    },
    strategyChosen({ phone: _phone, ...payload }: AuthWidgetEventPayload<'strategyChosen'>) {
      void analytics.registerEvent('auth_widget_type_chosen', payload);
    },
  };
}
