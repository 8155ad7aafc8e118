import { maskLinks } from '@core/logger';
import { monitoring } from '@platform/monitoring';
import { isPlainRecord } from '../deepMerge';
import { type AnalyticsFetcher, queueEvent } from './eventQueue';
import { frontBaseFetcher } from './frontBaseFetcher';

/** The monitoring SDK rejects empty values. Leaves lists as they are. */
const withoutEmpty = (record: object): object =>
  Object.fromEntries(
    Object.entries(record)
      .filter(([, value]) => value !== null && value !== undefined)
      .map(([name, value]) => [name, isPlainRecord(value) ? withoutEmpty(value) : value]),
  );

const withMaskedLinks = (record: object): object =>
  Object.fromEntries(
    Object.entries(record).map(([name, value]) => [
      name,
      typeof value === 'string' ? maskLinks(value) : value,
    ]),
  );

/** The collector expects names and fields in snake_case. */
export function registerEvent(
  name: string,
  given?: object | null,
  fetchers: AnalyticsFetcher[] = [],
  options?: { scheme?: string },
): void {
  const data = given ? withMaskedLinks(given) : undefined;
  monitoring.event(name, data ? withoutEmpty(data) : undefined);
  queueEvent(
    {
      event_name: name,
      event_data: data,
      event_datetime: Date.now(),
      event_scheme: options?.scheme,
    },
    [...fetchers, frontBaseFetcher],
  );
}
