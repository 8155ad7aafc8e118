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

type Side = 'inbound' | 'outbound' | 'system';

/** Which messages in a group show their author. On a phone, "sticky" makes no difference. */
type AvatarPosition = 'none' | 'every' | 'top' | 'bottom' | 'sticky-top' | 'sticky-bottom';

/** The props of views shown instead of the messages. */
export type StateViewProps = {
  allowFontScaling: boolean;
  keyboardVisible: boolean;
  style?: StyleProp<ViewStyle>;
};
export type EmptyStateProps = StateViewProps & { title?: string; message?: string };
export type ErrorStateProps = EmptyStateProps & { resetLabel?: string; resetError?: () => void };

/** The appearance and behaviour of a chat. */
export type ChatOptions = {
  behaviour: {
    /** For screens where somebody only watches a chat. */
    spectatorMode: boolean;
    /** Where the chat opens: at the first unread message, at the newest one, or at `highlightMessageId`. */
    initialScroll: 'unread' | 'end' | 'messageId';
    highlightMessageId?: string;
    /** Authors whose new messages don't scroll the list. */
    disableStickyScrollFrom: readonly AuthorKind[] | 'all' | 'none';
    imageValidation: FileLimits;
    sender: { maxLength: number; maxLines: number };
    avatar: {
      source: (user: ChatUser) => string | null | undefined;
      fallback?: (user: ChatUser) => string | null | undefined;
    };
    /** Which side each author's messages are on. Everyone else's are inbound. */
    $typeMapping: { outbound: readonly AuthorKind[]; system: readonly AuthorKind[] };
    unreadsPredicate: (message: WidgetMessage) => boolean;
    /** Can change a message's HTML before it is displayed. */
    messageHtmlProcessor: (message: FormattedMessage) => string;
    /** Returns the people listed in a message as having read it. */
    whoReadProcessor: (message: WidgetMessage, currentUser: ChatUser) => ChatUserIdentity[];
    /** Actions for which this returns true do nothing. */
    ignoreMessageActionPredicate?: (action: MessageAction) => boolean;
    /** The name of a time zone, such as "Europe/Moscow". It then applies to the whole app. */
    fixedTimezone?: string;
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
    /** For screens that can put each kind of message on another side. */
    align: Record<Side, 'left' | 'right' | 'center'>;
    /** System messages never show their author. */
    avatarPosition: Record<Side, AvatarPosition>;
    displayReadStatusPredicate: (message: WidgetMessage) => boolean;
    displayTimePredicate: (message: WidgetMessage) => boolean;
    sender: { insetActions: boolean; insetSubmitButton: boolean };
  };
  contextMenu: {
    /** The actions in a message's long-press menu. */
    actions: (message: WidgetMessage) => { id: string; text: string; isDestructive: boolean }[];
  };
  /** Components that a chat can replace with its own. */
  swap: {
    chat: {
      EmptyState: ComponentType<EmptyStateProps>;
      ErrorState: ComponentType<ErrorStateProps>;
      LoadingState: ComponentType<StateViewProps>;
    };
    message: {
      /** Shown above the first message of a group. */
      authorName?: (author: ChatUser) => ReactNode;
    };
    ActionsButtonIcon: ComponentType<{ color: ColorValue }>;
    SubmitButtonIcon: ComponentType<{ color: ColorValue }>;
    /** Draws photos in messages. `id` is the photo's ID. */
    ImageRenderer: ComponentType<Omit<ImageProps, 'id'> & { id: string }>;
  };
};

type Whole =
  | ((...args: never[]) => unknown)
  | (abstract new (...args: never[]) => unknown)
  | readonly unknown[];
type Some<Part> = Part extends Whole ? Part : Partial<Part>;

/** Only the options that differ in one chat. */
export type ChatOptionsOverride = {
  [Group in keyof ChatOptions]?: {
    [Name in keyof ChatOptions[Group]]?: Some<ChatOptions[Group][Name]>;
  };
};
