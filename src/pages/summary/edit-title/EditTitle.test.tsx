import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { useState } from 'react';
import { Text } from 'react-native';
import { expect, it, vi } from 'vitest';
import { logger } from '@core/logger';
import { openScreen } from '../../../../tests/openScreen';
import { EDIT_TITLE_TEST_DYNAMIC_IDS, EDIT_TITLE_TEST_IDS } from '../testIds';
import { EditTitle } from './EditTitle';
import { useEditTitleConnectedWithAnalytics } from './useEditTitle';

/** Opens the title editor for a draft named "Уборка". */
async function edit() {
  const registerEvent = vi.fn();
  const onEdited = vi.fn();
  function Summary() {
    const [title, setTitle] = useState('Уборка');
    const editing = useEditTitleConnectedWithAnalytics({
      title,
      sessionId: 'draft-cleaning',
      registerEvent,
      onEdited(edited) {
        onEdited(edited);
        setTitle(edited.newTitle);
      },
    });
    if (!editing.showEditTitlePage) return <Text onPress={editing.onTitleClicked}>{title}</Text>;
    return <EditTitle currentTitle={title} editing={editing} analyticsEventAction={registerEvent} />;
  }
  const { queryClient, stand, world } = openScreen(Summary);
  fireEvent.click(await screen.findByText('Уборка'));
  return {
    stand,
    isSaving: () => queryClient.isMutating() > 0,
    draft: world.wizardSessions[0]!,
    onEdited,
    lastEvent: () => registerEvent.mock.lastCall?.[0],
    write: (text: string) =>
      fireEvent.change(screen.getByTestId(EDIT_TITLE_TEST_IDS.INPUT), { target: { value: text } }),
    submit: () => fireEvent.click(screen.getByTestId(EDIT_TITLE_TEST_IDS.EMPTY_SPACE)),
    isOpen: () => screen.queryByTestId(EDIT_TITLE_TEST_IDS.CONTAINER) !== null,
  };
}

it('saves a suggested title', async () => {
  const { draft, onEdited, lastEvent, write, submit, isOpen } = await edit();
  write('уборка кв');
  const { getSuggestionTestId } = EDIT_TITLE_TEST_DYNAMIC_IDS;
  fireEvent.click(await screen.findByTestId(getSuggestionTestId('Уборка квартиры')));
  expect(lastEvent()).toEqual({
    name: 'summary_title_tag_clicked',
    order_title_tag: 'Уборка квартиры',
    order_title: 'уборка кв',
  });
  submit();
  await waitFor(() => expect(isOpen()).toBe(false));
  expect(draft.title).toBe('Уборка квартиры');
  expect(onEdited).toHaveBeenCalledExactlyOnceWith({ oldTitle: 'Уборка', newTitle: 'Уборка квартиры' });
});

it('holds the focus until Escape closes it', async () => {
  const { isOpen } = await edit();
  const editor = screen.getByRole('dialog', { name: 'Название заказа' });
  expect(editor.contains(document.activeElement)).toBe(true);
  fireEvent.keyDown(screen.getByTestId(EDIT_TITLE_TEST_IDS.INPUT), { key: 'Escape' });
  expect(isOpen()).toBe(false);
});

it('keeps a title open that can not be ordered, until it is changed', async () => {
  const { lastEvent, write, submit, isOpen } = await edit();
  write('Гадание');
  submit();
  await screen.findByTestId('forbidden_service_info');
  expect(lastEvent()).toMatchObject({ name: 'summary_title_error', fail_type: 1, error_type: 'forbidden' });
  write('Гадание по');
  await waitFor(() => expect(screen.queryByTestId('forbidden_service_info')).toBeNull());
  expect(isOpen()).toBe(true);
});

it.each([
  ['Не сохранится', 'Что-то пошло не так, попробуйте еще раз'],
  ['Не название', 'Это не похоже на название'],
])('tells that "%s" was not saved', async (title, message) => {
  const { draft, onEdited, lastEvent, write, submit, isOpen } = await edit();
  const before = draft.title;
  write(title);
  submit();
  await screen.findByText(message);
  await waitFor(() => expect(isOpen()).toBe(false));
  expect(lastEvent()).toMatchObject({ name: 'summary_title_error', fail_type: 0, wanted_order_title: title });
  expect(onEdited).not.toHaveBeenCalled();
  expect(draft.title).toBe(before);
});

it('says so, and stays open, if a title could not be checked', async () => {
  vi.spyOn(logger, 'error').mockReturnValue();
  const { draft, stand, write, submit, isOpen } = await edit();
  write('Уборка квартиры');
  stand.fault({ operation: 'TolmSubmitValidation', kind: 'status', status: 500 });
  submit();
  await screen.findByText('Что-то пошло не так, попробуйте еще раз');
  expect(isOpen()).toBe(true);
  submit();
  await waitFor(() => expect(draft.title).toBe('Уборка квартиры'));
});

it('stays open if it was opened again while the last title was being saved', async () => {
  const { draft, stand, write, submit, isOpen } = await edit();
  stand.fault({ operation: 'SaveSummaryTitle', kind: 'slow', ms: 300 });
  write('Уборка дачи');
  submit();
  await screen.findByText('Секундочку...');
  fireEvent.click(screen.getByTestId(EDIT_TITLE_TEST_IDS.ARROW_BACK_TO_SUMMARY));
  fireEvent.click(screen.getByText('Уборка'));
  await waitFor(() => expect(screen.queryByText('Секундочку...')).toBeNull());
  expect(isOpen()).toBe(true);
  submit(); // the field still has the title from before, but nobody has written it
  await waitFor(() => expect(isOpen()).toBe(false));
  expect(draft.title).toBe('Уборка дачи');
});

it.each(['slow', 'hang'] as const)(
  'keeps the last of two titles if the first one is saved with "%s"',
  async (kind) => {
    const { draft, stand, write, submit, isSaving } = await edit();
    stand.fault({ operation: 'SaveSummaryTitle', kind, ms: 500 });
    if (kind === 'hang') vi.useFakeTimers({ shouldAdvanceTime: true });
    write('Уборка дачи');
    submit();
    await screen.findByText('Секундочку...');
    fireEvent.click(screen.getByTestId(EDIT_TITLE_TEST_IDS.ARROW_BACK_TO_SUMMARY));
    fireEvent.click(screen.getByText('Уборка'));
    write('Уборка гаража');
    fireEvent.keyDown(screen.getByTestId(EDIT_TITLE_TEST_IDS.INPUT), { key: 'Enter' });
    if (kind === 'hang') await act(() => vi.advanceTimersByTimeAsync(15_000));
    await waitFor(() => expect(draft.title).toBe('Уборка гаража'));
    await waitFor(() => expect(isSaving()).toBe(false));
    expect(draft.title).toBe('Уборка гаража');
  },
);

it('sends nothing for the old title, and nothing that is too long', async () => {
  const { draft, onEdited, write, submit, isOpen } = await edit();
  write('т'.repeat(120));
  submit();
  expect(isOpen()).toBe(true);
  write('Уборка');
  submit();
  await waitFor(() => expect(isOpen()).toBe(false));
  expect(onEdited).not.toHaveBeenCalled();
  expect(draft.title).not.toContain('ттт');
});
