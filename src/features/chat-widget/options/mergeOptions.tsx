import { Image, type ImageProps } from 'react-native';
import { Icon24PlusCircle, Icon24Send } from '@libs/uikit-rn';
import {
  type ChatOptions,
  type ChatOptionsOverride,
  mergeCoreOptions,
  mergeCorePublicOptions,
  NBSP,
  pureMergeWith,
} from '../core';
import { EmptyState, ErrorState, LoadingState } from '../states/stateViews';

/** What is different on a phone. */
const PLATFORM_OPTION_OVERRIDES: ChatOptionsOverride = {
  behaviour: { sender: { maxLines: 5 } },
  labels: {
    chatDisabled: 'Чат закрыт',
    chatErrorMessage: `Проверьте соединение с интернетом и${NBSP}попробуйте ещё раз`,
    senderPlaceholder: 'Написать сообщение...',
  },
  contextMenu: { actions: () => [{ id: 'COPY', text: 'Копировать текст', isDestructive: false }] },
  swap: { chat: { EmptyState, ErrorState, LoadingState } },
};

/** Wrapped in a function, because merging would break a component that is an object. */
const DefaultImageRenderer = (props: ImageProps) => <Image {...props} />;

/** What only exists on a phone. */
const DEFAULT_PLATFORM_OPTIONS: ChatOptionsOverride = {
  labels: { chatErrorRetryLabel: 'Попробовать ещё раз' },
  layout: {
    allowFontScaling: true,
    avatarPosition: { inbound: 'bottom', outbound: 'none', system: 'none' },
    sender: { insetActions: false, insetSubmitButton: true },
  },
  swap: {
    message: {},
    ActionsButtonIcon: Icon24PlusCircle,
    SubmitButtonIcon: Icon24Send,
    ImageRenderer: DefaultImageRenderer,
  },
};

type AvatarPositions = Partial<ChatOptions['layout']['avatarPosition']>;
const unstuck = (position = 'none') => position.replace('sticky-', '');

/** If one position is set, all are. */
function mergePlatformOptions(held: unknown, given: unknown, name: string) {
  if (name !== 'avatarPosition' || !given) return undefined;
  const [before, now] = [held, given] as [AvatarPositions | undefined, AvatarPositions];
  return {
    inbound: unstuck(now.inbound ?? before?.inbound),
    outbound: unstuck(now.outbound ?? before?.outbound),
    system: 'none',
  };
}

/** Returns all of a chat's options. Options that are already merged remain unchanged. */
export const mergeOptions = (options?: ChatOptionsOverride): ChatOptions =>
  pureMergeWith(
    mergeCoreOptions(options, PLATFORM_OPTION_OVERRIDES),
    [DEFAULT_PLATFORM_OPTIONS, options],
    mergePlatformOptions,
  );

/** Combines several overrides. Later ones win. */
export const mergePublicOptions = (...options: ChatOptionsOverride[]): ChatOptionsOverride =>
  pureMergeWith(mergeCorePublicOptions(...options), options, mergePlatformOptions);
