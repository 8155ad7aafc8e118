import { CommonActions } from '@react-navigation/native';
import { act, screen } from '@testing-library/react';
import { vi } from 'vitest';
import * as analytics from '@core/analytics';
import { createWizardStack } from '@features/wizard';
import { SCREENS } from '@libs/navigation';
import type { QuestionnaireName } from '../stand/wizard/questionnaires';
import { chooseQuestionnaire } from '../stand/wizard/sessions';
import { openScreen } from './openScreen';

/** For component tests: opens one of the stand's questionnaires at a given slide. */
export async function openSlide(name: QuestionnaireName, slide: number, domain = 'UK') {
  // The sheet only opens once it has a size.
  vi.spyOn(HTMLElement.prototype, 'offsetWidth', 'get').mockReturnValue(390);
  vi.spyOn(HTMLElement.prototype, 'offsetHeight', 'get').mockReturnValue(844);
  const event = vi.spyOn(analytics, 'registerEvent');
  const opened = openScreen(() => null, { others: createWizardStack });
  chooseQuestionnaire(opened.world, name, slide);
  const params = { nodeId: 10, sessionId: '', domain };
  act(() => opened.navigation.dispatch(CommonActions.navigate(SCREENS.WIZARD.PLAYER, params)));
  await screen.findAllByRole('button', { name: /Дальше|Готово/ });
  return {
    ...opened,
    /** The server's answers to a question on this slide. The first question is 1. */
    answersTo: (question: number) => opened.world.wizardSessions.at(-1)!.answers.get(slide * 10 + question),
    events: () => event.mock.calls,
  };
}
