import { NBSP } from '@core/russian';
import { SCREENS, useVeltoNavigation } from '@libs/navigation';
import { Button, ButtonsGroup, UnknownError } from '@libs/uikit-rn';

type Props = { orderId?: string; onRetry: () => void };

/** Shown instead of a profile that failed to load. */
export function ErrorHandling({ orderId, onRetry }: Props) {
  const { navigate } = useVeltoNavigation();
  const askSupport = () =>
    navigate(SCREENS.ROOT.SUPPORT_CHAT_SCREEN, {
      intercomOrderId: orderId ?? null,
      fromSection: 'page_prep',
    });
  return (
    <UnknownError
      image="brokenVase"
      helpText={`Попробуйте ещё раз. Если не${NBSP}сработает, напишите в${NBSP}поддержку.`}
    >
      <ButtonsGroup flexDirection="column">
        <Button size="s" color="g200" onPress={askSupport}>
          Написать в поддержку
        </Button>
        <Button size="s" color="g500" onPress={onRetry}>
          Попробовать ещё раз
        </Button>
      </ButtonsGroup>
    </UnknownError>
  );
}
