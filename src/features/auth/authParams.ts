import type { Logger } from '@core/logger';
import type { FetchOptions } from './strategy/fetchOptions';

/** What the sign-in needs of the app that shows it. */
export type AuthParams = {
  logger: Logger;
  /** The gateway's base. */
  baseUrl: string;
  /** A city's id and "-vlto", or "vlto" alone. */
  defaultOrderCityId: string;
  fetchOptions: FetchOptions;
  navigation: AuthNavigation;
};

export type AuthNavigation = {
  onExit: () => void;
  isFocused: () => boolean;
  goToMain: () => void;
};
