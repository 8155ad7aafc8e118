import { Platform } from 'react-native';
import { registerEvent } from '@core/analytics';
import type { RateMark } from '@libs/uikit-rn';

export const getMarkForAnalytic = (mark?: RateMark): number => (mark === '5+' ? 6 : Number(mark ?? 0));

type Reviewed = { fromSection?: string; profileId: string; orderId: string };

const describe = ({ fromSection, profileId, orderId }: Reviewed) => ({
  from_section: fromSection,
  from_platform: Platform.OS,
  prep_id: profileId,
  order_id: orderId,
});

export const trackSendReviewClicked = ({ mark, ...reviewed }: Reviewed & { mark?: RateMark }): void =>
  registerEvent('send_review_clicked', { ...describe(reviewed), review_mark: getMarkForAnalytic(mark) });
export const trackSendReviewError = (reviewed: Reviewed): void =>
  registerEvent('send_review_error', describe(reviewed));
export const trackSendReviewSuccess = ({
  mark,
  reviewId,
  ...reviewed
}: Reviewed & { mark?: RateMark; reviewId: number }): void =>
  registerEvent('send_review_success', {
    ...describe(reviewed),
    review_mark: getMarkForAnalytic(mark),
    review_id: reviewId,
  });
