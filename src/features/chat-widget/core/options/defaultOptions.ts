import type { ChatOptions, ChatOptionsOverride } from './chatOptions';

const acceptTypes = ['image/jpg', 'image/jpeg', 'image/pjpeg', 'image/png', 'image/x-png', 'image/gif'];
/** The same for a file field of a web page. */
export const DEFAULT_UPLOAD_TYPES = acceptTypes.join(',');

const megabyte = 1024 ** 2;

export const defaultLabels = {
  chatDisabled: 'Вы не можете писать в этот чат',
  chatEmptyTitle: 'Напишите первое сообщение',
  chatErrorTitle: 'У нас что-то сломалось',
  messageDeletedStamp: 'Сообщение удалено',
  senderPlaceholder: 'Сообщение',
} satisfies Partial<ChatOptions['labels']>;

/** Stands for a view that every platform has to draw itself. */
const throwNotImplemented = (name: string) => (): never => {
  throw new Error(`Not implemented: ${name}`);
};

/** How a chat looks and behaves unless the platform or the chat's screen says otherwise. */
export const DEFAULT_OPTIONS: ChatOptionsOverride = {
  behaviour: {
    spectatorMode: false,
    initialScroll: 'unread',
    disableStickyScrollFrom: ['currentUser'],
    imageValidation: { acceptTypes, maxFiles: 10, maxSize: 15 * megabyte, maxTotalSize: 100 * megabyte },
    sender: { maxLength: 1000, maxLines: 4 },
    avatar: { source: ({ userMsngrEnrich }) => userMsngrEnrich?.avatars?.default },
    $typeMapping: { outbound: ['currentUser'], system: ['BOT'] },
    unreadsPredicate: ({ $type, isUnread }) => Boolean(isUnread) && $type !== 'outbound',
    messageHtmlProcessor: ({ formattedText }) => formattedText,
    whoReadProcessor: ({ whoRead }, { extUserType }) =>
      whoRead.filter((reader) => reader.extUserType !== extUserType),
  },
  labels: defaultLabels,
  layout: {
    align: { inbound: 'left', outbound: 'right', system: 'center' },
    avatarPosition: { inbound: 'sticky-bottom', outbound: 'none', system: 'none' },
    displayReadStatusPredicate: ({ $type }) => $type === 'outbound',
    displayTimePredicate: ({ $type }) => $type !== 'system',
  },
  contextMenu: { actions: () => [] },
  swap: {
    chat: {
      EmptyState: throwNotImplemented('EmptyState component'),
      ErrorState: throwNotImplemented('ErrorState component'),
      LoadingState: throwNotImplemented('LoadingState component'),
    },
  },
};
