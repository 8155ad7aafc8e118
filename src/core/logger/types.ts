import type { QueryClient } from '@tanstack/react-query';
import type { Fetcher } from '@core/queue';

/** All fields are optional, and a record may have others. */
export type LogData = {
  /** The failure to report. */
  error?: unknown;
  /** "@http" stands for a technical layer, "#order" for a subject, and a plain word for a component. */
  tags?: string[];
  /** `action` says what failed or happened, such as "orderByIdQuery". */
  event?: { action: string; category?: string; reason?: string };
  /** Details such as variables or a query's key. Never include people's names, messages, tokens or hashes. */
  msgData?: object;
  /**
   * Who and what the entry is about: `{ order: { id } }`, `prep` for the specialist, `kklient` for the customer.
   */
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

/** Adds fields to an entry's data after it is logged. */
export type LogFetcher = Fetcher<FetcherContext, LogData>;

type Log = (data: LogData, message: string, fetchers?: LogFetcher[]) => void;

export type Logger = Record<'trace' | 'debug' | 'info' | 'warn' | 'error' | 'fatal', Log>;
