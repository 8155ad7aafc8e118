import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { buildLocalEventContextHelpers } from '@core/event-bus';
import { usePersistCallback } from '@core/hooks';
import { useClient, useFindClient } from '@entities/client';
import { type CancelPollScreenParams, useChangeOrderBoStatus } from '@entities/order';
import { useCancelChosenSpecAction, useUpdateChosenSpecialistAction } from '@entities/order-chats';
import {
  Button,
  changeRgbaAlpha,
  ContentSheet,
  createStyleSheet,
  Loader,
  NavigationBarPlaceholder,
  showToast,
  ToastText,
  useStyleSheet,
  useWindowInsets,
} from '@libs/uikit-rn';
import { useVoverOOrderCancelByWizardMutation } from './api/VoverOOrderCancelByWizard.generated';
import { CancelBlock, type CancelPollSpecialist, HasSpecialistCancelBlock } from './CancelBlocks';
import { ContinueSearchOnVeltoPopup, WaitTheEndPopup } from './CancelPopups';
import { holdCancel, showCancelResult } from './heldCancel';
import type { OrderCancelAction } from './reasons';
import { useAnalytics } from './useAnalytics';
import { type CancelPollReply, WhoDidYouAgreeWithBlock } from './WhoDidYouAgreeWithBlock';

const { useEventPublish } = buildLocalEventContextHelpers();

type PollView = 'waitPopup' | 'continueSearchOnVeltoPopup' | 'whoDidYouAgreeWithBlock';

type OrderCancelPollProps = CancelPollScreenParams & {
  specialist: CancelPollSpecialist | null;
  /** Specialists who have written, most recent first. */
  replies: readonly CancelPollReply[];
  appointedSpecialistChatId: string | null;
  onClose: () => void;
  onGoToOrder: () => void;
  onGoToEditOrder: () => void;
  onGoToMainScreen: () => void;
};

const failed = { design: 'danger' } as const;
const notWorked = () => showToast('Что-то не сработало, попробуйте ещё раз', failed);

/** Asks why the customer is cancelling, and offers alternatives. */
export function OrderCancelPoll(props: OrderCancelPollProps) {
  const { orderId, fromSection, specialist, replies, onClose } = props;
  const styles = useStyleSheet(sheet);
  const { bottom } = useWindowInsets();
  const [view, setView] = useState<PollView>();
  const onCancelOrder = useCancelRequest(props);
  const { isWaiting, ...ways } = useOtherWays(props);
  const popup = { onClose, onCancelOrder };
  const content = { paddingBottom: bottom + styles.content.paddingBottom };

  return (
    <>
      {view === 'waitPopup' && <WaitTheEndPopup {...popup} specialistName={specialist?.name} />}
      {view === 'continueSearchOnVeltoPopup' && (
        <ContinueSearchOnVeltoPopup
          {...popup}
          onSelectAnother={ways.onNeedNewSpec}
          onGoToOrder={props.onGoToOrder}
        />
      )}
      {view === 'whoDidYouAgreeWithBlock' && (
        <ContentSheet isScrollable onClosed={onClose} contentStyle={[styles.content, content]}>
          <WhoDidYouAgreeWithBlock
            {...{ replies, specialist, onCancelOrder }}
            onSpecialistChosen={ways.onSpecialistChosen}
          />
        </ContentSheet>
      )}
      {!view && (
        <ContentSheet isScrollable onClosed={onClose} contentStyle={[styles.content, content]}>
          {specialist ? (
            <HasSpecialistCancelBlock
              {...{ orderId, fromSection, specialist, onCancelOrder }}
              onNeedNewSpec={ways.onNeedNewSpec}
              onOpenWaitPopup={() => setView('waitPopup')}
              onOpenContinueSearchOnVeltoPopup={() => setView('continueSearchOnVeltoPopup')}
              onOpenWhoDidYouAgreeWithScreen={() => setView('whoDidYouAgreeWithBlock')}
            />
          ) : (
            <CancelBlock
              {...{ orderId, fromSection, onCancelOrder }}
              onStopSearch={ways.onStopSearch}
              onGoToEditOrder={props.onGoToEditOrder}
            />
          )}
        </ContentSheet>
      )}
      {isWaiting && (
        <View style={styles.waiting}>
          <Loader color="g200" />
        </View>
      )}
      <NavigationBarPlaceholder />
    </>
  );
}

/**
 * An ordinary cancellation is held back for a moment. All other reasons are sent immediately. The result may arrive
 * after the poll has closed.
 */
function useCancelRequest({ orderId, fromSection, specialist, onGoToMainScreen }: OrderCancelPollProps) {
  const publish = useEventPublish();
  const { onOrderHasSuccessfullyCancelled } = useAnalytics({
    orderId,
    fromSection,
    specialistId: specialist?.id,
  });
  const isSubmitted = useRef(false);
  const allowAgain = () => (isSubmitted.current = false);
  const fail = () => {
    allowAgain();
    showCancelResult('Что-то пошло не так', failed);
  };
  const { data: customer } = useClient();
  const findClient = useFindClient();
  const { mutateAsync } = useVoverOOrderCancelByWizardMutation({
    retry: (failures) => failures < 3 && findClient()?.id === customer?.id, // never in the next customer's name
    onSuccess({ voverOOrderCancelByWizard: isCancelled }) {
      if (!isCancelled) return fail();
      onOrderHasSuccessfullyCancelled();
      onGoToMainScreen();
      showCancelResult('Будем рады помочь в другой раз');
      // The main screen was loaded before the held cancellation was sent.
      return void publish('main:refetch', undefined);
    },
    onError: fail,
  });
  return usePersistCallback((action: OrderCancelAction) => {
    if (isSubmitted.current) return;
    isSubmitted.current = true;
    const send = () => mutateAsync({ orderId, action }).catch(() => {}); // `onError` reports it
    if (action !== 'ORDER_CANCEL') return void send();
    onGoToMainScreen();
    holdCancel({ send, onTakenBack: allowAgain });
  });
}

/**
 * Alternatives to cancelling. The callbacks of a call are dropped when the poll closes, so that nothing else is
 * closed.
 */
function useOtherWays({ orderId, replies, appointedSpecialistChatId, onClose }: OrderCancelPollProps) {
  const [isWaiting, setWaiting] = useState(false);
  const done = () => {
    setWaiting(false);
    onClose();
  };
  const { mutate: changeBoStatus } = useChangeOrderBoStatus();
  const chosen = { relType: 'ORDER', relValue: orderId, chatId: appointedSpecialistChatId ?? '' } as const;
  const { cancelChosenSpec } = useCancelChosenSpecAction(chosen);
  const { updateChosenSpec, chooseSpecialist } = useUpdateChosenSpecialistAction(chosen);

  function onStopSearch() {
    setWaiting(true);
    changeBoStatus(
      { orderId, isPublished: false },
      {
        onSuccess() {
          showToast('Заказ скрыт от специалистов');
          done();
        },
        onError() {
          setWaiting(false);
          showToast('Ошибка приостановки поиска');
        },
      },
    );
  }

  function onNeedNewSpec() {
    if (!appointedSpecialistChatId) return;
    if (!cancelChosenSpec) return notWorked();
    setWaiting(true);
    cancelChosenSpec({
      onSuccess() {
        if (replies.length > 1)
          showToast('Если среди предложений нет подходящих и нужны ещё, опубликуйте заказ снова');
        done();
      },
      onError: () => setWaiting(false),
    }).catch(() => {}); // the specialist is still chosen, which the order shows
  }

  function onSpecialistChosen(chatId: string) {
    setWaiting(true);
    updateChosenSpec(chatId, {
      onSuccess: done,
      onCancelSpecError() {
        setWaiting(false);
        notWorked();
      },
      onChooseSpecError() {
        setWaiting(false);
        showToast(<ErrorAppointSpecToast retry={() => chooseSpecialist(chatId)} />);
      },
    }).catch(() => {}); // `onCancelSpecError` reports it
  }
  return { isWaiting, onStopSearch, onNeedNewSpec, onSpecialistChosen };
}

function ErrorAppointSpecToast({ retry }: { retry: () => void }) {
  const styles = useStyleSheet(sheet);
  return (
    <View style={styles.toast}>
      <ToastText design="default">Не удалось выбрать специалиста. Попробуйте ещё раз</ToastText>
      <Button size="m" color="g200" onPress={retry}>
        Повторить
      </Button>
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { colors, spaces } }) => ({
  content: { paddingHorizontal: spaces[7], paddingBottom: spaces[4] },
  waiting: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: changeRgbaAlpha(colors.g500, 0.4),
  },
  toast: { justifyContent: 'space-between', gap: spaces[4] },
}));
