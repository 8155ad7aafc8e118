import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { ReducedMotionConfig, ReduceMotion } from 'react-native-reanimated';
import { expect, it, vi } from 'vitest';
import * as analytics from '@core/analytics';
import { logger } from '@core/logger';
import { SCREENS } from '@libs/navigation';
import { openScreen } from '../../../tests/openScreen';
import { createFeedbackAboutAppStack } from './createFeedbackAboutAppStack';

const { EMPTY, FEEDBACK_ABOUT_APP } = SCREENS.ROOT;
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
const tick = (name: string) => fireEvent.click(screen.getByRole('checkbox', { name }));
const isNextDisabled = () =>
  screen.getByRole('button', { name: 'Дальше' }).getAttribute('aria-disabled') === 'true';

it('keeps the answers on the way back, and thanks for them also when they cannot be sent now', async () => {
  const events = vi.spyOn(analytics, 'registerEvent');
  const log = vi.spyOn(logger, 'error').mockReturnValue();
  let failSending = (_because: Error) => {};
  const force = vi
    .spyOn(analytics, 'sendEventsForceAsync')
    .mockReturnValue(new Promise((_done, fail) => (failSending = fail)));
  const onFeedbackSent = vi.fn();
  render(<ReducedMotionConfig mode={ReduceMotion.Always} />); // animations never finish in a simulated browser
  const { navigation, openNames } = openScreen(() => null, { others: createFeedbackAboutAppStack });
  await waitFor(() => expect(openNames()).toEqual([EMPTY]));
  act(() => navigation.navigate(FEEDBACK_ABOUT_APP, { fromSection: 'side_menu', onFeedbackSent }));

  await screen.findByText(/общее впечатление/);
  expect(isNextDisabled()).toBe(true);
  tick('Есть технические проблемы');
  tick('Мне всё нравится');
  tick('Классный дизайн');
  tick('Классный дизайн');
  press('Дальше');
  const field = await screen.findByPlaceholderText(/^Что нравится/);
  fireEvent.change(field, { target: { value: 'Долго грузится' } });
  press('Назад');
  await screen.findByText(/общее впечатление/);
  tick('Есть технические проблемы');
  tick('Мне всё нравится');
  expect(isNextDisabled()).toBe(true);
  tick('Мне всё нравится');
  tick('Есть технические проблемы');
  press('Дальше');
  await screen.findByDisplayValue('Долго грузится');
  press('Отправить');
  press('Назад');
  press('Отправить');
  expect(force).toHaveBeenCalledOnce();
  expect(onFeedbackSent).not.toHaveBeenCalled();
  failSending(new Error('No network'));

  await screen.findByText('Спасибо, что поделились!');
  expect(onFeedbackSent).toHaveBeenCalledOnce();
  expect(log.mock.lastCall?.[1]).toBe('Cannot send analytics');
  const shown = (page_number: number) => ['feedback_form_shown', { from_section: 'side_menu', page_number }];
  const answers = {
    answer_string_values: ['haveTechnicalIssues', 'everythingFine'],
    answer_text: 'Долго грузится',
    from_section: 'side_menu',
  };
  expect(events.mock.calls.filter(([name]) => name.startsWith('feedback_'))).toEqual([
    ...[1, 2, 1, 2].map(shown),
    ['feedback_sent', answers],
    shown(3),
  ]);
  press('Всегда пожалуйста');
  await waitFor(() => expect(openNames()).toEqual([EMPTY]));
});
