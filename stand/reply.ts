import type { Stand } from './stand';

export type StandRequest = {
  method: string;
  url: URL;
  /** Header names are in lower case. */
  headers: Record<string, string>;
  body: string | FormData;
  /** Aborted when the client gives up. */
  signal?: AbortSignal;
};
export type Reply = { status?: number; type?: string; body?: string | Uint8Array };
export type Answer = (stand: Stand, request: StandRequest) => Reply | Promise<Reply>;

/** Without a value, the response is an empty object. */
export const json = (value: unknown = {}, status = 200): Reply => ({
  status,
  type: 'application/json',
  body: JSON.stringify(value),
});

export const readJson = ({ body }: StandRequest): unknown => JSON.parse((body as string) || '{}');
