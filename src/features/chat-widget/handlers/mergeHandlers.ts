import { deepMerge } from '@core/deepMerge';
import { showAlert } from '@libs/uikit-rn';
import type { MessageImage, WidgetMessage } from '../core';
import {
  composeMessageActionHandler,
  type MessageActionStep,
} from '../core/handlers/composeMessageActionHandler';
import { defaultMessageActionHandler } from './messageLinks';

type Question = { title?: string; message?: string };

/** What a chat delegates to the screen that opens it. */
export type ChatHandlers = {
  /** Resolves to true if the customer agrees. */
  callConfirmDialog: (question: Question) => Promise<boolean>;
  /**
   * Runs the action of a message's button or link. By default it tries the two handlers below, and the built-in
   * ones in between.
   */
  messageActionHandler: (...pressed: Parameters<MessageActionStep>) => Promise<void>;
  messageActionPreHandler?: MessageActionStep;
  messageActionPostHandler?: MessageActionStep;
  /** Without a message, the picture hasn't been sent yet. */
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

/** Returns all of a chat's handlers. Handlers that are already merged remain unchanged. */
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
