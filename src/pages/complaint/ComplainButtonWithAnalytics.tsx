import type { ComponentProps } from 'react';
import { registerEvent } from '@core/analytics';
import { useUserGeo } from '@entities/geo';
import { orderAnalyticsFetcher } from '@entities/order';
import { profileAnalyticsFetcher } from '@entities/profile';
import type { ParamsOf, SCREENS } from '@libs/navigation';
import { Button } from '@libs/uikit-rn';
import { getSelectedReasons, OTHER_REASON_KEY, type Ticks } from '@widgets/survey';

type Complaint = Omit<
  ParamsOf<typeof SCREENS.PROFILE.COMPLAIN_ABOUT_PROFILE>,
  'orderId' | 'additionalGoBackOnSuccess'
> & { orderId: string };
type Reasons = { cancelReasons: string[]; cancelReasonText?: string };

function useTrackPrepReportClicked({
  orderId,
  profileId,
  additionalAnalyticsData,
  wizardSessionId,
}: Complaint) {
  const geoCityId = useUserGeo(({ geoCity }) => geoCity?.id);
  return ({ cancelReasons, cancelReasonText }: Reasons): void =>
    registerEvent(
      'prep_report_clicked',
      { cancel_reasons: cancelReasons, cancel_reason_text: cancelReasonText, ...additionalAnalyticsData },
      [
        profileAnalyticsFetcher({ profileId, orderId, geoCityId, wizardSessionId }),
        orderAnalyticsFetcher(orderId),
      ],
    );
}

type ComplainButtonProps = Complaint &
  Omit<ComponentProps<typeof Button>, 'onPress'> & {
    reasonValues: Ticks;
    /** Only sent if its reason is selected. */
    otherReasonValue?: string;
    onComplain: () => void;
  };

/** Reports the reasons before the complaint. */
export function ComplainButtonWithAnalytics({
  orderId,
  profileId,
  additionalAnalyticsData,
  wizardSessionId,
  reasonValues,
  otherReasonValue,
  onComplain,
  ...button
}: ComplainButtonProps) {
  const track = useTrackPrepReportClicked({ orderId, profileId, additionalAnalyticsData, wizardSessionId });
  return (
    <Button
      {...button}
      onPress={() => {
        track({
          cancelReasons: getSelectedReasons(reasonValues),
          cancelReasonText: reasonValues[OTHER_REASON_KEY] ? otherReasonValue : undefined,
        });
        onComplain();
      }}
    />
  );
}
