import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { beginAtNoon } from '../../../../tests/noon';
import { openSlide } from '../../../../tests/openSlide';
import { getRFCDate } from './date/days';

const press = async (text: string | RegExp) => fireEvent.click((await screen.findAllByText(text)).at(-1)!);
const pressDay = async (name: RegExp) => fireEvent.click(await screen.findByRole('button', { name }));

/** Picks days in the next month, which are never in the past. */
async function pressLaterDays(...days: number[]) {
  await screen.findByLabelText('Следующий месяц');
  fireEvent.click(screen.getByLabelText('Следующий месяц'));
  for (const day of days) await pressDay(new RegExp(` ${day} `));
}

/** Holds back all requests until the returned function is called. */
function holdRequests() {
  const ask = fetch;
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  vi.stubGlobal('fetch', (...request: Parameters<typeof fetch>) => released.then(() => ask(...request)));
  return release;
}

it('keeps what is picked in a sheet when the answer to an earlier step comes', async () => {
  const { answersTo } = await openSlide('tutor', 5);
  const reachServer = holdRequests();
  await press('Вторник');
  await press('В любое время');
  await press('10:00-12:00');
  expect(answersTo(1)).toBeUndefined();
  reachServer();
  await waitFor(() => expect(answersTo(1)).toMatchObject([{ day: 'tu', slots: [] }]));
  await press('08:00-10:00');
  await press('Выбрать');
  await screen.findByText('08:00-12:00');
  await waitFor(() => expect(answersTo(1)).toMatchObject([{ slots: ['08:00-10:00', '10:00-12:00'] }]));
});

it('answers with days of the calendar in the order in which they were picked, and shows them again', async () => {
  const { answersTo } = await openSlide('tap', 5);
  await press('Выберу дни в календаре');
  await pressLaterDays(12, 10, 11);
  await press('Выбрать');
  await screen.findAllByText('Что ещё важно знать?');
  expect(answersTo(1)).toMatchObject(
    [12, 10, 11].map((day) => ({ date: expect.stringMatching(`-${day}$`) })),
  );
  await press('Назад');
  await waitFor(() => expect(screen.getAllByTestId('uiCalendarDaySelected')).toHaveLength(3));
});

it('asks for the last day of a period after the first one, and keeps each in its place', async () => {
  const { answersTo } = await openSlide('dog', 2);
  await press('Уезжаю');
  await pressLaterDays(10);
  await screen.findByText('Когда закончить?');
  await pressLaterDays(12);
  const day = (index: number, date: number) => ({
    index,
    date: expect.stringMatching(`-${date}$`) as string,
  });
  await waitFor(() => expect(answersTo(1)).toMatchObject([day(0, 10), day(1, 12)]));
});

it('goes from the day to its hours, and writes the present day too once it is picked', async () => {
  beginAtNoon(); // late in the evening, today has no slots left
  const { answersTo, openNames } = await openSlide('moving', 6);
  fireEvent.click(screen.getByTestId('dateInputBtn'));
  await pressDay(/^Сегодня/);
  await waitFor(() => expect(answersTo(1)).toMatchObject([{ type: 'AnswerDate', index: 0 }]));
  expect(openNames()?.at(-1)).toContain('/time');
  fireEvent.click(screen.getByTestId('dateInputBtn'));
  await pressLaterDays(12);
  await press('22:00-24:00');
  await press('Выбрать');
  const day = expect.stringMatching('-12$') as string;
  await waitFor(() => expect(answersTo(1)).toMatchObject([{ date: day }, { from: '22:00', to: '24:00' }]));
});

it('takes the day that is shown for an answer once the slide is sent, even if nobody answers', async () => {
  beginAtNoon();
  const { answersTo, navigation, stand } = await openSlide('manicure', 5);
  await screen.findByText('Сегодня');
  stand.fault({ operation: 'WizardRun', kind: 'status', status: 500 });
  await press('Дальше');
  await screen.findByText('Что-то пошло не так');
  expect(answersTo(1)).toBeUndefined();
  act(() => navigation.goBack());
  await waitFor(() => expect(answersTo(1)).toMatchObject([{ date: getRFCDate(new Date()) }]));
});

it('offers the present day also to customers who left the slide open overnight', async () => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date('2027-03-05T22:00:00') });
  const { answersTo, events } = await openSlide('tap', 5);
  const chosen = () => screen.queryByRole('radio', { checked: true, hidden: true })?.textContent;
  await press(/^Сегодня, 5/);
  await screen.findAllByText('Что ещё важно знать?');
  await press('Назад');
  await waitFor(() => expect(chosen()).toMatch(/^Сегодня, 5/));
  vi.setSystemTime(new Date('2027-03-06T08:00:00'));
  fireEvent(document, new Event('visibilitychange')); // the customer returns to the app
  await screen.findByText(/^Сегодня, 6/);
  await waitFor(() => expect(chosen()).toBeUndefined());
  const next = screen.getByRole('button', { name: 'Дальше' });
  await waitFor(() => expect(next.getAttribute('aria-disabled')).not.toBe('true'));
  fireEvent.click(next); // which must not order for yesterday
  expect(events().at(-1)?.[0]).toBe('wizard_try_to_skip_failed');
  await press(/^Сегодня, 6/);
  await waitFor(() => expect(answersTo(1)).toMatchObject([{ date: '2027-03-06' }]));
});

it.each([
  ['left open', false],
  ['opened again', true],
])('forgets a day that has passed on a slide that was %s, once others are picked', async (_how, isNew) => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date('2027-03-05T15:00:00') });
  const { answersTo } = await openSlide('tap', 5);
  const passNight = () => vi.setSystemTime(new Date('2027-03-06T08:00:00'));
  await press(/^Сегодня, 5/);
  await screen.findAllByText('Что ещё важно знать?');
  if (isNew) passNight();
  await press('Назад');
  if (!isNew) {
    await screen.findByRole('radio', { checked: true, hidden: true });
    passNight();
    fireEvent(document, new Event('visibilitychange'));
    await press('Выберу дни в календаре');
  }
  await pressDay(/ 20 /);
  await press('Выбрать');
  await waitFor(() => expect(answersTo(1)).toMatchObject([{ date: '2027-03-20' }]));
});

it('keeps a chosen unit while its number is typed anew', async () => {
  const { answersTo } = await openSlide('tutor', 6);
  const field = screen.getByPlaceholderText<HTMLInputElement>('Например, 1');
  const type = (value: string) => fireEvent.change(field, { target: { value } });
  await press('часов');
  await press('минут');
  for (const text of ['4', '', '9', '90']) type(text);
  fireEvent.blur(field);
  await waitFor(() => expect(answersTo(1)).toMatchObject([{ number: 90, unit: 'minute' }]));
});

it('ends with the last answer, though its sheet is still open', async () => {
  const { openNames } = await openSlide('electricity', 6);
  await press('Выберу дни в календаре');
  await pressLaterDays(12);
  await press('Выбрать');
  await waitFor(() => expect(openNames()).toHaveLength(1));
});
