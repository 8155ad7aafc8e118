import type { ComponentType, ReactNode } from 'react';
import type { ColorValue, ImageProps, StyleProp, ViewStyle } from 'react-native';
import type {
  ChatUser,
  ChatUserIdentity,
  FormattedMessage,
  MessageAction,
  WidgetMessage,
} from '../api/records';
import type { FileLimits } from '../photos/validateFiles';

/** An `extUserType`, or "currentUser" for the customer. */
type AuthorKind = string;

/** Which messages of a run show who wrote them. */
type AvatarPosition = 'none' | 'every' | 'top' | 'bottom';

/** What stands in the messages' place gets these. */
export type StateViewProps = {
  allowFontScaling: boolean;
  keyboardVisible: boolean;
  style?: StyleProp<ViewStyle>;
};
export type EmptyStateProps = StateViewProps & { title?: string; message?: string };
export type ErrorStateProps = EmptyStateProps & { resetLabel?: string; resetError?: () => void };

/** How a chat looks and behaves. */
export type ChatOptions = {
  behaviour: {
    /** Where the chat opens: at the first unread message, at the newest one, or at `highlightMessageId`. */
    initialScroll: 'unread' | 'end' | 'messageId';
    highlightMessageId?: string;
    /** Whose new messages don't pull the list down to them. */
    disableStickyScrollFrom: readonly AuthorKind[] | 'all' | 'none';
    imageValidation: FileLimits;
    sender: { maxLength: number; maxLines: number };
    avatar: {
      source: (user: ChatUser) => string | null | undefined;
      fallback?: (user: ChatUser) => string | null | undefined;
    };
    /** On whose side messages stand. Those of anybody else are inbound. */
    $typeMapping: { outbound: readonly AuthorKind[]; system: readonly AuthorKind[] };
    unreadsPredicate: (message: WidgetMessage) => boolean;
    /** May change a message's HTML before it is shown. */
    messageHtmlProcessor: (message: FormattedMessage) => string;
    /** The readers that a message names. */
    whoReadProcessor: (message: WidgetMessage, currentUser: ChatUser) => ChatUserIdentity[];
    /** Actions for which it is true do nothing. */
    ignoreMessageActionPredicate?: (action: MessageAction) => boolean;
  };
  labels: {
    chatDisabled: string;
    chatEmptyTitle: string;
    chatEmptyMessage?: string;
    chatErrorTitle: string;
    chatErrorMessage: string;
    chatErrorRetryLabel: string;
    messageDeletedStamp: string;
    senderPlaceholder: string;
  };
  layout: {
    allowFontScaling: boolean;
    /** The chat's own messages have no author to show. */
    avatarPosition: { inbound: AvatarPosition; outbound: AvatarPosition };
    displayReadStatusPredicate: (message: WidgetMessage) => boolean;
    displayTimePredicate: (message: WidgetMessage) => boolean;
    sender: { insetActions: boolean; insetSubmitButton: boolean };
  };
  contextMenu: {
    /** What a long press on a message offers. */
    actions: (message: WidgetMessage) => { id: string; text: string; isDestructive: boolean }[];
  };
  /** What a chat may draw in its own way. */
  swap: {
    chat: {
      EmptyState: ComponentType<EmptyStateProps>;
      ErrorState: ComponentType<ErrorStateProps>;
      LoadingState: ComponentType<StateViewProps>;
    };
    message: {
      /** Stands above the first message of a run. */
      authorName?: (author: ChatUser) => ReactNode;
    };
    ActionsButtonIcon: ComponentType<{ color: ColorValue }>;
    SubmitButtonIcon: ComponentType<{ color: ColorValue }>;
    /** Draws the photos of messages. The `id` is the photo's. */
    ImageRenderer: ComponentType<Omit<ImageProps, 'id'> & { id: string }>;
  };
};

type Whole =
  | ((...args: never[]) => unknown)
  | (abstract new (...args: never[]) => unknown)
  | readonly unknown[];
type Some<Part> = Part extends Whole ? Part : Partial<Part>;

/** As much of the options as is different in one chat. */
export type ChatOptionsOverride = {
  [Group in keyof ChatOptions]?: {
    [Name in keyof ChatOptions[Group]]?: Some<ChatOptions[Group][Name]>;
  };
};
