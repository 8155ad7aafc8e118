import type { QueryClient } from '@tanstack/react-query';
import type { Fetcher } from '@core/queue';

/** Everything is optional, and a record may have other fields too. */
export type LogData = {
  /** The failure that is reported. */
  error?: unknown;
  /** "@http" names a technical layer, "#order" a subject, a plain word a component. */
  tags?: string[];
  /** `action` names what failed or happened: "orderByIdQuery". */
  event?: { action: string; category?: string; reason?: string };
  /** Details: variables, a query's key. Never people's names, messages, tokens or hashes. */
  msgData?: object;
  /** Whom and what the entry is about: `{ order: { id } }`, `prep` for the specialist, `kklient` for the customer. */
  velto?: object;
  [field: string]: unknown;
};

export type LogEntry = {
  data: LogData;
  message: string;
  level: number;
  /** When it was logged, in milliseconds. */
  time: number;
};

export type FetcherContext = {
  queryClient?: QueryClient;
  navigationContainer?: { getCurrentRoute(): { name: string } | undefined };
};

/** Fields that are added to an entry's data after it was logged. */
export type LogFetcher = Fetcher<FetcherContext, LogData>;

type Log = (data: LogData, message: string, fetchers?: LogFetcher[]) => void;

export type Logger = Record<'trace' | 'debug' | 'info' | 'warn' | 'error' | 'fatal', Log>;
