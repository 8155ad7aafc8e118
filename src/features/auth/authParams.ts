import type { Logger } from '@core/logger';
import type { FetchOptions } from './strategy/fetchOptions';

/** The server expects "vlto" alone for the capital and for customers whose city is unknown. */
export const getDefaultOrderCityId = (cityId: string | null | undefined): string =>
  cityId && cityId !== 'msk' ? `${cityId}-vlto` : 'vlto';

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
