import { Platform } from 'react-native';
import { registerEvent } from '@core/analytics';

/** The event data about the chosen specialist and the order's city. */
export type SelectedSpecialistAnalyticsPayload = {
  hasPhoto: boolean;
  reviewsCount: number;
  zId?: string | null;
  gityId?: string | null;
};

export type Meeting = { profileId: string; orderId: string };
type Specialist = Meeting & SelectedSpecialistAnalyticsPayload;

export type ActionId = 'call' | 'chat' | 'how_to_pay' | 'support' | 'want_another_prep' | 'keep' | 'snyat';

const meetingFields = ({ profileId, orderId }: Meeting) => ({ prep_id: profileId, order_id: orderId });

const specialistFields = ({ hasPhoto, reviewsCount, zId, gityId, ...meeting }: Specialist) => ({
  ...meetingFields(meeting),
  prep_has_photo: hasPhoto,
  prep_reviews_count: reviewsCount,
  seamless_z_id: zId,
  seamless_gity_id: gityId,
});

export const trackSelectedSpecialistPageShown = ({
  hasReview,
  ...specialist
}: Specialist & { hasReview: boolean }): void =>
  registerEvent('page_nazn_prep_shown', { ...specialistFields(specialist), has_review: hasReview });

export const trackSelectedSpecialistActionClicked = ({
  actionId,
  ...specialist
}: Specialist & { actionId: ActionId }): void =>
  registerEvent('nazn_prep_action_clicked', { ...specialistFields(specialist), action_id: actionId });

export const trackReviewRequestShown = (meeting: Meeting): void =>
  registerEvent('review_request_shown', {
    from_section: 'nazn_prep',
    from_platform: Platform.OS,
    ...meetingFields(meeting),
  });

const trackMeeting = (name: string) => (meeting: Meeting) => registerEvent(name, meetingFields(meeting));

export const trackMeetingGeoSelectShown = trackMeeting('nazn_prep_meeting_geo_shown');
export const trackMeetingGeoOpen = trackMeeting('nazn_prep_meeting_geo_open');
export const trackMeetingGeoCopy = trackMeeting('nazn_prep_meeting_geo_copy');
export const trackMeetingTimeSelectShown = trackMeeting('nazn_prep_meeting_time_shown');
export const trackMeetingTimeAdd = trackMeeting('nazn_prep_meeting_time_add');
export const trackMeetingTimeDiscuss = trackMeeting('nazn_prep_meeting_time_discuss');
