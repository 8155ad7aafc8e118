import { registerEvent } from '@core/analytics';

// Analytics counts both screens as part of the sign-in, wherever they were opened from.
const track = (name: string, fields?: { user_gity_id: string }) =>
  registerEvent(name, { from_section: 'page_auth', ...fields });

export const trackCitySelectorShown = (): void => track('city_selector_shown');
export const trackCityChanged = (cityId: string): void => track('city_changed', { user_gity_id: cityId });
export const trackCitySelectorDistAlertShown = (): void => track('city_selector_dist_alert_shown');
export const trackCitySelectorGetDistClicked = (cityId: string): void =>
  track('city_selector_get_dist_clicked', { user_gity_id: cityId });
