// Our own types for chats and messages, and the only place that converts the server's responses into them. Anything
// that lacks required data is omitted.
import { webScheme } from '@core/endpoints';
import type {
  ChatInfoFragmentFragment,
  ChatUserFragmentFragment,
  ChatUserIdentityFragmentFragment,
  IFileFragmentFragment,
  MessageActionFragmentFragment,
  MessageFragmentFragment,
  OFileFragmentFragment,
} from './ChatWidgetMessages.generated';
import type { ChatActionFragmentFragment, ChatFragmentFragment } from './ChatWidgetMessengerChats.generated';

type Maybe<Value> = Value | null | undefined;

export type ChatUserIdentity = { _id: string; extUserId: string; extUserType: string };

/** A participant in a chat. Some of the data from the server may be missing. */
export type ChatUser = ChatUserIdentity &
  Partial<
    Pick<ChatUserFragmentFragment, 'isBanned' | 'status' | 'userMsngrEnrich' | 'admin' | 'client' | 'profile'>
  >;

/** A button of the chat. */
export type MsngrChatAction = Omit<ChatActionFragmentFragment, '_id' | 'actionParams'> & {
  _id: string;
  actionParams?: { name: string; value: string }[];
};

export type WidgetChat = Omit<ChatFragmentFragment, '_id' | 'type' | 'currentUser' | 'msngrEnrich'> & {
  _id: string;
  type: string;
  /** The customer. */
  currentUser: ChatUser;
  msngrEnrich?: { actions: MsngrChatAction[] };
};

export type ChatInfo = { _id: string; messagesCount: number | null; unreadMessageCount: number | null };

/** What a message's button or link does. */
export type MessageAction = MessageActionFragmentFragment & { _id: string; type: string };

export type MessageImage = {
  $key: string;
  _id: string;
  /** Empty if the picture is still on the phone. */
  host: string;
  original: string;
  url: string;
  /** A small version that loads quickly. */
  probeUrl: string;
  previewUrl: string;
  width: number | null;
  height: number | null;
};

type MessageFields = Omit<
  MessageFragmentFragment,
  | '__typename'
  | '_id'
  | 'text'
  | 'isDeleted'
  | 'author'
  | 'whoRead'
  | 'actions'
  | 'buttons'
  | 'formattedText'
  | 'caption'
  | 'iFiles'
  | 'oFiles'
> & {
  /** Identifies the message in lists. It stays the same when the server's copy replaces our own. */
  $key: string;
  /** Missing if nothing is in progress and nothing has failed. */
  $state?: 'send' | 'edit' | 'delete' | 'error';
  /** Which side of the chat the message is on. Set when the message is displayed, like `$whoRead`. */
  $type?: 'outbound' | 'inbound' | 'system';
  /** The people listed in the message as having read it. */
  $whoRead?: ChatUserIdentity[];
  /** For a message being sent: the newest message in the chat when it was first sent. */
  $sentAfter?: string;
  /** Later messages that look the same but are known to be different ones. */
  $others?: string[];
  /** For the server's copy of a message written here: our original message. */
  $ours?: WidgetMessage;
  /** A whole number as a string, except for messages that only exist on this phone. */
  _id: string;
  text: string;
  isDeleted: boolean;
  author: ChatUser;
  whoRead: ChatUserIdentity[];
  actions: MessageAction[];
  buttons: MessageAction[];
};

export type PlainMessage = MessageFields & {
  __typename: 'TextMessage' | 'SplitMessage';
  formattedText?: undefined;
  caption?: undefined;
  images?: undefined;
};
export type FormattedMessage = MessageFields & {
  __typename: 'FormatMessage' | 'FormatSplitMessage';
  /** HTML. */
  formattedText: string;
  caption?: undefined;
  images?: undefined;
};
export type ImageMessage = MessageFields & {
  __typename: 'ImageMessage';
  formattedText?: undefined;
  caption: string;
  images: MessageImage[];
};
export type WidgetMessage = PlainMessage | FormattedMessage | ImageMessage;

/** The attribute of a link that contains the ID of the message action it represents. */
export const MESSAGE_ACTION_ATTRNAME = 'data-action-id';
export const IMAGE_PROBE_SUFFIX = '-ppage30.jpg';
export const IMAGE_PREVIEW_SUFFIX = '-ppage300.jpg';

/** Keeps the entries that can be parsed, in the server's order. */
const parseEach = <From, To>(list: Maybe<From[]>, parse: (item: From) => To | undefined): To[] =>
  (list ?? []).flatMap((item) => parse(item) ?? []);

export function parseChatUserIdentity(
  user: Maybe<ChatUserIdentityFragmentFragment>,
): ChatUserIdentity | undefined {
  const { _id, extUserId, extUserType } = user ?? {};
  return _id && extUserId && extUserType ? { _id, extUserId, extUserType } : undefined;
}

export function parseChatUser(user: Maybe<ChatUserFragmentFragment>): ChatUser | undefined {
  const identity = parseChatUserIdentity(user);
  return identity && { ...user, ...identity };
}

export const parseWhoRead = (users: Maybe<Maybe<ChatUserIdentityFragmentFragment>[]>): ChatUserIdentity[] =>
  parseEach(users, parseChatUserIdentity);

function parseChatAction(action: Maybe<ChatActionFragmentFragment>): MsngrChatAction | undefined {
  if (!action?._id) return undefined;
  const actionParams = action.actionParams?.flatMap((param) =>
    param?.name && param.value ? { name: param.name, value: param.value } : [],
  );
  return { ...action, _id: action._id, actionParams };
}

export function parseChat(chat: Maybe<ChatFragmentFragment>): WidgetChat | undefined {
  const currentUser = parseChatUser(chat?.currentUser);
  if (!chat?._id || !chat.type || !currentUser) return undefined;
  const { _id, type, msngrEnrich } = chat;
  return {
    ...chat,
    _id,
    type,
    currentUser,
    msngrEnrich: msngrEnrich
      ? { ...msngrEnrich, actions: parseEach(msngrEnrich.actions, parseChatAction) }
      : undefined,
  };
}

export const parseMessengerChats = (chats: Maybe<Maybe<ChatFragmentFragment>[]>): WidgetChat[] | undefined =>
  chats ? parseEach(chats, parseChat) : undefined;

export function parseChatInfo(
  chat: Maybe<Pick<ChatInfoFragmentFragment, '_id'> & Partial<ChatInfoFragmentFragment>>,
): ChatInfo | undefined {
  if (!chat?._id) return undefined;
  const { _id, messagesCount = null, unreadMessageCount = null } = chat;
  return { _id, messagesCount, unreadMessageCount };
}

export const parseMessageAction = (action: Maybe<MessageActionFragmentFragment>): MessageAction | undefined =>
  action?._id && action.type ? (action as MessageAction) : undefined;

export const parseMessageActions = (
  actions: Maybe<Maybe<MessageActionFragmentFragment>[]>,
): MessageAction[] => parseEach(actions, parseMessageAction);

export const getMessageImageKey = (messageKey: string, imageId: string) => `${messageKey}-${imageId}-image`;

type ChatFile = IFileFragmentFragment & Partial<Pick<OFileFragmentFragment, 'width' | 'height'>>;

export const parseIOFiles = (files: Maybe<Maybe<ChatFile>[]>, messageKey = ''): MessageImage[] =>
  parseEach(files, (file) => {
    const { _id, host, original, width = null, height = null } = file ?? {};
    if (!_id || !host || !original) return undefined;
    const url = `${webScheme}//${host}${original}`;
    return {
      $key: getMessageImageKey(messageKey, _id),
      _id,
      host,
      original,
      url,
      probeUrl: url + IMAGE_PROBE_SUFFIX,
      previewUrl: url + IMAGE_PREVIEW_SUFFIX,
      width,
      height,
    };
  });

/** `key` is that of our own copy, which this message replaces. */
export function parseMessage(
  message: Maybe<MessageFragmentFragment>,
  key?: string,
): WidgetMessage | undefined {
  const author = parseChatUser(message?.author);
  if (!message?._id || !author) return undefined;
  const $key = key ?? message._id;
  const fields = {
    $key,
    _id: message._id,
    text: message.text ?? '',
    isDeleted: message.isDeleted ?? false,
    author,
    whoRead: parseWhoRead(message.whoRead),
    actions: parseMessageActions(message.actions),
    buttons: parseMessageActions(message.buttons),
  };
  switch (message.__typename) {
    case 'TextMessage':
    case 'SplitMessage':
      return { ...message, ...fields };
    case 'FormatMessage':
    case 'FormatSplitMessage':
      return { ...message, ...fields, formattedText: message.formattedText ?? '' };
    case 'ImageMessage': {
      const { caption, iFiles, oFiles, ...others } = message;
      const images = parseIOFiles([...(iFiles ?? []), ...(oFiles ?? [])], $key);
      return { ...others, ...fields, caption: caption ?? '', images };
    }
    default:
      // The server may introduce new types of messages.
      return undefined;
  }
}

export const parseMessages = (messages: Maybe<Maybe<MessageFragmentFragment>[]>): WidgetMessage[] =>
  parseEach(messages, (message) => parseMessage(message));
