// An in-memory server for tests, which runs on the test's clock. The test decides what goes wrong.
import { EventEmitter } from 'node:events';
import type { ServerEvents } from '@contract/serverEvents';
import type { Observable } from '@core/socket/observable';
import { wait } from '@core/waiting';
import type { ChatClient } from '../api/chatClient';
import type {
  ChatWidgetMessengerChatMessagesQueryVariables,
  MessageFragmentFragment,
} from '../api/ChatWidgetMessages.generated';

export const aUser = (id: string, extUserType = 'CLIENT') => ({
  _id: id,
  extUserId: id,
  extUserType,
  isBanned: false,
  status: null,
  userMsngrEnrich: null,
  client: null,
});

type Written = { author: string; text: string; photos?: number };

/** A text message, or photos with that text as their caption. */
export function aServerMessage(_id: string, { author, photos, text }: Written): MessageFragmentFragment {
  const fields = {
    _id,
    dateCreated: new Date(Number(_id)).toISOString(),
    dateEdited: null,
    replyToId: null,
    text: photos ? null : text,
    rawText: photos ? null : text,
    isCensored: false,
    isUseless: false,
    isHiddenDeleted: false,
    isDeleted: false,
    isUnread: false,
    deletable: true,
    editable: true,
    tag: null,
    intercomTemplateAnsweredWith: null,
    intercomOrderId: null,
    author: aUser(author),
    whoRead: [],
    actions: [],
    buttons: [],
  };
  if (!photos) return { ...fields, __typename: 'TextMessage' };
  const oFiles = Array.from({ length: photos }, (_, index) => ({
    _id: `${_id}${index}`,
    host: 'photos',
    original: `/${_id}${index}`,
    width: 40,
    height: 30,
  }));
  return { ...fields, __typename: 'ImageMessage', caption: text, iFiles: [], oFiles };
}

type Request = 'page' | 'text' | 'photos';
/** The outcome of a request. `ms` is the delay before the sender learns about it. */
export type Fate = { isDone: boolean; isAnswered: boolean; ms: number };
const WELL: Fate = { isDone: true, isAnswered: true, ms: 100 };

type Options = {
  fateOf?: (request: Request) => Fate;
  /** How long a message takes to arrive through the socket. */
  pushDelay?: () => number;
  /** How long the server takes to start a subscription. */
  listenDelay?: number;
};

type Listener = { chatId: string; hear: (message: MessageFragmentFragment) => void };
type PageVariables = ChatWidgetMessengerChatMessagesQueryVariables & { chatId: string };
type Sent = { chatId: string; text?: string };

export function startPretendServer({
  fateOf = () => WELL,
  listenDelay = 0,
  pushDelay = () => 50,
}: Options = {}) {
  const chats = new Map<string, MessageFragmentFragment[]>();
  const listeners = new Set<Listener>();
  const received: { document: string; variables: object }[] = [];
  let lastId = 0;

  const messagesOf = (chatId: string) => {
    if (!chats.has(chatId)) chats.set(chatId, []);
    return chats.get(chatId)!;
  };

  function push(chatId: string, message: MessageFragmentFragment): MessageFragmentFragment {
    for (const listener of listeners)
      if (listener.chatId === chatId)
        setTimeout(() => listeners.has(listener) && listener.hear(message), pushDelay());
    return message;
  }

  function write(chatId: string, written: Written): MessageFragmentFragment {
    lastId = Math.max(Date.now(), lastId + 1);
    const message = aServerMessage(`${lastId}`, written);
    messagesOf(chatId).push(message);
    return push(chatId, message);
  }

  function edit(chatId: string, index: number, text: string): void {
    const messages = messagesOf(chatId);
    messages[index] = push(chatId, { ...messages[index]!, text, rawText: text });
  }

  function pageOf({ chatId, pageParam }: PageVariables) {
    const all = messagesOf(chatId);
    const { first, fromUnread, last } = pageParam;
    const unread = fromUnread && all.find(({ isUnread }) => isUnread);
    const messageId = unread ? `${Number(unread._id) - 1}` : pageParam.messageId;
    const after = messageId ? all.filter(({ _id }) => Number(_id) > Number(messageId)) : [];
    const before = messageId ? all.filter(({ _id }) => Number(_id) < Number(messageId)) : all;
    const messages = messageId && first ? after.slice(0, first) : before.slice(-(last ?? first ?? 0));
    const [start, end] = [messages.at(0), messages.at(-1)];
    return {
      messengerChatMessages: {
        hasPrev: Boolean(start && start !== all.at(0)),
        hasNext: Boolean(end && end !== all.at(-1)),
        chat: { _id: chatId, messagesCount: all.length, unreadMessageCount: 0 },
        messages,
      },
    };
  }

  /** One customer's app. */
  function connect(author: string) {
    let isOpen = true;
    let hasEnded = false;
    const own = new Set<Listener>();
    const events = new EventEmitter();
    const callbacks = { open: new Set<() => void>(), close: new Set<() => void>() };
    const callEach = (event: keyof typeof callbacks) => callbacks[event].forEach((callback) => callback());
    const listen = (event: keyof typeof callbacks) => (callback: () => void) => {
      callbacks[event].add(callback);
      return () => void callbacks[event].delete(callback);
    };

    async function request<Data>(
      kind: Request,
      [document, variables]: [string, object],
      work: () => Data,
    ): Promise<{ data: Data }> {
      const never = new Promise<never>(() => {});
      if (hasEnded) return never;
      received.push({ document: /(?:query|mutation) (\w+)/.exec(document)![1]!, variables });
      const { isAnswered, isDone, ms } = fateOf(kind);
      const wayThere = Math.min(ms, 100) / 2;
      await wait(wayThere);
      const answer = isDone ? { data: work() } : undefined;
      await wait(ms - wayThere);
      if (hasEnded) return never;
      if (!answer || !isAnswered) throw new TypeError('Network request failed');
      return answer;
    }
    const send = ({ chatId, text = '' }: Sent, photos: number) => ({
      sendMessage: { published: true, message: write(chatId, { author, photos, text }) },
    });

    const chatClient = {
      fetchGql: (document: string, variables: Sent | PageVariables) =>
        'pageParam' in variables
          ? request('page', [document, variables], () => pageOf(variables))
          : request('text', [document, variables], () => send(variables, 0)),
      uploadGql: (document: string, variables: Sent, files: object) =>
        request('photos', [document, variables], () => send(variables, Object.keys(files).length)),
      gqlSubscribe: async (_document: string, { chatId }: PageVariables) => ({
        subscribe(...[onNext, , , , onBegin]: Parameters<Observable<object>['subscribe']>) {
          const hear = (message: MessageFragmentFragment) =>
            onNext({ data: { messengerMessages: [{ chat: { _id: chatId }, messages: [message] }] } });
          const listener = { chatId, hear };
          const begin = () => {
            own.add(listener);
            listeners.add(listener);
            onBegin?.();
          };
          const beginning = setTimeout(begin, listenDelay);
          const unsubscribe = () => {
            clearTimeout(beginning);
            listeners.delete(listener);
          };
          return { closed: false, unsubscribe };
        },
      }),
      on: (event: string, handler: () => void) => void events.on(event, handler),
      off: (event: string, handler: () => void) => void events.off(event, handler),
      onSockOpen: listen('open'),
      onSockClose: listen('close'),
      isOpened: () => isOpen,
      reconnect: () => {},
    } as unknown as ChatClient;

    /** Closes the socket. Anything still on its way is lost. */
    function cut() {
      isOpen = false;
      for (const listener of own) listeners.delete(listener);
      callEach('close');
    }
    return {
      chatClient,
      /** Sends a server event. */
      tell: <Name extends keyof ServerEvents>(event: Name, payload: ServerEvents[Name]) =>
        events.emit(event, payload),
      cut,
      reopen() {
        isOpen = true;
        callEach('open');
      },
      /** Simulates closing the app: nothing is sent or received after this. */
      end() {
        hasEnded = true;
        cut();
      },
    };
  }

  return { connect, edit, messagesOf, received, write };
}
