import { useQueryClient } from '@tanstack/react-query';
import { type ComponentProps, useCallback, useEffect, useLayoutEffect, useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useWhenOnline } from '@core/hooks';
import { logger } from '@core/logger';
import { isUselessError } from '@core/network';
import { ProfileHead } from '@entities/profile';
import {
  useCreateIntercomContainer,
  useIntercomConversationQuery,
  useSupportChatData,
} from '@entities/support';
import {
  type ChatOptionsOverride,
  DefaultAuthorName,
  StateLayout,
  useNotifyIsTypingQuery,
  useSendMutationAdditionalVariables,
} from '@features/chat-widget';
import {
  buildSharedGalleryPreviewImage,
  SCREENS,
  useFocusEffect,
  useVeltoNavigation,
  useVeltoRoute,
} from '@libs/navigation';
import {
  AnnouncedTypography,
  Button,
  createStyleSheet,
  DeprecatedTypography,
  Loader,
  useStyleSheet,
  useTheme,
  useWindowInsets,
} from '@libs/uikit-rn';
import { markSensitive } from '@platform/monitoring';
import { type ChatAnalyticsPayload, ChatWidget, trackPageAdminChatShown } from '@widgets/chat';
import { EmptyChatDrawing, SupportAvatar } from './drawings';

const { SUPPORT_CHAT_SCREEN } = SCREENS.ROOT;

/** Once the customer has written, support opens with the chat instead of the questions. */
function useFreshConversation(): void {
  const cache = useQueryClient();
  useFocusEffect(
    useCallback(
      () => () => void cache.invalidateQueries({ queryKey: useIntercomConversationQuery.getKey() }),
      [cache],
    ),
  );
}

/** The customer's chat with support. It is created when this screen first opens. */
export function SupportChatScreen() {
  const styles = useStyleSheet(sheet);
  const { bottom } = useWindowInsets();
  useFreshConversation();
  const { data: chat, isFetched } = useSupportChatData();
  const { mutate, isIdle, isError } = useCreateIntercomContainer({
    onError(error) {
      if (!isUselessError(error))
        logger.error({ error, tags: ['#chat', 'SupportChat'] }, 'Failed to create intercom chat');
    },
  });
  // Waits until the device has been checked, because it may know the chat.
  const isMissing = isFetched && !chat;
  useEffect(() => {
    if (isMissing) mutate({});
  }, [isMissing, mutate]);
  useWhenOnline(() => {
    if (isMissing && isError) mutate({});
  });

  return (
    <View style={[styles.screen, { paddingBottom: Math.max(bottom, 8) }]}>
      <ChatHeader chatId={chat?.chatId ?? ''} />
      {chat && <SupportChat {...chat} />}
      {isMissing && (
        <View style={styles.state}>
          {isError && (
            <>
              <AnnouncedTypography size="s" color="error500" style={styles.failure}>
                Произошла ошибка при открытии чата
              </AnnouncedTypography>
              <Button size="s" color="error500" onPress={() => mutate({})}>
                Попробовать еще раз
              </Button>
            </>
          )}
          {!isError && !isIdle && <Loader color="g400" />}
        </View>
      )}
    </View>
  );
}

function ChatHeader({ chatId }: { chatId: string }) {
  const styles = useStyleSheet(sheet);
  const { veltoBrand } = useTheme().colors;
  return (
    <ProfileHead
      name="Поддержка Велто"
      description={
        <DeprecatedTypography size="s" color="g400">
          Готовы помочь 24/7
        </DeprecatedTypography>
      }
      avatarComponent={<SupportAvatar background={veltoBrand} />}
      isTyping={useNotifyIsTypingQuery(chatId).length > 0}
      style={styles.header}
    />
  );
}

type SupportChatProps = NonNullable<ReturnType<typeof useSupportChatData>['data']>;

function SupportChat(chat: SupportChatProps) {
  const { key: routeKey, params } = useVeltoRoute<typeof SUPPORT_CHAT_SCREEN>();
  const { fromSection, intercomOrderId, orderData } = params;
  const orderId = intercomOrderId || undefined;
  const { navigate } = useVeltoNavigation();
  useSendMutationAdditionalVariables(
    chat,
    useMemo(() => ({ intercomOrderId: orderId }), [orderId]),
  );

  const payload = useRef<ChatAnalyticsPayload>(undefined);
  useLayoutEffect(() => {
    payload.current = { type: 'adminChat', orderId, fromSection, ...orderData };
  });
  useFocusEffect(
    useCallback(() => {
      if (payload.current?.type === 'adminChat') trackPageAdminChatShown(payload.current);
    }, []),
  );

  // A new component would reload the photos.
  const options = useMemo<ChatOptionsOverride>(
    () => ({
      ...supportOptions,
      swap: { ...supportOptions.swap, ImageRenderer: buildSharedGalleryPreviewImage({ routeKey }) },
    }),
    [routeKey],
  );
  return (
    <View ref={markSensitive} style={filling}>
      <ChatWidget
        {...chat}
        disableSkeleton
        analyticsPayload={payload}
        overrideChatOptions={options}
        onGalleryOpen={(images, initialIndex) =>
          navigate(SCREENS.ROOT.GALLERY_FULLSCREEN, { images, initialIndex })
        }
        onReviewPress={(url) => navigate(SCREENS.ORDER.REVIEW, { url, fromSection: 'prep_chat' })}
      />
    </View>
  );
}

type ChatEmptyContentProps = Pick<ComponentProps<typeof StateLayout>, 'keyboardVisible' | 'style'>;

function ChatEmptyContent({ keyboardVisible, style }: ChatEmptyContentProps) {
  return (
    <StateLayout
      Icon={EmptyChatDrawing}
      keyboardVisible={keyboardVisible}
      title={'Пишите нам,\nмы помогаем круглосуточно'}
      message="Ночью операторы отвечают дольше"
      style={style}
    />
  );
}

const supportOptions = {
  behaviour: { $typeMapping: { outbound: ['CLIENT', 'SESSION', 'currentUser'], system: [] } },
  labels: { chatDisabled: 'Чат закрыт' },
  layout: { avatarPosition: { inbound: 'bottom', outbound: 'none' } },
  swap: {
    message: {
      authorName: ({ userMsngrEnrich }) => (
        <DefaultAuthorName allowFontScaling={false} name={userMsngrEnrich?.name ?? ''} />
      ),
    },
    chat: { EmptyState: ChatEmptyContent },
  },
} satisfies ChatOptionsOverride;

const filling = StyleSheet.create({ chat: { flex: 1 } }).chat;
const sheet = createStyleSheet(({ theme: { colors, spaces } }) => ({
  screen: { flex: 1, backgroundColor: colors.g100 },
  header: { paddingVertical: spaces[3], borderBottomWidth: 1, borderBottomColor: colors.g200 },
  state: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  failure: { marginBottom: spaces[4] },
}));
