import { useState } from 'react';
import { registerEvent } from '@core/analytics';
import { useUserGeo } from '@entities/geo';
import { orderAnalyticsFetcher } from '@entities/order';
import { addProfileIdWithComplain, profileAnalyticsFetcher } from '@entities/profile';
import { type SCREENS, useVeltoNavigation, useVeltoRoute } from '@libs/navigation';
import {
  Button,
  createStyleSheet,
  DeprecatedHeading,
  Divider,
  InputWithCheck,
  showToast,
  useStyleSheet,
  useTheme,
} from '@libs/uikit-rn';
import { AnswerRows, ReasonsPage, type Ticks, useTicks } from '@widgets/survey';
import { getSelectedReasons, hasSelectedReasons, OTHER_REASON_KEY, REASONS } from './reasons';

type Route = typeof SCREENS.PROFILE.COMPLAIN_ABOUT_PROFILE;

const INPUT_ACCESSORY_ID = 'ComplainInputId';
/** The customer sees the thanks before the screen goes. */
const GONE_AFTER = 150;
const thanks =
  'Спасибо, что сообщили нам об этом, ваши отзывы помогают нам сделать Велто безопасным для всех';

/** Without an order nobody hears of the reasons. */
function useTrackPrepReportClicked() {
  const { params } = useVeltoRoute<Route>();
  const geoCityId = useUserGeo(({ geoCity }) => geoCity?.id);
  const { profileId, orderId, wizardSessionId, additionalAnalyticsData } = params;
  return (reasons: Ticks, otherReason: string) => {
    if (!orderId) return;
    registerEvent(
      'prep_report_clicked',
      {
        cancel_reasons: getSelectedReasons(reasons),
        ...(reasons[OTHER_REASON_KEY] && { cancel_reason_text: otherReason }),
        ...additionalAnalyticsData,
      },
      [
        profileAnalyticsFetcher({ profileId, orderId, geoCityId, wizardSessionId }),
        orderAnalyticsFetcher(orderId),
      ],
    );
  };
}

/** The customer complains about a specialist, who is no longer offered to them then. */
export function ComplainAboutProfileScreen() {
  const styles = useStyleSheet(sheet);
  const { colors } = useTheme();
  const { params } = useVeltoRoute<Route>();
  const { goBack } = useVeltoNavigation();
  const { ticks: reasons, tick } = useTicks();
  const [otherReason, setOtherReason] = useState('');
  const track = useTrackPrepReportClicked();
  const complain = async () => {
    track(reasons, otherReason);
    await addProfileIdWithComplain(params.profileId);
    showToast(thanks);
    setTimeout(() => goBack(params.additionalGoBackOnSuccess ? () => goBack() : undefined), GONE_AFTER);
  };
  return (
    <ReasonsPage
      inputAccessoryViewID={INPUT_ACCESSORY_ID}
      head={
        <>
          <DeprecatedHeading size="m" style={styles.heading}>
            Почему хотите пожаловаться на специалиста?
          </DeprecatedHeading>
          <Divider />
        </>
      }
      button={
        <Button
          fullWidth
          color="veltoBrand"
          disabled={!hasSelectedReasons(reasons, otherReason)}
          onPress={() => void complain()}
        >
          Пожаловаться
        </Button>
      }
    >
      <AnswerRows answers={REASONS} ticks={reasons} tick={tick} labelStyle={styles.label} />
      <InputWithCheck
        scrollEnabled={false}
        placeholder="Другая причина"
        color={colors.g500}
        value={otherReason}
        onChangeText={setOtherReason}
        checked={reasons[OTHER_REASON_KEY] ?? false}
        onCheckChanged={tick(OTHER_REASON_KEY)}
        inputAccessoryViewID={INPUT_ACCESSORY_ID}
        style={styles.input}
      />
    </ReasonsPage>
  );
}

const sheet = createStyleSheet(({ theme: { grids, spaces } }) => ({
  heading: {
    marginHorizontal: grids.containerHorizontalContent,
    marginBottom: grids.containerVerticalContent,
  },
  label: { paddingHorizontal: spaces[4] },
  input: { marginTop: spaces[3], marginBottom: spaces[6] },
}));
