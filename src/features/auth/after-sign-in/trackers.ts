import { registerEvent } from '@core/analytics';

/** The source of a photo, as named in analytics. */
export type PhotoSource = 'vk' | 'gallery' | 'take_photo';

export const trackAuthPhotoUploadClicked = (photo_source: PhotoSource): void =>
  registerEvent('page_auth_photo_upload_clicked', { photo_source });

export const trackAuthPhotoUploadPassed = (photo_source: PhotoSource): void =>
  registerEvent('page_auth_photo_upload_passed', { photo_source });

export const trackAuthPhotoUploadError = (
  photo_source: PhotoSource,
  error_type: number,
  error_message: string,
): void => registerEvent('page_auth_photo_upload_error', { photo_source, error_type, error_message });

export const trackPageAuthPhotoShown = (): void => registerEvent('page_auth_photo_shown');

export const trackPageAuthPhotoUploadLaterClicked = (): void =>
  registerEvent('page_auth_photo_upload_later_clicked');

export const trackPageAuthMyProfileShown = (): void => registerEvent('page_auth_my_profile_shown');

export const trackRegistrationPassed = (auth_type: string): void =>
  registerEvent('registration_passed', { auth_type });
