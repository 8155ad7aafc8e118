import { SCREENS, useChatSupportRouter, useVeltoNavigation } from '@libs/navigation';
import { Button, ButtonsGroup, UnknownError } from '@libs/uikit-rn';

/** Explains why there is nothing to review, and offers a way to continue. */
export function ReviewImpossible({ title, orderId }: { title: string; orderId?: string }) {
  const { navigate } = useVeltoNavigation();
  const { goToChatSupportScreen } = useChatSupportRouter();
  return (
    <UnknownError image="sadMan" hideHelpText title={title}>
      <ButtonsGroup flexDirection="column">
        <Button
          size="s"
          color="g200"
          onPress={() =>
            goToChatSupportScreen({ intercomOrderId: orderId ?? null, fromSection: 'review_add' })
          }
        >
          Написать в поддержку
        </Button>
        <Button size="s" color="g500" onPress={() => navigate(SCREENS.ROOT.MAIN_SCREEN)}>
          На главную
        </Button>
      </ButtonsGroup>
    </UnknownError>
  );
}
