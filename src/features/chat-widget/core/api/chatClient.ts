// The chat's only connection to the server.
import type { OperationText } from '@core/gql/operationText';
import {
  type gqlClient as gateway,
  isGqlError,
  type Rtp,
  SOCK_CLOSE_EVENT,
  SOCK_OPEN_EVENT,
} from '@core/network';
import type { RtpEvents } from '@core/socket/Rtp';

type Gateway = typeof gateway;
type Options = Parameters<Gateway['request']>[2];
export type ChatFiles = NonNullable<Parameters<Gateway['requestAsFormData']>[2]>;

/** A response. It counts as failed if it contains errors. */
export type ChatGqlResult<Data> = { data: Data; errors?: undefined } | { data: null; errors: unknown[] };

export type ChatClient = {
  /** `variables` may contain fields that the operation doesn't use. */
  fetchGql<Data, Variables>(
    document: OperationText<Data, Variables>,
    variables: Variables,
    options?: Options,
  ): Promise<ChatGqlResult<Data>>;
  /** `files` are keyed by the names of the form fields that contain them. */
  uploadGql<Data, Variables>(
    document: OperationText<Data, Variables>,
    variables: Variables,
    files: ChatFiles,
  ): Promise<ChatGqlResult<Data>>;
  gqlSubscribe: Rtp['gqlSubscribe'];
  on<Name extends keyof RtpEvents>(event: Name, handler: (payload: RtpEvents[Name]) => void): ChatClient;
  off<Name extends keyof RtpEvents>(event: Name, handler: (payload: RtpEvents[Name]) => void): ChatClient;
  /** Returns a function that removes the callback. */
  onSockOpen(callback: () => void): () => void;
  onSockClose(callback: () => void): () => void;
  isOpened: () => boolean;
  reconnect(): void;
};

async function resultOf<Data>(answer: Promise<Data>): Promise<ChatGqlResult<Data>> {
  try {
    return { data: await answer };
  } catch (error) {
    if (!isGqlError(error)) throw error;
    return { data: null, errors: [error] };
  }
}

export function initChatClient(rtp: Rtp, gqlClient: Gateway): ChatClient {
  const listen = (event: typeof SOCK_OPEN_EVENT | typeof SOCK_CLOSE_EVENT, callback: () => void) => {
    // A separate function each time, so that the same callback can be attached twice.
    const handler = () => callback();
    rtp.on(event, handler);
    return () => rtp.off(event, handler);
  };
  const client: ChatClient = {
    fetchGql: (document, variables, options) => resultOf(gqlClient.request(document, variables, options)),
    uploadGql: (document, variables, files) =>
      resultOf(gqlClient.requestAsFormData(document, variables, files)),
    gqlSubscribe: (document, variables, options) => rtp.gqlSubscribe(document, variables, options),
    on(event, handler) {
      rtp.on(event, handler);
      return client;
    },
    off(event, handler) {
      rtp.off(event, handler);
      return client;
    },
    onSockOpen: (callback) => listen(SOCK_OPEN_EVENT, callback),
    onSockClose: (callback) => listen(SOCK_CLOSE_EVENT, callback),
    isOpened: () => rtp.isOpened(),
    reconnect: () => rtp.reconnect(),
  };
  return client;
}

/** Throws the response's errors, if there are any. */
export function dataOf<Data>({ data, errors }: ChatGqlResult<Data>): Data {
  if (errors) throw errors;
  return data;
}
