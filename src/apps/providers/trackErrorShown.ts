import { registerEvent } from '@core/analytics';

export const trackErrorShown = (error_name: string, error_message: string): void =>
  registerEvent('error_shown', { error_name, error_message });
