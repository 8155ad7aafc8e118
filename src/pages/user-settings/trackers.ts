// Analytics events of the settings. `kk_id` is the customer.
import { registerEvent, sendEventsForce } from '@core/analytics';
import { getFailureMessage } from '@core/network';

type Customer = { kk_id: string | null };

const tracker =
  (name: string) =>
  (payload: Customer): void =>
    registerEvent(name, payload);

export const trackSideMenuOpened = (data: Customer & { has_news_badge: boolean }): void =>
  registerEvent('side_menu_opened', data);
export const trackFeedbackNotificationShown = (data: Customer): void =>
  registerEvent('feedback_notification_shown', { ...data, from_section: 'side_menu' });
export const trackWorkForVeltoShown = (): void => registerEvent('work_for_velto_shown');
/** Sends the event right away, because the customer is about to leave the app. */
export function trackWorkForVeltoClicked(data: { backoffice_installed: boolean }): void {
  registerEvent('work_for_velto_clicked', data);
  sendEventsForce();
}

type Preview = Customer & { reviews_from_preps_count: number; client_reviews_count: number };
export const trackProfilePreviewShown = (payload: Preview): void =>
  registerEvent('profile_preview_shown', payload);

export const trackProfileShown = tracker('profile_shown');
export const trackProfileUploadAvatarClicked = (
  payload: Customer & { photo_source: 'device' | 'camera' },
): void => registerEvent('profile_upload_avatar_clicked', payload);
export const trackProfileNameSubmitted = tracker('profile_name_submitted');
export const trackProfileGenderSubmitted = tracker('profile_gender_submitted');
export const trackProfileDeleteProfileClicked = tracker('profile_delete_profile_clicked');
export const trackProfileDeleteProfileConfirmed = tracker('profile_delete_profile_confirmed');
export const trackProfileLogoutClicked = tracker('profile_logout_clicked');
export const trackProfileLogoutConfirmed = tracker('profile_logout_confirmed');

type ProfileError = Customer & { error_type: string; error_message: string };
export const trackProfileErrorReceived = (payload: ProfileError): void =>
  registerEvent('profile_error_received', payload);
/** For the event above. */
export const getErrorMessage = (error: unknown): string => getFailureMessage(error) ?? '';

export const trackProfileEmailShown = tracker('profile_email_shown');
export const trackProfileEmailSubmitted = tracker('profile_email_submitted');
export const trackProfileEmailChangeClicked = tracker('profile_email_change_clicked');
export const trackProfileSendMessageAgainClicked = tracker('profile_email_send_message_again_clicked');
export const trackProfileEmailConfirmShown = tracker('profile_email_confirm_shown');

export const trackProfilePhoneShown = tracker('profile_phone_shown');
export const trackProfilePhoneCodeShown = tracker('profile_phone_code_shown');
export const trackProfilePhoneSubmitted = tracker('profile_phone_submitted');
export const trackProfilePinSubmitted = tracker('profile_pin_submitted');

export const trackProfileNotificationsShown = tracker('profile_notifications_shown');
type Toggled = Customer & {
  fieldType: 'sms' | 'email';
  enabled: boolean;
  notification_type: 'transactional' | 'marketing';
};
export const trackNotificationsToggle = ({ fieldType, enabled, ...payload }: Toggled): void =>
  registerEvent(`${fieldType}_notification_${enabled ? 'success' : 'refused'}`, payload);
