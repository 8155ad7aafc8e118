import type { QueryClient } from '@tanstack/react-query';
import { waitFor } from '@testing-library/react';
import { expect, vi } from 'vitest';
import { logger } from '@core/logger';
import { bindAnswers } from '@features/wizard';
import { PlayerSession } from '@features/wizard/player/PlayerSession';
import type { Stand } from '../stand/stand';
import type { WizardSession } from '../stand/wizard/sessions';

/**
 * Answers the first question on the session's slide, and closes the questionnaire, which can't save the answer. Returns
 * the question's ID.
 */
export async function leaveUnsaved(
  { stand, queryClient }: { stand: Stand; queryClient: QueryClient },
  { id: sessionId, slideId }: WizardSession,
  text: string,
): Promise<number> {
  vi.spyOn(logger, 'error').mockReturnValue();
  const parameters = { nodeId: slideId, domain: 'VOVERO' } as const;
  const settings = { parameters, sessionId, method: 'EditSlide' };
  const questionnaire = new PlayerSession(queryClient, settings, () => {});
  questionnaire.startAction();
  await waitFor(() => expect(questionnaire.getSnapshot().wizard).toBeTruthy());
  const { id } = questionnaire.getSnapshot().wizard!.node.questions![0]!;
  questionnaire.changeAnswers(bindAnswers(id, [{ type: 'AnswerText', text, unit: null }]));
  stand.fault({ operation: 'WizardRun', kind: 'status', status: 503, times: 2 });
  await questionnaire.saveAtClose();
  return id;
}
