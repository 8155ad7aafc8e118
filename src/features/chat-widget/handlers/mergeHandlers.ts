import { deepMerge } from '@core/deepMerge';
import { showAlert } from '@libs/uikit-rn';
import type { MessageImage, WidgetMessage } from '../api/records';
import { composeMessageActionHandler, type MessageActionStep } from './composeMessageActionHandler';
import { defaultMessageActionHandler } from './messageLinks';

type Question = { title?: string; message?: string };

/** What a chat lets others do for it. */
export type ChatHandlers = {
  /** True if the customer agrees. */
  callConfirmDialog: (question: Question) => Promise<boolean>;
  /** Does what a message's button or link is for: by the next two, if they can, and what lies between them. */
  messageActionHandler: (...pressed: Parameters<MessageActionStep>) => Promise<void>;
  messageActionPreHandler?: MessageActionStep;
  messageActionPostHandler?: MessageActionStep;
  /** Without a message the picture is one that is still to be sent. */
  messageImageViewHandler?: (
    image: Pick<MessageImage, 'url'>,
    message?: WidgetMessage,
    event?: unknown,
  ) => void;
  permissionErrorHandler: (missing: 'camera' | 'gallery') => void;
};

const callConfirmDialog = ({ title = '', message }: Question) =>
  new Promise<boolean>((answer) =>
    showAlert({
      title,
      message,
      negativeButtonText: 'Нет',
      positiveButtonText: 'Да',
      onPressNegativeButton: () => answer(false),
      onPressPositiveButton: () => answer(true),
    }),
  );

const permissionErrorHandler: ChatHandlers['permissionErrorHandler'] = (missing) =>
  showAlert({
    title: 'Permission error',
    message: `missing permission: ${missing}`,
    positiveButtonText: 'OK',
  });

/** All handlers of a chat. Those of one that are merged already stay as they are. */
export const mergeHandlers = (handlers: Partial<ChatHandlers> = {}): ChatHandlers =>
  deepMerge(
    {
      callConfirmDialog,
      permissionErrorHandler,
      messageActionHandler: composeMessageActionHandler(
        handlers.messageActionPreHandler,
        defaultMessageActionHandler,
        handlers.messageActionPostHandler,
      ),
    },
    handlers,
  );
