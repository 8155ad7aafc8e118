import { useQuery } from '@tanstack/react-query';
import { act, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, it, vi } from 'vitest';
import { wait } from '@core/waiting';
import { openScreen } from '../../../tests/openScreen';
import { SCREENS } from './screens';
import { useFreshOnFocus } from './useFreshOnFocus';

const { MAIN_SCREEN, SPLASH_PAGE, TOLM_SCREEN } = SCREENS.ROOT;

it('fetches for whoever comes back, not while the screens above give way to others', async () => {
  const fetchFacts = vi.fn(async () => 'facts');
  function Below() {
    useQuery({ queryKey: ['facts'], queryFn: fetchFacts });
    useFreshOnFocus(['facts']);
    return null;
  }
  const { navigation } = openScreen(Below, {
    name: MAIN_SCREEN,
    others: (Stack) => <Stack.Screen name={TOLM_SCREEN} getComponent={() => () => null} />,
  });
  await waitFor(() => expect(fetchFacts).toHaveBeenCalledOnce());
  act(() => navigation.navigate(TOLM_SCREEN));
  act(() => navigation.goBack());
  await act(() => wait(50));
  act(() => navigation.navigate(TOLM_SCREEN));
  await act(() => wait(200));
  expect(fetchFacts).toHaveBeenCalledOnce();
  act(() => navigation.goBack());
  await waitFor(() => expect(fetchFacts).toHaveBeenCalledTimes(2));
});

it('asks again for whoever comes back before the last answer, which may be too old', async () => {
  const answers: ((facts: string) => void)[] = [];
  const fetchFacts = () => new Promise<string>((answer) => void answers.push(answer));
  function Below() {
    const { data } = useQuery({ queryKey: ['facts'], queryFn: fetchFacts });
    useFreshOnFocus(['facts'], { onlyOnReturn: true });
    return <Text>{data}</Text>;
  }
  const { navigation } = openScreen(Below, {
    name: MAIN_SCREEN,
    others: (Stack) => <Stack.Screen name={TOLM_SCREEN} getComponent={() => () => null} />,
  });
  const leaveAndReturn = () => {
    act(() => navigation.navigate(TOLM_SCREEN));
    act(() => navigation.goBack());
  };
  await waitFor(() => expect(answers).toHaveLength(1));
  for (const _time of ['once', 'twice']) {
    leaveAndReturn();
    await act(() => wait(200));
  }
  answers[0]!('at first');
  await screen.findByText('at first');
  expect(answers).toHaveLength(2);
  leaveAndReturn();
  await waitFor(() => expect(answers).toHaveLength(3));
  answers[2]!('now');
  answers[1]!('before');
  await screen.findByText('now');
});

it('fetches when a screen comes to light that a link has opened below another one', async () => {
  const fetchFacts = vi.fn(async () => 'facts');
  function Below() {
    useQuery({ queryKey: ['facts'], queryFn: fetchFacts });
    useFreshOnFocus(['facts'], { onlyOnReturn: true });
    return null;
  }
  const { navigation } = openScreen(() => null, {
    name: SPLASH_PAGE,
    others: (Stack) => (
      <>
        <Stack.Screen name={MAIN_SCREEN} getComponent={() => Below} />
        <Stack.Screen name={TOLM_SCREEN} getComponent={() => () => null} />
      </>
    ),
  });
  act(() => navigation.resetRoot({ index: 1, routes: [{ name: MAIN_SCREEN }, { name: TOLM_SCREEN }] }));
  await act(() => wait(200));
  expect(fetchFacts).toHaveBeenCalledOnce();
  act(() => navigation.goBack());
  await waitFor(() => expect(fetchFacts).toHaveBeenCalledTimes(2));
});
