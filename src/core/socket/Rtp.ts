import type { ServerEvents } from '@contract/serverEvents';
import { whenIdle } from '@platform/idle';
import type { OperationText } from '../gql/operationText';
import type { CoreLogger } from '../network/coreLogger';
import type { HeaderRecord } from '../network/headerRecord';
import { callEach } from './callEach';
import { GqlStreams, type StreamAnswer } from './gqlStreams';
import type { Observable } from './observable';
import { openLine, type SocketLine } from './socketLine';

export const SOCK_OPEN_EVENT = 'SOCK_OPEN';
export const SOCK_CLOSE_EVENT = 'SOCK_CLOSE';

export type RtpEvents = ServerEvents & {
  /** `again` is true if the connection had been open before. */
  [SOCK_OPEN_EVENT]: { again: boolean };
  [SOCK_CLOSE_EVENT]: undefined;
};
type RtpEvent = keyof RtpEvents;

export type RtpOptions = {
  logger: Pick<CoreLogger, 'debug' | 'error'>;
  transports: ('websocket' | 'polling')[];
  headers: () => HeaderRecord;
};

type Handler = (payload: unknown) => void;

/** The only connection to the real-time server. It carries GraphQL subscriptions and named events. */
export class Rtp {
  private readonly handlers = new Map<string, Set<Handler>>();
  private readonly streams: GqlStreams;
  private url = '';
  private line?: SocketLine & { url: string; token: string };
  private wasOpened = false;
  /** The latest call to `connect`, unless the connection was closed after it. */
  private latestConnect?: object;

  constructor(private readonly options: RtpOptions) {
    this.streams = new GqlStreams({
      isOpened: () => this.isOpened(),
      emit: (event, ...message) => this.line?.socket.emit(event, ...message),
      onHandlerError: (error) => this.reportHandler('a subscription', error),
    });
  }

  setConnectionUrl(url: string): void {
    this.url = url;
  }

  /** Resolves when the connection starts to open. Does nothing if the address and the token haven't changed. */
  async connect(
    getAccessToken: () => Promise<string | null | undefined>,
    revalidateToken: () => Promise<unknown>,
  ): Promise<void> {
    const call = {};
    this.latestConnect = call;
    // Waits until the app is idle: the first screen needs no socket, and shouldn't wait for its library.
    await new Promise<void>((resume) => void whenIdle(resume));
    const token = await getAccessToken();
    const url = this.url;
    if (this.latestConnect !== call) return;
    if (this.line?.url === url && this.line.token === token) return;
    this.line?.close();
    this.line = undefined;
    if (!token) return;

    const readAuth = async () => {
      line.token = (await getAccessToken()) ?? '';
      return { token: line.token, headers: this.options.headers() };
    };
    const renewToken = async () => {
      await revalidateToken();
      return !!(await getAccessToken());
    };
    const { transports } = this.options;
    const line = { ...openLine(url, { transports, readAuth, renewToken }), url, token };
    this.line = line;
    line.socket
      .on('connect', () => this.onOpen())
      .on('disconnect', () => this.onClose())
      .onAny((event: string, payload: unknown) => this.receive(event, payload));
  }

  /** Closes the connection until the next `connect`, and drops all GraphQL subscriptions. Event handlers remain. */
  close(): void {
    this.latestConnect = undefined;
    this.line?.close();
    this.line = undefined;
    this.streams.forgetAll();
  }

  isOpened(): boolean {
    return this.line?.socket.connected ?? false;
  }

  /** Has no effect after `close`. */
  reconnect(): void {
    this.line?.socket.disconnect().connect();
  }

  on<Event extends RtpEvent>(event: Event, handler: (payload: RtpEvents[Event]) => void): void {
    const handlers = this.handlers.get(event) ?? new Set();
    this.handlers.set(event, handlers.add(handler as Handler));
  }

  off<Event extends RtpEvent>(event: Event, handler: (payload: RtpEvents[Event]) => void): void {
    this.handlers.get(event)?.delete(handler as Handler);
  }

  /** If the connection isn't open yet, the subscription waits for it. */
  gqlSubscribe<Data, Variables>(
    document: OperationText<Data, Variables>,
    variables?: Variables,
    _options?: object, // not used yet
  ): Promise<Observable<{ data: Data }>> {
    return Promise.resolve(this.streams.observe(document, variables) as Observable<{ data: Data }>);
  }

  private onOpen(): void {
    const again = this.wasOpened;
    this.wasOpened = true;
    this.streams.sendWaiting();
    this.tell(SOCK_OPEN_EVENT, { again });
  }

  private onClose(): void {
    this.streams.forgetAll();
    this.tell(SOCK_CLOSE_EVENT, undefined);
  }

  private receive(event: string, payload: unknown): void {
    const [, stream] = /^gql:(.+)$/.exec(event) ?? [];
    if (stream) this.streams.receive(stream, payload as StreamAnswer);
    else this.tell(event, payload);
  }

  private tell(event: string, payload: unknown): void {
    callEach(
      this.handlers.get(event) ?? new Set<Handler>(),
      (handler) => handler(payload),
      (error) => this.reportHandler(event, error),
    );
  }

  private reportHandler(event: string, error: unknown): void {
    this.options.logger.error({ error, event: { action: event } }, 'A socket handler failed');
  }
}
