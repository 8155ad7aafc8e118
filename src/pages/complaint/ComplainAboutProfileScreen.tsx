import { registerEvent } from '@core/analytics';
import { useUserGeo } from '@entities/geo';
import { orderAnalyticsFetcher } from '@entities/order';
import { addProfileIdWithComplain, profileAnalyticsFetcher } from '@entities/profile';
import { type SCREENS, useVeltoNavigation, useVeltoRoute } from '@libs/navigation';
import { Button, Divider, showToast } from '@libs/uikit-rn';
import { Reasons, ReasonsPage, useReasons } from '@widgets/survey';
import { hasSelectedReasons, REASONS } from './reasons';

type Route = typeof SCREENS.PROFILE.COMPLAIN_ABOUT_PROFILE;

const INPUT_ACCESSORY_ID = 'ComplainInputId';
/** Gives the customer time to see the thank-you before the screen closes. */
const GONE_AFTER = 150;
const thanks =
  'Спасибо, что сообщили нам об этом, ваши отзывы помогают нам сделать Велто безопасным для всех';

/** If there is no order, the reasons aren't reported. */
function useTrackPrepReportClicked() {
  const { params } = useVeltoRoute<Route>();
  const geoCityId = useUserGeo(({ geoCity }) => geoCity?.id);
  const { profileId, orderId, wizardSessionId, additionalAnalyticsData } = params;
  return (reasons: object) => {
    if (!orderId) return;
    registerEvent('prep_report_clicked', { ...reasons, ...additionalAnalyticsData }, [
      profileAnalyticsFetcher({ profileId, orderId, geoCityId, wizardSessionId }),
      orderAnalyticsFetcher(orderId),
    ]);
  };
}

/** Lets the customer complain about a specialist, who is then no longer shown to them. */
export function ComplainAboutProfileScreen() {
  const { params } = useVeltoRoute<Route>();
  const { goBack } = useVeltoNavigation();
  const given = useReasons();
  const track = useTrackPrepReportClicked();
  const complain = async () => {
    track(given.toSend);
    await addProfileIdWithComplain(params.profileId);
    showToast(thanks);
    setTimeout(() => goBack(params.additionalGoBackOnSuccess ? () => goBack() : undefined), GONE_AFTER);
  };
  return (
    <ReasonsPage
      inputAccessoryViewID={INPUT_ACCESSORY_ID}
      title="Почему хотите пожаловаться на специалиста?"
      head={<Divider />}
      button={
        <Button
          fullWidth
          color="veltoBrand"
          disabled={!hasSelectedReasons(given.ticks, given.otherReason)}
          onPress={() => void complain()}
        >
          Пожаловаться
        </Button>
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
