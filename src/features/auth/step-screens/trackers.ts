import { registerEvent } from '@core/analytics';

export const pageAuthNameShown = (payload: { auth_type: string }): void =>
  registerEvent('page_auth_name_shown', payload);

export const termsOfUseClicked = (): void => registerEvent('terms_of_use_clicked');
