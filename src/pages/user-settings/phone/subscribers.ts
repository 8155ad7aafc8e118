import { getEmptySubscribers } from '@features/auth';
import {
  trackProfileErrorReceived,
  trackProfilePhoneCodeShown,
  trackProfilePhoneShown,
  trackProfilePhoneSubmitted,
  trackProfilePinSubmitted,
} from '../trackers';

type Step = { auth_widget_step_id: string };

/** Sends the steps of the change as events of the settings. */
export const getClickhouseSubscribers = ({ kk_id }: { kk_id: string }) => ({
  ...getEmptySubscribers(),
  widgetShown: [() => trackProfilePhoneShown({ kk_id })],
  stepShown: [
    ({ auth_widget_step_id: step }: Step) => step === 'pin' && trackProfilePhoneCodeShown({ kk_id }),
  ],
  stepSubmitted: [
    ({ auth_widget_step_id: step }: Step) => step === 'pin' && trackProfilePinSubmitted({ kk_id }),
  ],
  strategyChosen: [
    ({ auth_type }: { auth_type: string }) =>
      auth_type === 'changePhone' && trackProfilePhoneSubmitted({ kk_id }),
  ],
  errorReceived: [
    ({ message }: { message: string }) =>
      trackProfileErrorReceived({ kk_id, error_type: 'pin', error_message: message }),
  ],
});
