import { growingPause } from '../waiting';
import { callEach } from './callEach';
import type { Observable, Observer } from './observable';

export type StreamAnswer = { data?: unknown; errors?: unknown[]; done?: true };

/** A subscription on the server, and everyone in the app who observes it. */
type Stream = {
  request: { id: string; query: string; variables: unknown };
  observers: Set<Observer<{ data: unknown }>>;
  /** How many times the server has refused it since its last message. */
  refusals: number;
  nextTry?: ReturnType<typeof setTimeout>;
};

/** In milliseconds. */
const LONGEST_PAUSE = 5 * 60_000;

type Line = {
  isOpened: () => boolean;
  /** `onReceipt` is called when the server has carried out the request. */
  emit: (event: string, payload: unknown, onReceipt?: () => void) => void;
  onHandlerError: (error: unknown) => void;
};

/**
 * The GraphQL subscriptions of one connection. They end when it closes, and must then be subscribed to again. If
 * the server refuses one, it is retried automatically after increasing delays.
 */
export class GqlStreams {
  private readonly streams = new Map<string, Stream>();
  private lastId = 0;

  constructor(private readonly line: Line) {}

  /** All current observers share one subscription on the server. */
  observe(query: string, variables: unknown): Observable<{ data: unknown }> {
    let shared: Stream | undefined;
    return {
      subscribe: (onNext, onError, onComplete, onResume, onBegin) => {
        const stream = shared && this.isAlive(shared) ? shared : this.start(query, variables);
        shared = stream;
        const observer = { onNext, onError, onComplete, onResume, onBegin };
        stream.observers.add(observer);
        return {
          unsubscribe: () => {
            if (stream.observers.delete(observer) && stream.observers.size === 0) this.stop(stream);
          },
          get closed() {
            return !stream.observers.has(observer);
          },
        };
      },
    };
  }

  /** Sends the subscriptions requested before the connection opened. */
  sendWaiting(): void {
    for (const stream of this.streams.values()) this.ask(stream);
  }

  receive(id: string, { data, errors, done }: StreamAnswer): void {
    const stream = this.streams.get(id);
    if (!stream) return;
    if (errors) {
      // One message may fail and the next may still arrive. If there is no data at all, the server has refused the
      // subscription itself.
      if (data === undefined) this.beginLater(stream);
      this.tell(stream, ({ onError }) => onError?.(errors));
    } else if (!done) {
      stream.refusals = 0;
      this.tell(stream, ({ onNext }) => onNext({ data }));
    } else {
      const observers = new Set(stream.observers);
      this.forget(stream);
      callEach(observers, ({ onComplete }) => onComplete?.(), this.line.onHandlerError);
    }
  }

  forgetAll(): void {
    for (const stream of this.streams.values()) this.forget(stream);
  }

  private isAlive = ({ request }: Stream) => this.streams.has(request.id);

  private tell(stream: Stream, call: (observer: Observer<{ data: unknown }>) => void): void {
    callEach(stream.observers, call, this.line.onHandlerError);
  }

  private nextId(): string {
    this.lastId += 1;
    return `${this.lastId}`;
  }

  private ask(stream: Stream): void {
    this.line.emit('gql:subscribe', stream.request, () => this.tell(stream, ({ onBegin }) => onBegin?.()));
  }

  private start(query: string, variables: unknown): Stream {
    const request = { id: this.nextId(), query, variables };
    const stream: Stream = { request, observers: new Set(), refusals: 0 };
    this.streams.set(request.id, stream);
    if (this.line.isOpened()) this.ask(stream);
    return stream;
  }

  private beginLater(stream: Stream): void {
    // Uses a new number, so that further messages for the old one are ignored.
    this.streams.delete(stream.request.id);
    stream.request = { ...stream.request, id: this.nextId() };
    this.streams.set(stream.request.id, stream);
    stream.nextTry = setTimeout(
      () => {
        this.ask(stream);
        this.tell(stream, ({ onResume }) => onResume?.());
      },
      growingPause(stream.refusals, LONGEST_PAUSE),
    );
    stream.refusals += 1;
  }

  private stop(stream: Stream): void {
    this.forget(stream);
    if (this.line.isOpened()) this.line.emit('gql:unsubscribe', stream.request.id);
  }

  private forget({ request, observers, nextTry }: Stream): void {
    clearTimeout(nextTry);
    this.streams.delete(request.id);
    observers.clear();
  }
}
