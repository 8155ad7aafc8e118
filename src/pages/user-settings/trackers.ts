import { registerEvent } from '@core/analytics';
import { getFailureMessage } from '@core/network';

/** Why a change of the customer's data failed. `kk_id` is the customer. */
export const trackProfileError = (kk_id: string | undefined, error_type: string, error: unknown) =>
  registerEvent('profile_error_received', {
    kk_id,
    error_type,
    error_message: typeof error === 'string' ? error : (getFailureMessage(error) ?? ''),
  });
