import type { MessageAction, MessageImage, WidgetMessage } from '../api/records';

type Handled = boolean | void | undefined;

/** Returns true if it has handled the action. Otherwise the next one may try. */
export type MessageActionStep = (
  action: MessageAction,
  messageId: string,
  event?: unknown,
) => Handled | Promise<Handled>;

/** What a chat delegates to the platform, or to the screen that opens it. */
export type ChatHandlers = {
  /** Resolves to true if the customer agrees. */
  callConfirmDialog: (question: { title?: string; message?: string }) => Promise<boolean>;
  /** Runs the action of a message's button or link. By default it tries the next three handlers. */
  messageActionHandler: (...pressed: Parameters<MessageActionStep>) => Promise<void>;
  messageActionPreHandler?: MessageActionStep;
  /** What the platform itself can do with an action. */
  defaultMessageActionHandler: MessageActionStep;
  messageActionPostHandler?: MessageActionStep;
  /** Without a message, the picture hasn't been sent yet. */
  messageImageViewHandler?: (
    image: Pick<MessageImage, 'url'>,
    message?: WidgetMessage,
    event?: unknown,
  ) => void;
  permissionErrorHandler: (missing: 'camera' | 'gallery') => void;
};
