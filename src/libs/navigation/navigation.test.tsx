import { createNavigationContainerRef, type ParamListBase, StackActions } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { type ReactNode, useEffect } from 'react';
import { beforeEach, expect, it, vi } from 'vitest';
import {
  createNavigatorWithErrorBoundary,
  ErrorBoundaryContextProvider,
  NavigationCommonContextProvider,
  NavigationCommonResetContainer,
  NavigationContainerConnected,
  ScreenPortal,
  ScreenPortalProvider,
  useVeltoNavigation,
  type VeltoNavigation,
} from '.';
import { ThemeProvider } from '../uikit-rn/theme';
import { insertScreenBeforeLast, removeLastScreens, removeScreenByName, removeScreens } from './stackRouter';

beforeEach(() => {
  vi.useFakeTimers();
  return () => vi.useRealTimers();
});

const Nothing = (): ReactNode => null;

/** A stack of the screens a to e that shows `a`; `shown` is the navigation of the screen on top. */
function open({ Broken = Nothing, onError = vi.fn() } = {}) {
  const Stack = createNavigatorWithErrorBoundary();
  const container = createNavigationContainerRef<ParamListBase>();
  const navigations = new Map<string, VeltoNavigation>();
  const Page = ({ route }: { route: { key: string } }) => {
    const navigation = useVeltoNavigation();
    useEffect(() => void navigations.set(route.key, navigation));
    return null;
  };
  render(
    <ErrorBoundaryContextProvider
      nativeModuleReloadApp={() => {}}
      versionInfo={{ app: null, build: null }}
      onError={onError}
    >
      <ThemeProvider>
        <NavigationCommonContextProvider>
          <NavigationContainerConnected ref={container}>
            <NavigationCommonResetContainer>
              <Stack.Navigator screenOptions={{ animation: 'none' }}>
                {['a', 'b', 'c', 'd', 'e'].map((name) => (
                  <Stack.Screen key={name} name={name} getComponent={() => Page} />
                ))}
                <Stack.Screen name="broken" getComponent={() => Broken} />
              </Stack.Navigator>
            </NavigationCommonResetContainer>
          </NavigationContainerConnected>
        </NavigationCommonContextProvider>
      </ThemeProvider>
    </ErrorBoundaryContextProvider>,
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
    /** Opens the routes, past the guard. */
    stack: (...names: string[]) =>
      names.forEach((name) => act(() => container.dispatch(StackActions.push(name)))),
    wait: (ms: number) => act(() => void vi.advanceTimersByTime(ms)),
  };
}

it.each([
  ['puts a route under the top one', insertScreenBeforeLast('e'), 'a b c b e d'],
  ['takes routes off the top', removeLastScreens(2), 'a b c'],
  ['never takes the last one', removeLastScreens(9), 'a'],
  ['takes out the uppermost of a name', removeScreenByName('b'), 'a b c d'],
  ['leaves the stack alone where there is none of that name', removeScreenByName('e'), 'a b c b d'],
  ['cuts routes out of the middle', removeScreens(1, 3), 'a d'],
])('%s', (_what, action, result) => {
  const { container, names, stack } = open();
  stack('b', 'c', 'b', 'd');
  act(() => container.dispatch(action));
  expect(names()).toBe(result);
});

it('opens one screen for two taps, and the next once the first has settled', () => {
  const { names, shown, wait } = open();
  const { navigate } = shown();
  act(() => navigate('b'));
  act(() => navigate('c'));
  expect(names()).toBe('a b');
  wait(700);
  act(() => shown().navigate('c'));
  expect(names()).toBe('a b');
  wait(50);
  act(() => shown().navigate('c'));
  expect(names()).toBe('a b c');
  wait(750);
  act(() => shown().navigate('a')); // further down: gone back to
  expect(names()).toBe('a');
});

it('never stays closed: not after a name that nobody knows, nor where nothing moves', () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const { names, shown, wait } = open();
  act(() => shown().navigate('unknown'));
  act(() => shown().goBack());
  act(() => shown().navigateWithRemoveLastScreens({ screen: 'a', removeCount: 0 }));
  wait(850);
  act(() => shown().navigate('b'));
  expect(names()).toBe('a b');
});

it('lets the follow-up of going back navigate', () => {
  const { names, shown, stack, wait } = open();
  stack('b', 'c');
  wait(750);
  const { goBack, navigate } = shown();
  act(() => goBack(() => navigate('d')));
  wait(10);
  expect(names()).toBe('a b d');
  act(() => shown().navigate('e'));
  expect(names()).toBe('a b d');
});

it.each<[string, (navigation: VeltoNavigation) => void, string]>([
  ['as if it had been below', ({ navigateAsGoBack }) => navigateAsGoBack('e'), 'a b c e'],
  [
    'in place of the last ones',
    (navigation) => navigation.navigateWithRemoveLastScreens({ screen: 'e', removeCount: 2 }),
    'a b e',
  ],
  ['afresh on top', (navigation) => navigation.removeScreenAndNavigate('b'), 'a c d b'],
  [
    'in place of the top and of some below',
    (navigation) => navigation.replaceWithRemoveScreens({ screen: 'e', startRemoveIndex: 1, removeCount: 2 }),
    'a e',
  ],
])('opens a screen %s', (_what, move, result) => {
  const { names, shown, stack, wait } = open();
  stack('b', 'c', 'd');
  wait(750);
  act(() => move(shown()));
  wait(100);
  expect(names()).toBe(result);
});

it('shows an apology in place of a stack in which a screen failed, and mends it', () => {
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

it('keeps one sheet a name: the later widget wins, and outlives the earlier', () => {
  const portals: string[] = [];
  const Widgets = ({ first, second }: { first: boolean; second: boolean }) => (
    <ScreenPortalProvider>
      {(entries) => {
        portals.splice(0, Infinity, ...entries.map(({ name, options }) => `${name} ${options?.title}`));
        return (
          <>
            {first && <ScreenPortal name="sheet" options={one} component={Nothing} />}
            {second && <ScreenPortal name="sheet" options={two} component={Nothing} />}
          </>
        );
      }}
    </ScreenPortalProvider>
  );
  const [one, two] = [{ title: '1' }, { title: '2' }];
  const { rerender } = render(<Widgets first second={false} />);
  expect(portals).toEqual(['sheet 1']);
  rerender(<Widgets first second />);
  expect(portals).toEqual(['sheet 2']);
  rerender(<Widgets first={false} second />);
  expect(portals).toEqual(['sheet 2']);
  expect(() => render(<ScreenPortal name="lost" component={Nothing} />)).toThrow(
    'Unexpected empty ScreenPortal',
  );
});
