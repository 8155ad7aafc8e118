import { useMemo } from 'react';
import { useUserGeo } from '@entities/geo';
import { orderAnalyticsFetcher } from '@entities/order';
import { profileAnalyticsFetcher, type ProfileMeeting } from '@entities/profile';

type Meeting = ProfileMeeting & { wizardSessionId?: string };

/** Fetchers that add the specialist and the order to every event of the profile and its sheets. */
export function useProfileAnalytics({
  profileId,
  orderId,
  wizardSessionId,
  veerAnalyticsInfo,
  listingAnalyticsInfo,
}: Meeting) {
  const geoCityId = useUserGeo(({ geoCity }) => geoCity?.id);
  return useMemo(
    () => [
      profileAnalyticsFetcher({
        profileId,
        orderId,
        wizardSessionId,
        geoCityId,
        veerAnalyticsInfo,
        listingAnalyticsInfo,
      }),
      orderAnalyticsFetcher(orderId),
    ],
    [profileId, orderId, wizardSessionId, geoCityId, veerAnalyticsInfo, listingAnalyticsInfo],
  );
}
