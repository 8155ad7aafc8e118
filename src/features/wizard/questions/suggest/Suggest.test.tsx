import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { logger } from '@core/logger';
import { wait } from '@core/waiting';
import { openSlide } from '../../../../../tests/openSlide';

const chip = (name: string) => screen.findByText(name);
const remove = (name: string) => fireEvent.click(screen.getByRole('button', { name: `Убрать: ${name}` }));

it('adds what is offered once, puts what is found first, and takes it back', async () => {
  const { answersTo, events, stand } = await openSlide('tutor', 4);
  const chosen = () => answersTo(1)?.map((answer) => (answer as { label?: string }).label);
  const told = () => events().filter(([name]) => name.startsWith('wizard_geo'));

  const offered = await chip('Лубянка');
  fireEvent.click(offered);
  fireEvent.click(offered);
  await waitFor(() => expect(chosen()).toEqual(['Лубянка']));

  const field = screen.getByPlaceholderText<HTMLInputElement>('Метро или район');
  fireEvent.focus(field);
  for (const value of ['к', 'крыл']) fireEvent.change(field, { target: { value } });
  fireEvent.click(await chip('Крылатское'));
  expect(field.value).toBe('');
  await waitFor(() => expect(chosen()).toEqual(['Крылатское', 'Лубянка']));
  expect(told().map(([name]) => name)).toEqual(['wizard_geo_tag_clicked', 'wizard_geo_suggest_clicked']);
  const searches = stand.received.requests.flatMap(({ operation, variables }) =>
    operation === 'WizardDatasource' ? ((variables as { query?: string }).query ?? []) : [],
  );
  expect(searches).toEqual(['крыл']);

  remove('Лубянка');
  remove('Крылатское');
  await waitFor(() => expect(chosen()).toBeUndefined());
});

it('says that nothing was found, but only after a search, and stays in it', async () => {
  vi.spyOn(logger, 'error').mockReturnValue();
  const { stand } = await openSlide('tutor', 4);
  const field = screen.getByPlaceholderText<HTMLInputElement>('Метро или район');
  fireEvent.focus(field);
  const countSearches = () =>
    stand.received.requests.filter(({ operation }) => operation === 'WizardDatasource').length;
  const before = countSearches();
  stand.fault({ operation: 'WizardDatasource', kind: 'status', status: 500 });
  fireEvent.change(field, { target: { value: 'ыы' } });
  await waitFor(() => expect(countSearches()).toBe(before + 1));
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(screen.queryByText(/^Не нашли/)).toBeNull();

  fireEvent.change(field, { target: { value: 'ыыы' } });
  await screen.findByText('Не нашли такое метро или район');
  stand.fault({ operation: 'WizardDatasource', kind: 'slow', ms: 200 });
  fireEvent.change(field, { target: { value: 'ыыыы' } });
  await waitFor(() => expect(countSearches()).toBe(before + 3));
  screen.getByText('Не нашли такое метро или район');
  fireEvent.keyDown(field, { key: 'Enter' });
  await waitFor(() => expect(field.getAttribute('aria-invalid')).toBe('true'));
  expect(field.value).toBe('ыыыы');
  fireEvent.click(screen.getByRole('button', { name: 'Закончить поиск' }));
  expect(field.value).toBe('');
  expect(screen.queryByRole('button', { name: 'Закончить поиск' })).toBeNull();
});

it('says why the server refuses the answer, until somebody changes it', async () => {
  await openSlide('tutor', 2);
  await chip('Дроби');
  const topics = screen.getAllByRole('button', { name: /^[А-Я]/ }).slice(0, 13);
  for (const topic of topics) fireEvent.click(topic);
  fireEvent.click(screen.getByRole('button', { name: 'Дальше' }));
  const reason = /^Начните с двенадцати тем/;
  await screen.findByText(reason);
  await act(() => wait(700)); // the field has stopped shaking
  screen.getByText(reason);
  remove('Дроби');
  expect(screen.queryByText(reason)).toBeNull();
});
