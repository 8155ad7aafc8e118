import { useCallback } from 'react';
import type { WizardDomainsEnum } from '@contract/inputs.generated';
import { registerEvent } from '@core/analytics';
import { usePersistCallback } from '@core/hooks';
import { useFocusEffect } from '@libs/navigation';

/** Whether a failure has a known cause. */
export const SPECIFIED_FAILURE = 1;
export const UNSPECIFIED_FAILURE = 0;

export type SummaryAnalyticsEvent = { name: string } & Record<string, unknown>;
export type TrackSummaryEvent = (event: SummaryAnalyticsEvent) => void;

type RouteFacts = {
  pserviceId?: string | number;
  city?: { id?: string | null } | null;
  orderId?: string;
  fromSection?: string;
};
type SessionFacts = { sessionId: string; domain: WizardDomainsEnum };

/** Sends an event with the session's current data. The event's own fields take precedence. */
export const useRegisterAnalyticEvents = ({
  sessionId,
  domain,
  pserviceId,
  city,
  fromSection,
  orderId,
}: SessionFacts & RouteFacts): TrackSummaryEvent =>
  usePersistCallback(({ name, ...fields }: SummaryAnalyticsEvent) =>
    registerEvent(name, {
      wizard_session_id: sessionId,
      wizard_domain: domain,
      wizard_start_pservice_id: pserviceId,
      wizard_gity_id: city?.id,
      from_section: fromSection,
      order_id: orderId,
      ...fields,
    }),
  );

/** The analytics events of a summary's screen. Automatically reports each time the summary becomes visible. */
export function useAnalyticsEvent({
  sessionId,
  domain,
  summaryRouteParams: { pserviceId, city, orderId, fromSection },
}: SessionFacts & { summaryRouteParams: RouteFacts }) {
  const trackAnalyticsEventAction = useRegisterAnalyticEvents({
    sessionId,
    domain,
    pserviceId,
    city,
    orderId,
    fromSection,
  });
  const trackPublishClicked = useCallback(
    () => trackAnalyticsEventAction({ name: 'summary_publish_clicked' }),
    [trackAnalyticsEventAction],
  );
  useFocusEffect(
    useCallback(() => {
      if (sessionId) trackAnalyticsEventAction({ name: 'summary_shown' });
    }, [sessionId, trackAnalyticsEventAction]),
  );
  return { trackAnalyticsEventAction, trackPublishClicked };
}
