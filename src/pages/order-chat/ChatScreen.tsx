import { type PropsWithChildren, useCallback, useEffect, useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import { selectOrderScreenInfo, useOrderByIdWithoutSubscriptions } from '@entities/order';
import {
  type OrderReply,
  selectReplyByChatId,
  useBannedProfileObserver,
  useMessengerChats,
} from '@entities/order-chats';
import { useNotifyIsTypingQuery } from '@features/chat-widget';
import {
  HeaderPicker,
  type ParamsOf,
  SCREENS,
  UnsafeHeader,
  useFocusEffect,
  useIsFocused,
  useNavigationCommonContext,
  useSafeAreaViewHeaderHeight,
  useVeltoNavigation,
  useVeltoRoute,
} from '@libs/navigation';
import { createStyleSheet, useStatusBarStyle, useStyleSheet, useWindowInsets } from '@libs/uikit-rn';
import { type ChatAnalyticsPayload, trackPagePrepChatShown } from '@widgets/chat';
import { ChatAwaited } from './ChatAwaited';
import { ChatConnected } from './ChatConnected';
import { DeleteChatBottomSheet } from './deletion/DeleteChatBottomSheet';
import { OrderReplyChatProfileHeader } from './header/OrderReplyChatProfileHeader';
import { useMessagesUnreadCounter } from './unreadCounter';

const { BAN_PROFILE, CHAT } = SCREENS.ORDER;
type Params = ParamsOf<typeof CHAT>;
type Specialist = OrderReply['profile'];

/** The specialist as known by the previous screen, until the chat has loaded. */
const toSpecialist = ({ avatar, model, ...profile }: NonNullable<Params['fallbackProfile']>): Specialist => ({
  ...profile,
  avatar: avatar ?? null,
  model: model ?? 'SPECIALIST',
  rank: null,
  isOnline: false,
  onlineStatusText: null,
});

/** The customer's chat with one specialist about one order. */
export function ChatScreen() {
  const { params } = useVeltoRoute<typeof CHAT>();
  const { orderId, chatId, fallbackProfile, isOpenDeleteBottomSheet = false } = params;
  useStatusBarStyle({ barStyle: 'dark-content' });

  const { data: order, isFetched: isOrderFetched } = useOrderByIdWithoutSubscriptions(
    { orderId },
    { select: selectOrderScreenInfo, notifyOnChangeProps: ['data', 'isFetched'] },
  );
  const {
    data: { replies, reply } = {},
    isFetched: areChatsFetched,
    refetch,
  } = useMessengerChats(
    { relType: 'ORDER', relValue: orderId },
    {
      select: (answer) => ({ replies: answer, reply: selectReplyByChatId(answer, chatId) }),
      notifyOnChangeProps: ['data', 'isFetched'],
      subscriptions: { withActual: true, withProfileStatus: true },
    },
  );
  const specialist = reply?.profile;
  const appointedPrepId = order?.appointedProfile?._id;
  const unreadCount = useMessagesUnreadCounter({
    orderId,
    chatId,
    replies,
    prepId: specialist?.id,
    appointedPrepId,
  });
  const isTyping = useNotifyIsTypingQuery(chatId).length > 0;

  const payload = useRef<ChatAnalyticsPayload>(undefined);
  useLayoutEffect(() => {
    const isReady = specialist && isOrderFetched && areChatsFetched;
    payload.current = isReady
      ? {
          type: 'prepChat',
          profileId: specialist.id,
          orderId,
          fromSection: params.fromSection,
          chatUnreadCount: unreadCount,
          prepHasNazn: appointedPrepId === specialist.id,
          orderHasNazn: Boolean(appointedPrepId),
          zId: order?.projectId ?? null,
          gityId: order?.gityId ?? null,
          prepHasPhoto: Boolean(specialist.avatar),
          prepReviewsCount: specialist.reviewsCount,
          prepOnlineStatus: specialist.onlineStatusText,
          veerAnalyticsInfo: params.veerAnalyticsInfo,
          listingAnalyticsInfo: params.listingAnalyticsInfo,
        }
      : undefined;
  });
  useFocusEffect(
    useCallback(() => {
      if (payload.current?.type === 'prepChat') trackPagePrepChatShown(payload.current);
    }, []),
  );
  useLeaveBanned(orderId, chatId, specialist);

  const shown = specialist ?? (fallbackProfile && toSpecialist(fallbackProfile));
  return (
    <>
      <Container>
        {shown && (
          <OrderReplyChatProfileHeader
            orderId={orderId}
            chatId={chatId}
            profile={shown}
            isTyping={isTyping}
            unreadCount={unreadCount}
            hasMessages={Boolean(reply?.lastMessageId)}
            wizardSessionId={order?.wizardSession || undefined}
            pservicesIds={order?.pservicesIds ?? noServices}
            analyticsPayload={payload}
          />
        )}
        {specialist ? (
          <ChatConnected analyticsPayload={payload} />
        ) : (
          <ChatAwaited isFetched={areChatsFetched} tryRecoverFromError={() => void refetch()} />
        )}
        <UnsafeHeader>
          <HeaderPicker />
        </UnsafeHeader>
      </Container>
      <DeleteChatBottomSheet
        orderId={orderId}
        chatId={chatId}
        analyticsPayload={payload}
        isOpen={isOpenDeleteBottomSheet && specialist !== undefined}
      />
    </>
  );
}

const noServices: string[] = [];

/** Customers can't write to a blocked specialist, so a warning replaces the chat. */
function useLeaveBanned(orderId: string, chatId: string, specialist: Specialist | undefined): void {
  const { goBack, navigate } = useVeltoNavigation();
  const { ignoreNavigatingRef } = useNavigationCommonContext();
  const isFocused = useIsFocused();
  const { showBannedProfile } = useBannedProfileObserver({
    orderId,
    onNavigateToBannedProfileCallback: ({ profile, onlineStatusText }) =>
      navigate(BAN_PROFILE, { profile, onlineStatusText, orderId, fromSection: 'deeplink' }),
  });
  useEffect(() => {
    if (!isFocused || !specialist?.isBanned) return;
    // The chat may only just have opened, or the specialist's profile above it may just have closed.
    ignoreNavigatingRef.current = true;
    goBack(() =>
      showBannedProfile({ chatId, profile: specialist, onlineStatusText: specialist.onlineStatusText }),
    );
  }, [isFocused, specialist, chatId, goBack, showBannedProfile, ignoreNavigatingRef]);
}

function Container({ children }: PropsWithChildren) {
  const styles = useStyleSheet(sheet);
  const { top, bottom } = useWindowInsets();
  const { height: grabberTop } = useSafeAreaViewHeaderHeight();
  // If the system needs no space, as in a browser, the grabber and the input still do.
  const paddingTop = top > 0 ? top + 16 : grabberTop + 2;
  const paddingBottom = Math.max(bottom, 8);
  return <View style={[styles.page, { paddingTop, paddingBottom }]}>{children}</View>;
}

const sheet = createStyleSheet(({ theme: { colors } }) => ({
  page: { flex: 1, overflow: 'hidden', backgroundColor: colors.g100 },
}));
