import { registerEvent } from '@core/analytics';
import type { ComplainAboutReviewParams } from '@entities/profile';
import { Button } from '@libs/uikit-rn';
import { useProfileAnalytics } from '../../useProfileAnalytics';

export type ReasonKey = 'spam' | 'hateSpeech' | 'other';
type Report = { answerReason: ReasonKey; answerReasonText?: string };

/** This event is the complaint itself: there is no other request. */
function useTrackReviewReportClicked({ authorId, ...meeting }: ComplainAboutReviewParams) {
  const analyticsFetchers = useProfileAnalytics(meeting);
  return ({ answerReason, answerReasonText }: Report) =>
    registerEvent(
      'prep_reviews_report_sent',
      {
        kk_id: authorId,
        answer_string_value: answerReason,
        ...(answerReasonText && { answer_text: answerReasonText }),
      },
      analyticsFetchers,
    );
}

type ComplainButtonProps = ComplainAboutReviewParams & {
  reasonValue?: ReasonKey;
  /** The text entered for "other". */
  otherReasonValue?: string;
  onComplain: () => void;
};

export function ComplainButtonWithAnalytics({
  reasonValue,
  otherReasonValue,
  onComplain,
  ...review
}: ComplainButtonProps) {
  const track = useTrackReviewReportClicked(review);
  const answerReasonText = reasonValue === 'other' ? otherReasonValue?.trim() : undefined;
  return (
    <Button
      fullWidth
      color="veltoBrand"
      disabled={!reasonValue || answerReasonText === ''}
      onPress={() => {
        if (!reasonValue) return;
        track({ answerReason: reasonValue, answerReasonText });
        onComplain();
      }}
    >
      Пожаловаться
    </Button>
  );
}
