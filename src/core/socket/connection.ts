import type { Change } from '../contextStore';
import type { Observer, Subscription, SubscriptionFactory } from './observable';
import { type Rtp, type RtpEvents, SOCK_CLOSE_EVENT, SOCK_OPEN_EVENT } from './Rtp';
import { sharedSubscriptions } from './sharedSubscriptions';
import { joinQueue, type SubscriberQueues } from './subscriberQueue';

const connectionTimeout = 30_000;

export type RtpConnectionContext = {
  rtpClient: Rtp;
  /** The connection was started, or skipped because nobody is signed in. */
  isInited: boolean;
  isOpened: boolean;
  gqlSubscriptions: { readonly current: ReadonlyMap<string, Promise<unknown>> };
  initConnection: () => Promise<void>;
  closeConnection: () => void;
  /**
   * Of all subscribers with the same key, only one receives messages. When it unsubscribes, the next one takes
   * over.
   */
  subscribe: <Data, Variables>(
    factory: SubscriptionFactory<Data, Variables>,
    variables: Variables,
    subscriberKey: string,
    observer: Observer<{ data: Data }>,
  ) => Promise<Subscription>;
  /** The same for a server event. */
  rtpSubscribe: <Event extends keyof RtpEvents>(
    event: Event,
    handler: (payload: RtpEvents[Event]) => void,
    subscriberKey: string,
  ) => { unsubscribe(): void };
};

type Client = {
  rtp: Rtp;
  initRtp: () => Promise<void>;
  /** Returns the latest callback. Called when a connection starts. */
  getOnTimeout: () => (() => void) | undefined;
};

/** The state of the connection and the operations on it. `set` changes the state. */
export function makeConnection(
  { rtp, initRtp, getOnTimeout }: Client,
  set: Change<RtpConnectionContext>,
): RtpConnectionContext {
  const { gqlSubscriptions, subscribe, forgetAll } = sharedSubscriptions();
  const rawSubscribers: SubscriberQueues<{ unsubscribe(): void }> = new Map();
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isWanted = false;

  const update = (change: Partial<RtpConnectionContext>) => set((state) => ({ ...state, ...change }));
  const onOpen = () => {
    clearTimeout(timer);
    update({ isOpened: true });
  };
  const onClose = () => {
    forgetAll();
    update({ isOpened: false });
  };

  return {
    rtpClient: rtp,
    isInited: false,
    isOpened: false,
    gqlSubscriptions,
    subscribe,

    // Called whenever the account changes, even if the socket is already open.
    async initConnection() {
      isWanted = true;
      clearTimeout(timer);
      const onTimeout = getOnTimeout();
      if (onTimeout) timer = setTimeout(onTimeout, connectionTimeout);
      await initRtp();
      update({ isInited: true });
      if (!isWanted) return rtp.close(); // closed while the session was being read
      rtp.on(SOCK_OPEN_EVENT, onOpen);
      rtp.on(SOCK_CLOSE_EVENT, onClose);
      if (rtp.isOpened()) onOpen();
    },

    closeConnection() {
      isWanted = false;
      rtp.off(SOCK_OPEN_EVENT, onOpen);
      rtp.off(SOCK_CLOSE_EVENT, onClose);
      rtp.close();
      forgetAll();
      clearTimeout(timer);
    },

    rtpSubscribe(event, handler, subscriberKey) {
      // A new function each time, so that two subscribers can pass the same handler.
      const subscribeRaw = () => {
        const receive: typeof handler = (payload) => handler(payload);
        rtp.on(event, receive);
        return { unsubscribe: () => rtp.off(event, receive) };
      };
      const place = joinQueue(rawSubscribers, `${event}_${subscriberKey}`, subscribeRaw);
      return { unsubscribe: () => place.leave() };
    },
  };
}
