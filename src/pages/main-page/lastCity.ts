import { attempt } from '@core/logger';
import { keyValue } from '@platform/storage';

const KEY = 'MAIN_SCREEN_CITY';

/** The city whose blocks the server returns if none is given. */
export const DEFAULT_CITY = 'msk';

const withStorage = <Result>(work: () => Promise<Result>) =>
  attempt(work, { tags: ['@storage'] }, "Failed to use the main screen's last city");

export const readLastCity = async (): Promise<string> =>
  (await withStorage(() => keyValue.get(KEY))) ?? DEFAULT_CITY;

export const rememberCity = (cityId: string): Promise<void | null> =>
  withStorage(() => keyValue.set(KEY, cityId));
