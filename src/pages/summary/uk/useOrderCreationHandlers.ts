import type { WizardDomainsEnum } from '@contract/inputs.generated';
import { usePersistCallback } from '@core/hooks';
import { SCREENS, useChatSupportRouter, useVeltoNavigation } from '@libs/navigation';
import type { SummaryBlock } from '../data/summary';
import { isPublishError, type PublishFailureInfo } from '../publishing';
import { SPECIFIED_FAILURE, type TrackSummaryEvent, UNSPECIFIED_FAILURE } from '../summaryAnalytics';
import { useTellMainScreen } from '../useTellMainScreen';
import { useExpectedOrder, useUploadPhotos } from '../useUploadPhotos';

type Failure = Pick<PublishFailureInfo, 'type' | 'error_message'>;

const describe = ({ type, error_message }: Failure) => ({
  error_type: type,
  fail_type: isPublishError(type) ? SPECIFIED_FAILURE : UNSPECIFIED_FAILURE,
  error_message,
});

type Options = {
  blocks: readonly SummaryBlock[];
  trackAnalyticsEventAction: TrackSummaryEvent;
  sessionId: string;
  domain: WizardDomainsEnum;
};

/** What happens after an order was published, or failed to be. */
export function useOrderCreationHandlers({ blocks, trackAnalyticsEventAction, sessionId, domain }: Options) {
  const { navigate } = useVeltoNavigation();
  const { goToChatSupportScreen } = useChatSupportRouter();
  const upload = useUploadPhotos(blocks);
  const tellMainScreen = useTellMainScreen();
  const { expectOrder, findExpectedOrder } = useExpectedOrder({ blocks, sessionId, domain });
  return {
    handleOrderCreationStarted: usePersistCallback(expectOrder),
    handleOrderCreated: usePersistCallback((orderId: string) => {
      upload({ orderId, sessionId, domain });
      tellMainScreen();
      trackAnalyticsEventAction({ name: 'order_created', order_id: orderId });
    }),
    handleOrderCreationFailed: usePersistCallback((failure: Failure) => {
      if (!isPublishError(failure.type)) findExpectedOrder();
      trackAnalyticsEventAction({ name: 'order_creation_failed', ...describe(failure) });
    }),
    handleErrorPublishGoToMainScreenButtonClick: usePersistCallback((failure: Failure) => {
      trackAnalyticsEventAction({ name: 'back_to_main_clicked', ...describe(failure) });
      navigate(SCREENS.ROOT.MAIN_SCREEN);
    }),
    handleErrorPublishGoToSupportScreenButtonClick: usePersistCallback(() => {
      trackAnalyticsEventAction({
        name: 'order_support_chat_clicked',
        from_section: 'summary',
        support_type: 'Мы не можем опубликовать ваш заказ',
      });
      goToChatSupportScreen({ intercomOrderId: null, fromSection: 'summary' });
    }),
  };
}
