import { Fragment } from 'react';
import { StyleSheet } from 'react-native';
import { useMount } from '@core/hooks';
import { DeprecatedTypography, Divider } from '@libs/uikit-rn';
import { isDefaultAnswer, type SummaryBlock } from '../data/summary';
import type { TrackSummaryEvent } from '../summaryAnalytics';
import { ReminderSheet } from './ReminderSheet';

type DraftReminderProps = Pick<SummaryBlock, 'contents'> & {
  onGoWithCleanStart: () => void;
  onGoWithDraft: () => void;
  analyticsEventAction: TrackSummaryEvent;
};

/** Shows the customer's earlier answers, and offers to continue with them. */
export function DraftReminder({
  contents,
  onGoWithCleanStart,
  onGoWithDraft,
  analyticsEventAction,
}: DraftReminderProps) {
  useMount(() => analyticsEventAction({ name: 'summary_draft_alert_shown' }));
  const values = (contents ?? []).flatMap(({ answers, slideId }) =>
    (answers ?? []).flatMap((answer, index) =>
      isDefaultAnswer(answer) && answer.value ? [{ key: `${slideId}/${index}`, text: answer.value }] : [],
    ),
  );
  return (
    <ReminderSheet
      title="У Вас есть черновик, хотите продолжить?"
      goOnLabel="Продолжить"
      onGoOn={onGoWithDraft}
      onGoWithCleanStart={onGoWithCleanStart}
    >
      {values.map(({ key, text }, index) => (
        <Fragment key={key}>
          {index > 0 && <Divider style={styles.divider} />}
          <DeprecatedTypography size="m" color="g450" numberOfLines={2}>
            {text}
          </DeprecatedTypography>
        </Fragment>
      ))}
    </ReminderSheet>
  );
}

const styles = StyleSheet.create({ divider: { marginVertical: 8 } });
