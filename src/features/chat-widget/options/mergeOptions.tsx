import { Image, type ImageProps } from 'react-native';
import { deepMerge } from '@core/deepMerge';
import { NBSP } from '@core/russian';
import { Icon24PlusCircle, Icon24Send } from '@libs/uikit-rn';
import type { ChatOptions, ChatOptionsOverride } from '../core';
import { EmptyState, ErrorState, LoadingState } from '../states/stateViews';

const megabyte = 1024 ** 2;

/** Wrapped in a function, because merging would break a component that is an object. */
const DefaultImageRenderer = (props: ImageProps) => <Image {...props} />;

const DEFAULT_OPTIONS: ChatOptions = {
  behaviour: {
    initialScroll: 'unread',
    disableStickyScrollFrom: ['currentUser'],
    imageValidation: {
      acceptTypes: ['image/jpg', 'image/jpeg', 'image/pjpeg', 'image/png', 'image/x-png', 'image/gif'],
      maxFiles: 10,
      maxSize: 15 * megabyte,
      maxTotalSize: 100 * megabyte,
    },
    sender: { maxLength: 1000, maxLines: 5 },
    avatar: { source: ({ userMsngrEnrich }) => userMsngrEnrich?.avatars?.default },
    $typeMapping: { outbound: ['currentUser'], system: ['BOT'] },
    unreadsPredicate: ({ $type, isUnread }) => Boolean(isUnread) && $type !== 'outbound',
    messageHtmlProcessor: ({ formattedText }) => formattedText,
    whoReadProcessor: ({ whoRead }, { extUserType }) =>
      whoRead.filter((reader) => reader.extUserType !== extUserType),
  },
  labels: {
    chatDisabled: 'Чат закрыт',
    chatEmptyTitle: 'Напишите первое сообщение',
    chatErrorTitle: 'У нас что-то сломалось',
    chatErrorMessage: `Проверьте соединение с интернетом и${NBSP}попробуйте ещё раз`,
    chatErrorRetryLabel: 'Попробовать ещё раз',
    messageDeletedStamp: 'Сообщение удалено',
    senderPlaceholder: 'Написать сообщение...',
  },
  layout: {
    allowFontScaling: true,
    avatarPosition: { inbound: 'bottom', outbound: 'none', system: 'none' },
    displayReadStatusPredicate: ({ $type }) => $type === 'outbound',
    displayTimePredicate: ({ $type }) => $type !== 'system',
    sender: { insetActions: false, insetSubmitButton: true },
  },
  contextMenu: { actions: () => [{ id: 'COPY', text: 'Копировать текст', isDestructive: false }] },
  swap: {
    chat: { EmptyState, ErrorState, LoadingState },
    message: {},
    ActionsButtonIcon: Icon24PlusCircle,
    SubmitButtonIcon: Icon24Send,
    ImageRenderer: DefaultImageRenderer,
  },
};

const unstuck = (position = 'none') => position.replace('sticky-', '');

/** If one position is set, all are. */
function merge<Options extends ChatOptionsOverride>(options: Options, over: ChatOptionsOverride): Options {
  const merged: Options = deepMerge<Options, object>(options, over);
  const position = merged.layout?.avatarPosition;
  if (!position) return merged;
  const [inbound, outbound] = [unstuck(position.inbound), unstuck(position.outbound)];
  return deepMerge(merged, { layout: { avatarPosition: { inbound, outbound, system: 'none' } } });
}

/** Returns all of a chat's options. Options that are already merged remain unchanged. */
export const mergeOptions = (options: ChatOptionsOverride = {}): ChatOptions =>
  merge(DEFAULT_OPTIONS, options);

/** Combines several overrides. Later ones win. */
export const mergeChatOptions = (...overrides: ChatOptionsOverride[]): ChatOptionsOverride =>
  overrides.reduce<ChatOptionsOverride>(merge, {});
