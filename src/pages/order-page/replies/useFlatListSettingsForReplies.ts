import { useStore } from 'jotai';
import { usePersistCallback } from '@core/hooks';
import { logger } from '@core/logger';
import { SCREENS, useVeltoNavigation } from '@libs/navigation';
import type { RepliesBlockSettings } from '../block/blockSettings';
import { useOrderScreenContext } from '../stage/orderScreenContext';
import { getMapAtom } from '../store/atoms';
import { useContextAtomValue, useOrderDataContext } from '../store/context';
import {
  useTrackChatListShown,
  useTrackChatShown,
  useTrackPrepIsTyping,
  useTrackZayavkaMinimizedClicked,
} from '../trackers';
import { selectOrderRepliesStatus } from './repliesStatus';
import { useFlatListSettingsMinHeightForReplies } from './useFlatListSettingsMinHeightForReplies';

const fromSection = 'chatlist';

/** The settings of the replies' block. */
export function useFlatListSettingsForReplies(): RepliesBlockSettings {
  const stage = useOrderScreenContext(({ stage: { state } }) => state.replies.stage);
  const setStage = useOrderScreenContext(({ stage: { setStateSimple } }) => setStateSimple);
  const setIsAppearanceAnimationFinished = useOrderScreenContext(
    ({ render }) => render.setIsRepliesAnimationFinished,
  );
  const counterValue = useContextAtomValue(({ repliesTotal }) => repliesTotal.countWithMessageFromSpec);
  const statusInfo = useStatusInfo(counterValue > 0);
  const minHeight = useFlatListSettingsMinHeightForReplies();
  const getChatId = useGetChatId();
  const onCardPress = useOpenReply();
  const trackTyping = useTrackPrepIsTyping();
  const trackChatShown = useTrackChatShown();
  const trackMinimizedClicked = useTrackZayavkaMinimizedClicked();
  const onShown = useTrackChatListShown();

  const onTyping = usePersistCallback((profileId: string) => {
    if (!getChatId(profileId)) trackTyping(profileId);
  });
  const onReplyShown = usePersistCallback((profileId: string) => {
    if (getChatId(profileId)) trackChatShown(profileId);
  });
  const onMinimizedClick = usePersistCallback((machineryStatus: string) => {
    setStage('current', { replies: 'visible' });
    trackMinimizedClicked(machineryStatus);
  });

  return {
    visible: stage !== 'hide',
    minimized: stage === 'minimized',
    withAnimation: stage === 'showWithAnimation',
    counterValue,
    statusInfo,
    minHeight,
    onCardPress,
    onTyping,
    onReplyShown,
    onShown,
    onMinimizedClick,
    setIsAppearanceAnimationFinished,
  };
}

function useStatusInfo(hasRepliesWithMessageFromSpec: boolean) {
  const status = useContextAtomValue(({ order }) => order.status);
  const { simpleStatus } = useContextAtomValue(({ order }) => order.simpleStatus);
  const isChosenScenario = useContextAtomValue(({ order }) => order.isChosenScenario);
  return selectOrderRepliesStatus({
    orderStatus: Number(status?.status),
    orderIsPublished: simpleStatus === 'orderAtWork',
    isChosenScenario,
    hasRepliesWithMessageFromSpec,
  });
}

/** A specialist who is writing their first reply has no chat yet. */
function useGetChatId() {
  const store = useStore();
  const { replies } = useOrderDataContext();
  return (profileId: string) => getMapAtom(store, replies.chat, profileId)?.chatId;
}

/** Opens the chat, or a warning if the specialist is blocked. */
function useOpenReply() {
  const store = useStore();
  const { profiles } = useOrderDataContext();
  const orderId = useContextAtomValue(({ order }) => order.orderId);
  const logFetchers = useOrderScreenContext((context) => context.logFetchers);
  const { navigate } = useVeltoNavigation();
  const getChatId = useGetChatId();

  return usePersistCallback((id: string) => {
    const chatId = getChatId(id);
    if (!chatId) return;
    if (getMapAtom(store, profiles.banned, id).isBanned) {
      const { shortName: name, reviewsCount, avatar } = getMapAtom(store, profiles.main, id);
      navigate(SCREENS.ORDER.BAN_PROFILE, {
        orderId,
        profile: { id, avatar, name, reviewsCount },
        onlineStatusText: getMapAtom(store, profiles.online, id)?.text ?? '',
        fromSection,
      });
    } else navigate(SCREENS.ORDER.CHAT, { chatId, orderId, fromSection });
    logger.info({ msgData: { chatId } }, 'Reply card clicked', logFetchers);
  });
}
