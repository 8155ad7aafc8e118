import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { Linking } from 'react-native';
import { expect, it, vi } from 'vitest';
import * as analytics from '@core/analytics';
import { SCREENS } from '@libs/navigation';
import { openScreen } from '../../../tests/openScreen';
import { createBackInZozStack } from './createBackInZozStack';

const { BACK_IN_ZOZ, EMPTY } = SCREENS.ROOT;

it.each<[string, string[], string | undefined, object]>([
  ['nothing', [], undefined, { cancel_reasons: [] }],
  ['no text without its tick', [], 'Привычнее', { cancel_reasons: [] }],
  ['a tick without a text', ['Свой вариант'], undefined, { cancel_reasons: ['other'] }],
  [
    'reasons in the order of the first touch',
    [
      'Медленно работает',
      'Старое приложение нравится больше',
      'Медленно работает',
      'Медленно работает',
      'Свой вариант',
    ],
    'Привычнее',
    { cancel_reasons: ['slow', 'oldApp', 'other'], cancel_reason_text: 'Привычнее' },
  ],
])(
  'tells %s, and opens the former app though the network never answers',
  async (_what, ticks, text, answer) => {
    const events = vi.spyOn(analytics, 'registerEvent');
    vi.spyOn(analytics, 'sendEventsForceAsync').mockReturnValue(new Promise(() => {}));
    const openURL = vi.spyOn(Linking, 'openURL').mockRejectedValue(new Error('No such app'));
    const { navigation, openNames } = openScreen(() => null, { others: createBackInZozStack });
    await waitFor(() => expect(openNames()).toEqual([EMPTY]));
    act(() => navigation.navigate(BACK_IN_ZOZ, { fromSection: 'main_screen' }));

    const field = await screen.findByPlaceholderText('Свой вариант');
    const from = { from_section: 'main_screen' };
    expect(events).toHaveBeenCalledWith('return_to_legacy_reason_shown', from);
    for (const name of ticks) fireEvent.click(screen.getByRole('checkbox', { name }));
    if (text) fireEvent.change(field, { target: { value: text } });
    vi.useFakeTimers();
    fireEvent.click(screen.getByRole('button', { name: 'Вернуться' }));
    expect(events).toHaveBeenLastCalledWith('return_to_legacy_clicked', { ...answer, ...from });
    await act(() => vi.advanceTimersByTimeAsync(4900));
    expect(openURL).not.toHaveBeenCalled();
    await act(() => vi.advanceTimersByTimeAsync(200));
    vi.useRealTimers();
    expect(openURL).toHaveBeenCalledExactlyOnceWith(
      expect.stringMatching(/^rarazavi:\/\/[^/]+\/backInOldZoz$/),
    );
    expect(openNames()).toEqual([EMPTY, BACK_IN_ZOZ]);
  },
);
