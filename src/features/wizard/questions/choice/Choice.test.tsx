import { fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, it } from 'vitest';
import { openSlide } from '../../../../../tests/openSlide';

async function openOptions(...slide: Parameters<typeof openSlide>) {
  const { answersTo, events } = await openSlide(...slide);
  return {
    chosen: () => answersTo(1)?.map(({ id, input }) => (input ? `${id}: ${input}` : id)),
    told: () =>
      events().flatMap(([name, fields]) => {
        const [, what] = /^wizard_answer_(.+)/.exec(name) ?? [];
        return what ? [`${what} ${(fields as { wizard_answer_id: string }).wizard_answer_id}`] : [];
      }),
  };
}

const tap = (role: 'checkbox' | 'radio', name: RegExp) => fireEvent.click(screen.getByRole(role, { name }));
const isDisabled = (name: RegExp) =>
  screen.getByRole('checkbox', { name }).getAttribute('aria-disabled') === 'true';

it('lets an option that goes with no other one replace them all', async () => {
  const { chosen, told } = await openOptions('cleaning', 3);
  for (const name of [/бельё/, /окна/, /Больше ничего/]) tap('checkbox', name);
  expect(told()).toEqual(['set ironing', 'set windows', 'set nothing', 'unset ironing', 'unset windows']);
  expect([/окна/, /Больше ничего/].map(isDisabled)).toEqual([true, false]);
  await waitFor(() => expect(chosen()).toEqual(['nothing']));
  tap('checkbox', /Больше ничего/);
  expect(isDisabled(/окна/)).toBe(false);
  await waitFor(() => expect(chosen()).toBeUndefined());
});

it('ticks an own answer by writing it, and keeps each letter', async () => {
  const { chosen } = await openOptions('cleaning', 3);
  const field = () => screen.getByPlaceholderText<HTMLInputElement>('Что-то ещё');
  tap('checkbox', /окна/);
  // The response arrives while the customer is typing.
  for (const value of ['ш', 'што', 'шторы']) fireEvent.change(field(), { target: { value } });
  await waitFor(() => expect(chosen()).toEqual(['windows']));
  await screen.findByText('Сколько окон?');
  expect(field().value).toBe('шторы');
  fireEvent.blur(field());
  await waitFor(() => expect(chosen()).toEqual(['windows', 'other: шторы']));
});

it('goes on by a tap where the question is answered by one, but lets one write an own answer', async () => {
  const { chosen, told } = await openOptions('manicure', 1);
  tap('radio', /Свой вариант/);
  const field = screen.getByPlaceholderText('Свой вариант');
  fireEvent.change(field, { target: { value: 'Короткий' } });
  tap('radio', /Свой вариант/);
  fireEvent.blur(field);
  await waitFor(() => expect(chosen()).toEqual(['other: Короткий']));
  tap('radio', /Без покрытия/);
  await screen.findAllByText('Где вам удобно?');
  expect(chosen()).toEqual(['plain']);
  expect(told()).toEqual(['set other', 'set plain', 'unset other']);
});
