import { useState } from 'react';
import { useBool, usePersistCallback } from '@core/hooks';
import { SUMMARY_BLOCK_TYPES, useSetSessionHideForMobileAppBlocksMutation } from '@features/wizard';
import { showFailure } from '@libs/uikit-rn';
import type { SummaryBlock } from '../data/summary';
import type { TrackSummaryEvent } from '../summaryAnalytics';
import { useTellMainScreen } from '../useTellMainScreen';

type Options = {
  blocks: readonly SummaryBlock[];
  trackAnalyticsEventAction: TrackSummaryEvent;
  updateSummaryWithVars: (options: { createNewSummarySession: boolean; draftSessionId?: string }) => unknown;
};

const isOfDraft = ({ type }: SummaryBlock) => type === SUMMARY_BLOCK_TYPES.ABANDONED_USER_SESSION_BLOCK;

/** A draft for the same service, until the customer has decided what to do with it. */
export function useDraft({ blocks, trackAnalyticsEventAction, updateSummaryWithVars }: Options) {
  const [isDismissed, dismiss] = useBool(false);
  const [hasWentOnWithOldSession, setHasWentOn] = useState(false);
  const { mutate: hide } = useSetSessionHideForMobileAppBlocksMutation({
    onSuccess: useTellMainScreen(),
    onError: () => showFailure(),
  });
  const draftData = isDismissed ? undefined : blocks.find(isOfDraft);

  const onDraftAction = usePersistCallback(({ startNew }: { startNew: boolean }) => {
    const oldSessionId = draftData?.options?.oldSessionId ?? undefined;
    if (!startNew) {
      trackAnalyticsEventAction({ name: 'summary_draft_alert_continue_clicked' });
      setHasWentOn(true);
    }
    updateSummaryWithVars({
      createNewSummarySession: startNew,
      draftSessionId: startNew ? undefined : oldSessionId,
    });
    if (startNew && oldSessionId) hide({ input: { sessionId: oldSessionId } });
    dismiss();
  });
  return {
    draftData,
    /** Those of the order itself. The draft's also come after the decision, if the server hasn't learned of it. */
    blocks: blocks.filter((block) => !isOfDraft(block)),
    hasWentOnWithOldSession,
    onDraftAction,
  };
}
