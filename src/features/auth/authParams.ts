import type { Logger } from '@core/logger';
import type { FetchOptions } from './strategy/fetchOptions';

/** For the capital, and for customers whose city is unknown, the server expects just "vlto". */
export const getDefaultOrderCityId = (cityId: string | null | undefined): string =>
  cityId && cityId !== 'msk' ? `${cityId}-vlto` : 'vlto';

/** What the sign-in needs from the app. */
export type AuthParams = {
  logger: Logger;
  /** The gateway's base address. */
  baseUrl: string;
  /** A city's ID followed by "-vlto", or just "vlto". */
  defaultOrderCityId: string;
  fetchOptions: FetchOptions;
  navigation: AuthNavigation;
};

export type AuthNavigation = {
  onExit: () => void;
  isFocused: () => boolean;
  goToMain: () => void;
};
