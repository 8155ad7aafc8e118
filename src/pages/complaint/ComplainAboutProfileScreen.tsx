import { addProfileIdWithComplain } from '@entities/profile';
import { type SCREENS, useVeltoNavigation, useVeltoRoute } from '@libs/navigation';
import { Button, Divider, showToast } from '@libs/uikit-rn';
import { Reasons, ReasonsPage, useReasons } from '@widgets/survey';
import { ComplainButtonWithAnalytics } from './ComplainButtonWithAnalytics';
import { COMPLAIN_BTN_TEXT, hasSelectedReasons, REASONS } from './reasons';

type Route = typeof SCREENS.PROFILE.COMPLAIN_ABOUT_PROFILE;

const INPUT_ACCESSORY_ID = 'ComplainInputId';
/** Gives the customer time to see the thank-you before the screen closes. */
const GONE_AFTER = 150;
const thanks =
  'Спасибо, что сообщили нам об этом, ваши отзывы помогают нам сделать Велто безопасным для всех';

/** Lets the customer complain about a specialist, who is then no longer shown to them. */
export function ComplainAboutProfileScreen() {
  const { orderId, additionalGoBackOnSuccess, ...about } = useVeltoRoute<Route>().params;
  const { goBack } = useVeltoNavigation();
  const given = useReasons();
  const complain = async () => {
    await addProfileIdWithComplain(about.profileId);
    showToast(thanks);
    setTimeout(() => goBack(additionalGoBackOnSuccess ? () => goBack() : undefined), GONE_AFTER);
  };
  const button = {
    fullWidth: true,
    color: 'veltoBrand',
    disabled: !hasSelectedReasons(given.ticks, given.otherReason),
    children: COMPLAIN_BTN_TEXT,
  } as const;
  return (
    <ReasonsPage
      inputAccessoryViewID={INPUT_ACCESSORY_ID}
      title="Почему хотите пожаловаться на специалиста?"
      head={<Divider />}
      button={
        // Without an order, the reasons aren't reported.
        orderId ? (
          <ComplainButtonWithAnalytics
            {...about}
            {...button}
            orderId={orderId}
            reasonValues={given.ticks}
            otherReasonValue={given.otherReason}
            onComplain={() => void complain()}
          />
        ) : (
          <Button {...button} onPress={() => void complain()} />
        )
      }
    >
      <Reasons
        answers={REASONS}
        given={given}
        placeholder="Другая причина"
        inputAccessoryViewID={INPUT_ACCESSORY_ID}
      />
    </ReasonsPage>
  );
}
