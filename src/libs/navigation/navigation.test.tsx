import { CommonActions, createNavigationContainerRef, StackActions } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react';
import { type ReactNode, useEffect, useState } from 'react';
import { beforeEach, expect, it, vi } from 'vitest';
import { useMount } from '@core/hooks';
import { pressBack } from '@platform/back-button/browserBack';
import { Screens } from '../../../tests/Screens';
import { useWayBack } from '../uikit-rn/sheet/useWayBack';
import { ThemeProvider } from '../uikit-rn/theme';
import { leaveScreen } from './hardwareBack';
import { insertScreenBeforeLast, removeLastScreens, removeScreenByName, removeScreens } from './stackRouter';
import {
  type Navigation,
  type RootNavigator,
  type ScreenName,
  ScreenPortal,
  ScreenPortalProvider,
  SCREENS,
  useCustomHardwareBackButtonHandler,
  useScreenRemoval,
  USER_SETTINGS_STACK_ID,
  useVeltoNavigation,
  type VeltoNavigation,
} from '.';

beforeEach(() => {
  vi.useFakeTimers();
  return () => vi.useRealTimers();
});

const Nothing = (): ReactNode => null;

/** These tests use their own screens, each named by a letter. */
const to = (name: string) => name as ScreenName;

/** A stack of screens "a" to "e" that starts with "a". `shown` is the navigation of the top screen. */
function open({ Broken = Nothing, onError = vi.fn() } = {}) {
  const container = createNavigationContainerRef();
  const navigations = new Map<string, VeltoNavigation & { removeScreen: () => void }>();
  const Page = ({ route }: { route: { key: string } }) => {
    const navigation = useVeltoNavigation();
    const removeScreen = useScreenRemoval();
    useEffect(() => void navigations.set(route.key, { ...navigation, removeScreen }));
    return null;
  };
  render(
    <Screens container={container} onError={onError}>
      {(Stack) => (
        <>
          {['a', 'b', 'c', 'd', 'e'].map((name) => (
            <Stack.Screen key={name} name={to(name)} getComponent={() => Page} />
          ))}
          <Stack.Screen name={to('broken')} getComponent={() => Broken} />
        </>
      )}
    </Screens>,
    { wrapper: ThemeProvider },
  );
  return {
    container,
    onError,
    names: () =>
      container
        .getRootState()!
        .routes.map(({ name }) => name)
        .join(' '),
    shown: () => navigations.get(container.getCurrentRoute()!.key)!,
    /** Opens the routes immediately, bypassing the guard. */
    stack: (...names: string[]) =>
      names.forEach((name) => act(() => container.dispatch(StackActions.push(name)))),
    wait: (ms: number) => act(() => void vi.advanceTimersByTime(ms)),
  };
}

it.each([
  ['inserts a route below the top one', insertScreenBeforeLast('e'), 'a b c b e d'],
  ['removes routes from the top', removeLastScreens(2), 'a b c'],
  ['never removes the last one', removeLastScreens(9), 'a'],
  ['removes all routes of a name', removeScreenByName('b'), 'a c d'],
  ['changes nothing if no route has the name', removeScreenByName('e'), 'a b c b d'],
  ['closes nothing for a screen that is gone', { ...CommonActions.goBack(), source: 'e-1' }, 'a b c b d'],
  ['removes routes from the middle', removeScreens(1, 3), 'a d'],
])('%s', (_what, action, result) => {
  const { container, names, stack } = open();
  stack('b', 'c', 'b', 'd');
  act(() => container.dispatch(action));
  expect(names()).toBe(result);
});

it('opens one screen for two taps, and the next once the first has settled', () => {
  const { names, shown, wait } = open();
  const { navigate } = shown();
  act(() => navigate(to('b')));
  act(() => navigate(to('c')));
  expect(names()).toBe('a b');
  wait(700);
  act(() => shown().navigate(to('c')));
  expect(names()).toBe('a b');
  wait(50);
  act(() => shown().navigate(to('c')));
  expect(names()).toBe('a b c');
  wait(750);
  act(() => shown().navigate(to('a'))); // it is further down, so this goes back to it
  expect(names()).toBe('a');
});

it('opens nothing for a second tap on what has closed a screen', () => {
  const { names, shown, stack, wait } = open();
  stack('b');
  wait(750);
  act(() => shown().removeScreen());
  act(() => shown().navigate(to('c')));
  expect(names()).toBe('a');
  wait(750);
  act(() => shown().navigate(to('c')));
  expect(names()).toBe('a c');
});

/** Never runs: it makes the compiler fail if one of these calls is allowed. */
export function refusedCalls(velto: VeltoNavigation, navigation: Navigation): void {
  // @ts-expect-error -- no such screen
  velto.navigate('no/such/screen');
  // @ts-expect-error -- no such screen
  navigation.push('no/such/screen');
  // @ts-expect-error -- no such screen
  velto.getParent(USER_SETTINGS_STACK_ID)?.navigate('no/such/screen');
  // @ts-expect-error -- the address is missing
  velto.navigate(SCREENS.ROOT.WEBVIEW);
  // @ts-expect-error -- the address must be a string
  navigation.replace(SCREENS.ROOT.WEBVIEW, { url: 1 });
}

it('can navigate again after calls that changed nothing', () => {
  vi.spyOn(console, 'log').mockReturnValue(undefined);
  const { names, shown, wait } = open();
  act(() => shown().navigate(to('unknown')));
  act(() => shown().goBack());
  act(() => shown().navigateWithRemoveLastScreens({ screen: to('a'), removeCount: 0 }));
  wait(850);
  act(() => shown().navigate(to('b')));
  expect(names()).toBe('a b');
});

it('lets the callback of `goBack` navigate', () => {
  const { names, shown, stack, wait } = open();
  stack('b', 'c');
  wait(750);
  const { goBack, navigate } = shown();
  act(() => goBack(() => navigate(to('d'))));
  wait(10);
  expect(names()).toBe('a b d');
  act(() => shown().navigate(to('e')));
  expect(names()).toBe('a b d');
});

it.each<[string, (navigation: VeltoNavigation) => void, string, string]>([
  [
    'in place of several at the top',
    (navigation) => navigation.navigateWithRemoveLastScreens({ screen: to('e'), removeCount: 2 }),
    'a b e',
    'a b e',
  ],
  [
    'on top, and removes the older one of that name',
    (navigation) => navigation.removeScreenAndNavigate(to('b')),
    'a c d b',
    'a c d b',
  ],
  [
    'in place of the top one, removes some below it, and lets the new one navigate at once',
    (navigation) =>
      navigation.replaceWithRemoveScreens({ screen: to('e'), startRemoveIndex: 1, removeCount: 2 }),
    'a e',
    'a e c',
  ],
])('opens a screen %s', (_what, move, result, afterTaps) => {
  const { names, shown, stack, wait } = open();
  stack('b', 'c', 'd');
  wait(750);
  act(() => move(shown()));
  wait(100);
  expect(names()).toBe(result);
  act(() => shown().navigate(to('c')));
  act(() => shown().navigate(to('d')));
  expect(names()).toBe(afterTaps);
});

it('gives the back button to the screen in sight alone', () => {
  const focus = { isFocused: () => false };
  const onBack = vi.fn();
  renderHook(() => useCustomHardwareBackButtonHandler(focus, onBack));
  expect([pressBack(), onBack.mock.calls.length]).toEqual([false, 0]);
  focus.isFocused = () => true;
  expect([pressBack(), onBack.mock.calls.length]).toEqual([true, 1]);
});

it.each<[string, StackNavigationOptions, boolean, string]>([
  ['closes the screen', {}, false, 'a'],
  ['is left to what has opened on the screen', {}, true, 'a b'],
  [
    "can't leave a screen that can't be swiped away, as while it publishes",
    { gestureEnabled: false },
    false,
    'a b',
  ],
  [
    'closes a screen with a gesture of its own',
    { gestureEnabled: false, presentation: 'transparentModal' },
    false,
    'a',
  ],
])("VoiceOver's gesture for going back %s", (_what, options, isHandled, result) => {
  const { container, names, stack } = open();
  const hasHandled = vi.fn(() => isHandled);
  renderHook(() => useWayBack({ isOpen: true, onBack: hasHandled }));
  stack('b');
  act(() => leaveScreen({ navigation: container.current!, options }));
  expect([names(), hasHandled.mock.calls.length]).toEqual([result, 1]);
});

it("lets a screen close after the browser's back button, however often it was pressed", async () => {
  const { container, names, shown, stack } = open();
  stack('b');
  vi.stubGlobal('event', new PopStateEvent('popstate'));
  const onBack = vi.fn();
  // A sheet that has already slid out of sight closes its screen during the same press.
  onBack.mockImplementationOnce(() => queueMicrotask(shown().removeScreen));
  renderHook(() => useWayBack({ isOpen: true, onBack }));
  await act(async () => container.goBack());
  expect([names(), onBack.mock.calls.length]).toEqual(['a', 1]);
});

it('draws a screen below the top one before it goes back to it, so that the top one slides away', () => {
  const { names, shown, stack, wait } = open();
  stack('b', 'c');
  act(() => shown().navigateAsGoBack(to('e')));
  expect(names()).toBe('a b e c');
  wait(0);
  expect(names()).toBe('a b e');
});

it('shows an error instead of a stack with a crashed screen, until it is reset', () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  let isBroken = true;
  const Broken = () => {
    if (isBroken) throw new Error('broken');
    return <>mended</>;
  };
  const { container, names, onError, stack } = open({ Broken });
  stack('broken');
  expect(screen.getByText('У нас что-то сломалось')).toBeTruthy();
  expect(onError).toHaveBeenCalledOnce();

  isBroken = false;
  fireEvent.click(screen.getByRole('button', { name: 'Попробовать еще раз' }));
  expect(screen.getByText('mended')).toBeTruthy();
  expect(names()).toBe('a broken');

  isBroken = true;
  stack('broken');
  act(() => container.goBack());
  isBroken = false;
  act(() => container.goBack());
  expect(screen.queryByText('У нас что-то сломалось')).toBeNull();
});

it('opens a sheet of a screen that stays as it is, and draws only the sheet when its content changes', () => {
  const onMount = vi.fn();
  const onNavigatorRender = vi.fn();
  function Chooser() {
    useMount(onMount);
    const { navigate } = useVeltoNavigation();
    const [count, setCount] = useState(1);
    return (
      <>
        <ScreenPortal name="sheet_1">{() => `${count} chosen`}</ScreenPortal>
        <button onClick={() => navigate('sheet_1')}>Choose</button>
        <button onClick={() => setCount(2)}>Another</button>
      </>
    );
  }
  const declareScreens = (Stack: RootNavigator) => {
    onNavigatorRender();
    return <Stack.Screen name={to('a')} getComponent={() => Chooser} />;
  };
  render(<Screens>{declareScreens}</Screens>, { wrapper: ThemeProvider });
  fireEvent.click(screen.getByText('Choose'));
  expect(screen.getByText('1 chosen')).toBeTruthy();
  onNavigatorRender.mockReset();
  fireEvent.click(screen.getByText('Another'));
  expect(screen.getByText('2 chosen')).toBeTruthy();
  expect(onNavigatorRender).not.toHaveBeenCalled();
  expect(onMount).toHaveBeenCalledOnce();
});

it('keeps one sheet for each name: the one that was declared last', () => {
  const portals: string[] = [];
  const Widgets = ({ first, second }: { first: boolean; second: boolean }) => (
    <ScreenPortalProvider>
      {(entries) => {
        portals.splice(0, Infinity, ...entries.map(({ name, options }) => `${name} ${options?.title}`));
        return (
          <>
            {first && <ScreenPortal name="sheet_1" options={one} component={Nothing} />}
            {second && <ScreenPortal name="sheet_1" options={two} component={Nothing} />}
          </>
        );
      }}
    </ScreenPortalProvider>
  );
  const [one, two] = [{ title: '1' }, { title: '2' }];
  const { rerender } = render(<Widgets first second={false} />);
  expect(portals).toEqual(['sheet_1 1']);
  rerender(<Widgets first second />);
  expect(portals).toEqual(['sheet_1 2']);
  rerender(<Widgets first={false} second />);
  expect(portals).toEqual(['sheet_1 2']);
  expect(() => render(<ScreenPortal name="lost_1" component={Nothing} />)).toThrow(
    'Unexpected empty ScreenPortal',
  );
});

it.each<[string, (navigation: VeltoNavigation) => void]>([
  ['opens a screen', ({ navigate }) => navigate(to('e'))],
  ['opens a screen below itself', ({ navigateAsGoBack }) => navigateAsGoBack(to('e'))],
  ['removes screens', (left) => left.navigateWithRemoveLastScreens({ screen: to('e'), removeCount: 1 })],
  ['goes back', ({ goBack }) => goBack()],
])('a screen that was covered or left no longer %s', (_what, navigate) => {
  const { container, names, shown, stack, wait } = open();
  stack('b', 'c');
  const late = shown();
  stack('d');
  wait(900);
  act(() => navigate(late));
  wait(900);
  expect(names()).toBe('a b c d');
  act(() => container.dispatch(removeLastScreens(2)));
  wait(900);
  act(() => navigate(late));
  wait(900);
  expect(names()).toBe('a b');
});

it.each([
  ['before a navigation', 0],
  ['between its removal and its replacement', 50],
])('a screen that is left %s replaces nothing', (_when, after) => {
  const { container, names, shown, stack, wait } = open();
  stack('b');
  wait(900);
  const left = shown();
  const back = () => act(() => container.goBack()); // the system's back
  if (after === 0) back();
  act(() => left.replaceWithRemoveScreens({ screen: to('e'), startRemoveIndex: 1, removeCount: 0 }));
  wait(after);
  if (after > 0) back();
  wait(150);
  expect(names()).toBe('a');
});
