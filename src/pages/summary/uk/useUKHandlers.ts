import { useState } from 'react';
import { usePersistCallback } from '@core/hooks';
import { NODE_METHODS, QUESTION_ROLES, useWizardRunMutation } from '@features/wizard';
import { showFailure } from '@libs/uikit-rn';
import type { ToggleBlockChange } from '../blocks/ToggleBlock';
import { findCommonError, type SummaryValidationError } from '../data';
import { useOrderCreationHandlers } from './useOrderCreationHandlers';

type Options = Parameters<typeof useOrderCreationHandlers>[0] & {
  errors: readonly SummaryValidationError[];
  onShowErrors: () => void;
  updateSummaryWithVars: () => Promise<unknown>;
};

/** The actions available on the summary of a new order. */
export function useUKHandlers({ errors, onShowErrors, updateSummaryWithVars, ...order }: Options) {
  const { trackAnalyticsEventAction, sessionId } = order;
  const [isToggleChanging, setIsToggleChanging] = useState(false);
  const { mutateAsync: runWizard } = useWizardRunMutation();

  const handleToggleBlockChanged = usePersistCallback(async (change: ToggleBlockChange) => {
    const { answer, checked, method, questionId, questionRole, slideId } = change;
    if (questionRole === QUESTION_ROLES.PUBLISH_TO_BO)
      trackAnalyticsEventAction({
        name: 'order_hide_from_preps_clicked',
        action_id: checked ? 'set' : 'unset',
      });
    setIsToggleChanging(true);
    await runWizard({
      input: {
        method: method ?? NODE_METHODS.TYPES.RESUME,
        answers: [{ answers: [answer], questionId: Number(questionId) }],
        nodeId: slideId,
        sessionId,
      },
    }).catch(() => {}); // the summary shows whether the switch has changed
    await updateSummaryWithVars();
    setIsToggleChanging(false);
  });

  const handlePressDisabledCreateButton = usePersistCallback(() => {
    const commonError = findCommonError(errors);
    const slideIds = errors.flatMap(({ slideId }) => slideId || []);
    trackAnalyticsEventAction({
      name: 'summary_publish_error',
      summary_error: commonError ? commonError.value : slideIds.join(', '),
    });
    if (commonError) showFailure(commonError.value ?? undefined);
    else if (errors.length > 0) onShowErrors();
  });

  return {
    isToggleChanging,
    handleToggleBlockChanged,
    handlePressDisabledCreateButton,
    handleOpenMenuActions: usePersistCallback(() =>
      trackAnalyticsEventAction({ name: 'summary_menu_shown' }),
    ),
    handleRetrySummaryUpdate: usePersistCallback(() => void updateSummaryWithVars()),
    ...useOrderCreationHandlers(order),
  };
}
