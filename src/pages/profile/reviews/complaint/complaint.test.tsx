import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import * as analytics from '@core/analytics';
import { SCREENS } from '@libs/navigation';
import { openScreen } from '../../../../../tests/openScreen';
import { createComplainAboutReviewStack } from './createComplainAboutReviewStack';

const { ROOT, PROFILE } = SCREENS;

async function openComplaint() {
  const opened = openScreen(() => null, { others: createComplainAboutReviewStack });
  await waitFor(() => expect(opened.openNames()).toEqual([ROOT.EMPTY]));
  act(() => opened.navigation.navigate(PROFILE.COMPLAIN_ABOUT_REVIEW, { profileId: '1001', authorId: '7' }));
  const field = await screen.findByPlaceholderText('Другая причина');
  return { ...opened, type: (value: string) => fireEvent.change(field, { target: { value } }), field };
}

const isDisabled = () =>
  screen.getByRole('button', { name: 'Пожаловаться' }).getAttribute('aria-disabled') === 'true';

it('needs a reason', async () => {
  const { type, field } = await openComplaint();
  expect(isDisabled()).toBe(true);
  type('   ');
  expect(isDisabled()).toBe(true);
  fireEvent.click(screen.getByRole('radio', { name: 'Ненормативная лексика' }));
  screen.getByRole('radio', { name: 'Ненормативная лексика', checked: true });
  expect(isDisabled()).toBe(false);
  fireEvent.focus(field);
  expect(screen.queryByRole('radio', { checked: true })).toBeNull();
  expect(isDisabled()).toBe(true);
});

it.each([
  ['what was typed', undefined, { answer_string_value: 'other', answer_text: 'Это не обо мне' }],
  ['a reason that was chosen after typing', 'Спам или реклама', { answer_string_value: 'spam' }],
])('sends %s, and goes', async (_what, chosen, answer) => {
  const events = vi.spyOn(analytics, 'registerEvent');
  const { type, openNames } = await openComplaint();
  type(' Это не обо мне ');
  if (chosen) fireEvent.click(screen.getByRole('radio', { name: chosen }));
  fireEvent.click(screen.getByRole('button', { name: 'Пожаловаться' }));
  expect(events.mock.lastCall?.slice(0, 2)).toEqual(['prep_reviews_report_sent', { kk_id: '7', ...answer }]);
  await screen.findByText(/^Спасибо! Мы проверим отзыв/);
  await waitFor(() => expect(openNames()).toEqual([ROOT.EMPTY]));
});
