import { type ComponentProps, useCallback, useMemo, useState } from 'react';
import { usePersistCallback } from '@core/hooks';
import { attempt } from '@core/logger';
import { ChatActions } from '@entities/order-chats';
import {
  Chat,
  type ChatHandlers,
  type ChatOptionsOverride,
  hasImageContent,
  mergeChatOptions,
} from '@features/chat-widget';
import { useVeltoNavigation } from '@libs/navigation';
import { PermissionError, type PermissionErrorState, PermissionPopup, useWindowInsets } from '@libs/uikit-rn';
import { permissions } from '@platform/permissions';
import type { ChatAnalyticsPayloadRef } from './chatAnalytics';
import { loggerListener } from './chatLog';
import { toastListener } from './chatToasts';
import { createAnalyticsListener } from './sentAnalytics';
import { trackAdminAction, useTrackPrepAction } from './useActionTrackers';

const appOptions: ChatOptionsOverride = {
  behaviour: {
    whoReadProcessor: ({ whoRead }, { extUserType: own }) =>
      whoRead.filter(({ extUserType }) => extUserType !== own && extUserType !== 'SESSION'),
  },
  labels: {
    chatDisabled: 'Чат закрыт, написать этому специалисту нельзя.',
    chatEmptyMessage: 'Вместе с ним специалист получит\nдетали заказа',
  },
  layout: { allowFontScaling: false, avatarPosition: { inbound: 'none' } },
};

type GalleryPhoto = { id: string; url: string };

type ChatWidgetProps = Pick<ComponentProps<typeof ChatActions>, 'relType' | 'relValue' | 'chatId'> & {
  analyticsPayload: ChatAnalyticsPayloadRef;
  /** Override the app's options. Always pass the same object for the same options. */
  overrideChatOptions?: ChatOptionsOverride;
  onGalleryOpen?: (images: GalleryPhoto[], initialIndex: number) => void;
  /** Opens the review form in the app instead of a browser. */
  onReviewPress?: (url: string) => void;
  /** For the actions below the messages. */
  disableSkeleton?: boolean;
};

/** A chat as used in the app: with its styles, actions, toasts, analytics and logging. */
export function ChatWidget({
  relType,
  relValue,
  chatId,
  analyticsPayload,
  overrideChatOptions,
  onGalleryOpen,
  onReviewPress,
  disableSkeleton,
}: ChatWidgetProps) {
  const { top, bottom } = useWindowInsets();
  const [missing, setMissing] = useState<PermissionErrorState>(PermissionError.none);
  const trackPrepAction = useTrackPrepAction(analyticsPayload);
  const { isFocused } = useVeltoNavigation();
  const options = useMemo(
    () => (overrideChatOptions ? mergeChatOptions(appOptions, overrideChatOptions) : appOptions),
    [overrideChatOptions],
  );
  const listeners = useMemo(
    () => [toastListener, createAnalyticsListener(analyticsPayload, relType), loggerListener],
    [analyticsPayload, relType],
  );
  const openReview = usePersistCallback((url: string) => onReviewPress?.(url));
  const openGallery = usePersistCallback((images: GalleryPhoto[], initialIndex: number) =>
    onGalleryOpen?.(images, initialIndex),
  );
  const handlers = useMemo<Partial<ChatHandlers>>(
    () => ({
      messageActionPreHandler(action) {
        // The server was asked first, and the customer may have moved on, so don't open anything on top of another
        // screen.
        if (!isFocused()) return true;
        if (action._id !== 'msngr_cl_review' || action.type !== 'url' || !action.url) return undefined;
        trackPrepAction('cl_review');
        openReview(action.url);
        return true;
      },
      messageImageViewHandler({ url }, message) {
        if (!message || !hasImageContent(message)) return openGallery([{ id: url, url }], 0);
        const images = message.images.map((image) => ({ id: image._id, url: image.url }));
        return openGallery(
          images,
          images.findIndex((image) => image.url === url),
        );
      },
      permissionErrorHandler: (kind) => setMissing(PermissionError[kind]),
    }),
    [isFocused, openGallery, openReview, trackPrepAction],
  );

  const dismiss = useCallback(() => setMissing(PermissionError.none), []);
  function openSettings() {
    void attempt(
      () => permissions.openSettings(),
      { tags: ['@device', '#chat'], event: { action: 'openSettings' } },
      'Chat: Failed to open App Permissions Settings',
    );
    dismiss();
  }
  return (
    <>
      <Chat
        relType={relType}
        relValue={relValue}
        chatId={chatId}
        options={options}
        handlers={handlers}
        listeners={listeners}
        keyboardBehavior="padding"
        keyboardVerticalOffset={8}
        safeInsetTop={top}
        safeInsetBottom={bottom}
        bottomSlot={
          <ChatActions
            relType={relType}
            relValue={relValue}
            chatId={chatId}
            disableSkeleton={disableSkeleton}
            onPrepChatActionPressed={trackPrepAction}
            onAdminChatActionPressed={trackAdminAction}
            onReviewPress={onReviewPress}
          />
        }
      />
      <PermissionPopup errorState={missing} onAllow={openSettings} onDismiss={dismiss} />
    </>
  );
}
