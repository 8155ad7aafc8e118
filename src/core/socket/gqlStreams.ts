import { callEach } from './callEach';
import type { Observable, Observer } from './observable';

export type StreamAnswer = { data?: unknown; errors?: unknown[]; done?: true };

/** A subscription on the server, with everyone who observes it here. */
type Stream = {
  request: { id: string; query: string; variables: unknown };
  observers: Set<Observer<{ data: unknown }>>;
};

type Line = {
  isOpened: () => boolean;
  emit: (event: string, payload: unknown) => void;
  onHandlerError: (error: unknown) => void;
};

/** The GraphQL subscriptions of one connection. They end with it: whoever still needs one has to subscribe again. */
export class GqlStreams {
  readonly #line: Line;
  readonly #streams = new Map<string, Stream>();
  #lastId = 0;

  constructor(line: Line) {
    this.#line = line;
  }

  /** All observers at one time share one subscription on the server. */
  observe(query: string, variables: unknown): Observable<{ data: unknown }> {
    let shared: Stream | undefined;
    return {
      subscribe: (onNext, onError, onComplete) => {
        const stream = shared && this.#isAlive(shared) ? shared : this.#start(query, variables);
        shared = stream;
        const observer = { onNext, onError, onComplete };
        stream.observers.add(observer);
        return {
          unsubscribe: () => {
            if (stream.observers.delete(observer) && stream.observers.size === 0) this.#stop(stream);
          },
          get closed() {
            return !stream.observers.has(observer);
          },
        };
      },
    };
  }

  /** Those that were asked for before the connection opened. */
  sendWaiting(): void {
    for (const { request } of this.#streams.values()) this.#line.emit('gql:subscribe', request);
  }

  receive(id: string, { data, errors, done }: StreamAnswer): void {
    const stream = this.#streams.get(id);
    if (!stream) return;
    const tell = (call: (observer: Observer<{ data: unknown }>) => void) =>
      callEach(stream.observers, call, this.#line.onHandlerError);
    if (errors) tell(({ onError }) => onError?.(errors));
    else if (!done) tell(({ onNext }) => onNext({ data }));
    else {
      const observers = new Set(stream.observers);
      this.#forget(stream);
      callEach(observers, ({ onComplete }) => onComplete?.(), this.#line.onHandlerError);
    }
  }

  forgetAll(): void {
    for (const stream of this.#streams.values()) this.#forget(stream);
  }

  #isAlive = ({ request }: Stream) => this.#streams.has(request.id);

  #start(query: string, variables: unknown): Stream {
    this.#lastId += 1;
    const request = { id: `${this.#lastId}`, query, variables };
    const stream: Stream = { request, observers: new Set() };
    this.#streams.set(request.id, stream);
    if (this.#line.isOpened()) this.#line.emit('gql:subscribe', request);
    return stream;
  }

  #stop(stream: Stream): void {
    this.#forget(stream);
    if (this.#line.isOpened()) this.#line.emit('gql:unsubscribe', stream.request.id);
  }

  #forget({ request, observers }: Stream): void {
    this.#streams.delete(request.id);
    observers.clear();
  }
}
