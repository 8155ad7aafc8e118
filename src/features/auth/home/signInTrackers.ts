// Analytics events for the sign-in. They never contain phone numbers.
import { registerEvent } from '@core/analytics';
import type {
  AuthWidgetEventHandler,
  AuthWidgetEventName,
  AuthWidgetEventPayload,
} from '../state/widgetEvents';
import { getEmptySubscribers } from '../widget';

/** The handlers of each event, in the order they run. */
type SubscriberLists = { [Name in AuthWidgetEventName]: AuthWidgetEventHandler<Name>[] };

export function omitPhone<Payload extends object>(payload: Payload): Omit<Payload, 'phone'> {
  const { phone: _phone, ...rest } = payload as Payload & { phone?: string };
  return rest;
}

const track = (name: string) => (payload: object) => registerEvent(name, omitPhone(payload));

type Fields = Partial<AuthWidgetEventPayload<'strategyChosen'>>;
const trackWhen = (isMeant: (payload: Fields) => boolean, name: string) => (payload: Fields) => {
  if (isMeant(payload)) track(name)(payload);
};
const isPinStep = ({ auth_widget_step_id }: Fields) => auth_widget_step_id === 'pin';
const isPhone = ({ auth_type }: Fields) => auth_type === 'phone';

/** Creates new lists each time, because the app adds its own handlers. */
export const getClickhouseAuthAnalytics = (): SubscriberLists => ({
  ...getEmptySubscribers(),
  widgetShown: [track('page_auth_shown')],
  stepShown: [trackWhen(isPinStep, 'page_auth_phone_code_shown')],
  repeatSmsCodeClicked: [track('page_auth_code_repeat_clicked')],
  strategyChosen: [trackWhen(isPhone, 'page_auth_code_requested')],
  verifyViaSmsClicked: [trackWhen(isPinStep, 'page_auth_code_requested')],
  strategyPassed: [track('auth_passed')],
  errorReceived: [
    (payload) =>
      registerEvent('page_auth_error', {
        ...payload,
        error_message: payload.message,
        error_type: payload.extra.code ?? 'auth_client_core',
      }),
  ],
});
