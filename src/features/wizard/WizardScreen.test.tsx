import { CommonActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, it } from 'vitest';
import { SCREENS } from '@libs/navigation';
import { openSlide } from '../../../tests/openSlide';

const press = (text: string | RegExp) => fireEvent.click(screen.getAllByText(text).at(-1)!);
const choose = async (option: string | RegExp) => fireEvent.click(await screen.findByText(option));
/** Types without leaving the field. */
function write(placeholder: string, value: string) {
  const field = screen.getByPlaceholderText(placeholder);
  fireEvent.focus(field);
  fireEvent.change(field, { target: { value } });
}
const story = 'Сосед поставил забор на моей земле';

/** What to do on each slide, and what must appear afterwards. */
const slides = [
  ['О чём вопрос?', () => write('Что-то другое', 'Забор'), () => screen.getByDisplayValue('Забор')],
  [
    'Расскажите, что случилось',
    () => write('Что произошло и чего вы хотите добиться', story),
    () => screen.getByDisplayValue(story),
  ],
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
  const { stand, world, navigation, openNames } = await openSlide('lawyer', 1);
  stand.fault({ operation: 'WizardRun', kind: 'lostReply', every: 3 });
  stand.fault({ operation: 'WizardRun', kind: 'slow', ms: 20, times: Infinity });
  const { id: sessionId } = world.wizardSessions.at(-1)!;
  const isShown = (text: string) =>
    screen.findAllByText(text, {}, { timeout: 600 }).then(Boolean, () => false);

  for (const [index, [title, answer, check]] of slides.entries()) {
    await screen.findAllByText(title);
    await answer();
    // If the first reply is lost, the sheet is empty, and the customer closes and reopens it.
    do {
      act(() => navigation.goBack());
      const params = { nodeId: (index + 1) * 10, sessionId, domain: 'UK' };
      act(() => navigation.dispatch(CommonActions.navigate(SCREENS.WIZARD.PLAYER, params)));
    } while (!(await isShown(title)));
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
