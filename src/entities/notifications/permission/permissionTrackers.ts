import { registerEvent } from '@core/analytics';

const source = { from_section: 'auth' };

export const trackPagePermissionsRequestShown = (auth_type?: string): void =>
  registerEvent('page_permissions_request_shown', { auth_type });

export const trackPushPermissionRequested = (): void => registerEvent('push_permission_requested', source);
export const trackPushPermissionSuccess = (): void => registerEvent('push_permission_success', source);
export const trackPushPermissionRefused = (): void => registerEvent('push_permission_refused', source);

/** The customer agreed, and the system is about to provide the ID. */
export const trackIdfaTrackingPreliminaryAgreed = (): void =>
  registerEvent('idfa_tracking_preliminary_agreed', source);
export const trackIdfaTrackingSuccess = (data: { idfa: string }): void =>
  registerEvent('idfa_tracking_success', { ...data, ...source });
export const trackIdfaTrackingRefused = (): void => registerEvent('idfa_tracking_refused', source);
