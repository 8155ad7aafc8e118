import { showAlert } from '@libs/uikit-rn';
import { type ChatHandlers, mergeCoreHandlers, pureMergeWith } from '../core';
import { defaultMessageActionHandler } from './messageLinks';

const callConfirmDialog: ChatHandlers['callConfirmDialog'] = ({ title = '', message }) =>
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
export const mergeHandlers = (handlers?: Partial<ChatHandlers>): ChatHandlers =>
  pureMergeWith(
    {
      ...mergeCoreHandlers({ callConfirmDialog, defaultMessageActionHandler }, handlers),
      permissionErrorHandler,
    },
    [handlers],
  );
