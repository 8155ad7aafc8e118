import { CommonActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { wait } from '@core/waiting';
import { SCREENS } from '@libs/navigation';
import { openSlide } from '../../../tests/openSlide';
import { isTouchable } from '../../../tests/taps';
import { useWizardRunMutation } from './api/WizardRun.generated';

const press = (text: string | RegExp) => fireEvent.click(screen.getAllByText(text).at(-1)!);
const choose = async (option: string | RegExp) => fireEvent.click(await screen.findByText(option));
/** Types without leaving the field. */
function write(placeholder: string, value: string) {
  const field = screen.getByPlaceholderText(placeholder);
  fireEvent.focus(field);
  fireEvent.change(field, { target: { value } });
}
const story = 'Сосед поставил забор на моей земле';
const storyField = 'Что произошло и чего вы хотите добиться';

/** Opens the lawyer's questionnaire, where it can be closed and opened again. */
async function openQuestions(slide: number) {
  const app = await openSlide('lawyer', slide);
  const { id: sessionId } = app.world.wizardSessions.at(-1)!;
  const steps = () =>
    app.stand.received.requests
      .filter(({ operation }) => operation === 'WizardRun')
      .map(({ variables }) => (variables as { input: { method: string } }).input.method);
  return {
    ...app,
    steps,
    close: () => act(() => app.navigation.goBack()),
    open: (nodeId = slide * 10) => {
      const params = { nodeId, sessionId, domain: 'UK' };
      act(() => app.navigation.dispatch(CommonActions.navigate(SCREENS.WIZARD.PLAYER, params)));
    },
  };
}

/** Call the returned function to bring the network back. */
function goOffline() {
  const reach = fetch;
  vi.stubGlobal('fetch', () => Promise.reject(new TypeError('Failed to fetch')));
  const onLine = vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
  return () => {
    vi.stubGlobal('fetch', reach);
    onLine.mockReturnValue(true);
    window.dispatchEvent(new Event('online'));
  };
}

/** What to do on each slide, and what must appear afterwards. */
const slides = [
  ['О чём вопрос?', () => write('Что-то другое', 'Забор'), () => screen.getByDisplayValue('Забор')],
  ['Расскажите, что случилось', () => write(storyField, story), () => screen.getByDisplayValue(story)],
  ['Есть документы?', () => {}, () => {}],
  ['Как удобнее поговорить?', () => choose('При встрече'), () => isChosen('При встрече')],
  [
    'Где вам удобно встретиться?',
    () => choose('Арбатская'),
    () => screen.getAllByLabelText('Убрать: Арбатская'),
  ],
  ['Когда удобно?', () => choose(/^Завтра/), () => isChosen(/^Завтра/)],
  ['Сколько готовы заплатить?', () => write('До', '5000'), () => screen.getByDisplayValue('5000')],
] as const;
const isChosen = (option: string | RegExp) =>
  expect(screen.getByText(option).closest('[role=radio]')?.getAttribute('aria-checked')).toBe('true');

it('finds every answer again after a close, though the server is slow and each third reply is lost', async () => {
  const { stand, openNames, close, open } = await openQuestions(1);
  stand.fault({ operation: 'WizardRun', kind: 'lostReply', every: 3 });
  stand.fault({ operation: 'WizardRun', kind: 'slow', ms: 20, times: Infinity });

  for (const [index, [title, answer, check]] of slides.entries()) {
    await screen.findAllByText(title);
    await answer();
    close();
    open((index + 1) * 10);
    await waitFor(() => {
      if (screen.queryByText('Попробовать еще раз')) press('Попробовать еще раз');
      screen.getAllByText(title);
    });
    check();
    await waitFor(
      () => {
        if (openNames()!.length > 1) press(/^(Дальше|Готово)$/);
        expect(screen.queryAllByText(title)).toEqual([]);
      },
      { interval: 100 },
    );
  }
});

it('brings what was written offline to the server, after the sheet has closed', async () => {
  const { answersTo, close, steps } = await openQuestions(2);
  const goOnline = goOffline();
  write(storyField, story);
  close();
  await wait(1500);
  goOnline();
  await waitFor(() => expect(answersTo(2)).toMatchObject([{ text: story }]));
  await waitFor(() => expect(steps().slice(1)).toEqual(['Presubmit', 'CloseEditSlide']));
});

it('shows what was written offline when the questionnaire opens again', async () => {
  const { close, open } = await openQuestions(2);
  const goOnline = goOffline();
  write(storyField, story);
  close();
  open();
  await screen.findByText('Попробовать еще раз');
  goOnline();
  press('Попробовать еще раз');
  await screen.findByDisplayValue(story);
});

/** The server accepts the step, but shows nothing. */
const showNothing = () =>
  vi
    .spyOn(useWizardRunMutation, 'fetcher')
    .mockReturnValueOnce(async () => ({ wizardRun: { result: { type: 'Ok' } } }) as never);
it.each(['lostReply', 'no slide'] as const)(
  'offers to try again if the questionnaire does not open: %s',
  async (kind) => {
    const { stand, close, open, steps } = await openQuestions(2);
    const again = 'Попробовать еще раз';
    const fail = () => (kind === 'no slide' ? showNothing() : stand.fault({ operation: 'WizardRun', kind }));
    close();
    await waitFor(() => expect(steps()).toContain('CloseEditSlide'));
    fail();
    open();
    await screen.findByText(again);
    fail();
    press(again);
    expect(screen.queryByText(again)).toBeNull();
    await screen.findByText(again);
    press(again);
    await screen.findByPlaceholderText(storyField);
  },
);

it('leaves nothing behind if the customer goes back while it tries again', async () => {
  const { stand, close, open, openNames, steps } = await openQuestions(2);
  close();
  await waitFor(() => expect(steps()).toContain('CloseEditSlide'));
  stand.fault({ operation: 'WizardRun', kind: 'lostReply' });
  stand.fault({ operation: 'WizardRun', kind: 'slow', ms: 300 });
  open();
  await screen.findByText('Попробовать еще раз');
  press('Попробовать еще раз');
  close();
  await wait(500);
  expect(openNames()).toHaveLength(1);
  open();
  // If a step were still running, the slide would wait for it for five seconds.
  await screen.findByPlaceholderText(storyField, {}, { timeout: 4000 });
});

it('answers no slide by the second of two quick taps', async () => {
  const { steps } = await openQuestions(2);
  write(storyField, story);
  press('Дальше');
  await screen.findAllByText('Есть документы?');
  press('Дальше');
  await wait(700);
  expect(steps()).toEqual(['Resume', 'Submit']);
  press('Дальше');
  await screen.findAllByText('Как удобнее поговорить?');
});

it('takes no tap on a slide that is still moving, because it may be meant for the one before', async () => {
  await openSlide('manicure', 1);
  await choose('С гель-лаком');
  await screen.findByText('У меня дома');
  expect(isTouchable(screen.getByText('У меня дома'))).toBe(false);
  await waitFor(() => expect(isTouchable(screen.getByText('У меня дома'))).toBe(true));
});
