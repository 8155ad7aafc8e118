import { act, render, renderHook } from '@testing-library/react';
import type { ComponentType, ReactNode } from 'react';
import { expect, it, vi } from 'vitest';
import { fetchLoginUrl, fetchWithAuthentication, getToken } from '@core/network';
import { withStand } from '../../../../tests/withStand';
import { allowedEvents } from '../state/widgetEvents';
import type { StepOf } from '../strategy/types';
import { buildWidgetSetting } from './buildWidgetSetting';
import { useResendDelay } from './steps/useCountdownTimer';
import type { AuthWidgetProps, UiElementProps, UiElements } from './types';
import { AuthWidget } from '.';

type Slot = keyof UiElementProps;

/**
 * A widget whose components only draw their names. `show` checks that a component is visible and returns its props.
 */
function aWidget(settings: Partial<AuthWidgetProps['settings']> = {}, more: Partial<AuthWidgetProps> = {}) {
  const given: Partial<UiElementProps> = {};
  const part = <Name extends Slot>(name: Name) =>
    function Part(props: UiElementProps[Name]) {
      Object.assign(given, { [name]: props });
      return (
        <>
          {name} {(props as { children?: ReactNode }).children}
        </>
      );
    } as ComponentType<UiElementProps[Name]>;
  const uiElements: UiElements = {
    ErrorFallback: part('ErrorFallback'),
    WidgetWrapper: part('WidgetWrapper'),
    StrategySelector: part('StrategySelector'),
    PinStep: part('PinStep'),
    MobileIdStep: part('MobileIdStep'),
    RegistrationStep: part('RegistrationStep'),
    Finish: part('Finish'),
  };
  const events: string[] = [];
  const logger = { error: vi.fn<() => void>(), info: vi.fn<() => void>(), fatal: vi.fn<() => void>() };
  const props: AuthWidgetProps = {
    settings: {
      baseUrl: 'http://stand/brel/v2',
      fetchOptions: { fetcher: fetchWithAuthentication, loginUrlFetcher: fetchLoginUrl },
      logger,
      availableStrategies: ['phone'],
      ...settings,
    },
    uiElements,
    subscribers: Object.fromEntries(allowedEvents.map((name) => [name, () => void events.push(name)])),
    ...more,
  };
  const { container, rerender, unmount } = render(<AuthWidget {...props} />);
  return {
    given,
    events,
    logger,
    unmount,
    rerender: () => rerender(<AuthWidget {...props} templateSettings={{}} />),
    text: () => container.textContent,
    show: <Name extends Slot>(name: Name): UiElementProps[Name] => {
      expect(container.textContent).toBe(name === 'ErrorFallback' ? `${name} ` : `WidgetWrapper ${name} `);
      return given[name]!;
    },
  };
}

const start = (phoneNumber: string) => ({ type: 'phone', initialState: { phoneNumber } }) as const;

it('signs a customer in, and waits for the app before it moves on', async () => {
  const { world } = withStand({ isSignedIn: false });
  const app = { token: null as string | null, isReady: () => {}, hasPassed: vi.fn<() => void>() };
  const subscribers: AuthWidgetProps['subscribers'] = {
    async accountLoggedInWithoutRegistration() {
      app.token = await getToken();
      await new Promise<void>((resolve) => (app.isReady = resolve));
    },
    strategyPassed: app.hasPassed,
  };
  const { show, rerender, unmount } = aWidget({}, { subscribers });
  await act(() => show('StrategySelector').startStrategy(start('+7 (900)')));
  expect(show('StrategySelector').errors).toMatchObject([{ param: 'phoneNumber' }]);
  await act(() => show('StrategySelector').startStrategy(start(world.customers[0]!.phone)));
  expect(show('PinStep')).toMatchObject({ resendDelay: 30, errors: [], isLoading: false });

  rerender();
  await act(() => show('PinStep').onSubmit('0000'));
  expect(show('PinStep').errors).toMatchObject([{ code: 'BAD_PINCODE', param: 'pincode' }]);
  await act(async () => {
    void show('PinStep').onSubmit(world.codes.at(-1)!.code);
    await expect.poll(() => app.token).toBeTruthy();
  });
  expect(show('PinStep').isLoading).toBe(true);

  unmount(); // like an app that already shows its main screen
  app.isReady();
  await expect.poll(() => app.hasPassed).toHaveBeenCalledOnce();
});

it('leaves no session behind when the customer goes back while it is fetched', async () => {
  const { world } = withStand({ isSignedIn: false });
  const { fetch } = globalThis;
  let arrive = () => {};
  const isFetched = vi.fn<() => void>();
  vi.stubGlobal('fetch', async (address: string, init: RequestInit) => {
    const response = await fetch(address, init);
    if (!address.includes('/auth/login')) return response;
    isFetched();
    await new Promise<void>((arrived) => (arrive = arrived));
    init.signal?.throwIfAborted();
    return response;
  });
  const { show, given } = aWidget();
  await act(() => show('StrategySelector').startStrategy(start(world.customers[0]!.phone)));
  await act(async () => {
    const submitted = show('PinStep').onSubmit(world.codes.at(-1)!.code);
    await expect.poll(() => isFetched).toHaveBeenCalled();
    await given.WidgetWrapper!.goBack();
    arrive();
    await submitted;
  });
  show('StrategySelector');
  expect(await getToken()).toBeNull();
});

it('registers a newcomer, and tells the app of every step', async () => {
  const { world } = withStand({ world: 'newcomer', isSignedIn: false });
  const { show, events, unmount } = aWidget();
  await act(() => show('StrategySelector').startStrategy(start('+7 901 234-56-78')));
  await act(() => show('PinStep').onResend());
  await act(() => show('PinStep').onSubmit(world.codes.at(-1)!.code));
  await act(() => show('RegistrationStep').onSubmit({ name: ' ' }));
  expect(show('RegistrationStep').errors).toMatchObject([{ param: 'name' }]);
  await act(() => show('RegistrationStep').onSubmit({ name: 'Нина' }));
  show('Finish');
  expect(world.customers.at(-1)).toMatchObject({ name: 'Нина', phone: '79012345678' });
  unmount();
  expect(events).toEqual([
    'widgetShown',
    'stepShown',
    'strategyChosen',
    'stepShown',
    'phoneChanged',
    'stepShown',
    'repeatSmsCodeClicked',
    'stepSubmitted',
    'stepShown',
    'errorReceived',
    'stepSubmitted',
    'accountRegistered',
    'strategyPassed',
    'widgetDisposed',
  ]);
});

it('goes on by itself once the number is confirmed elsewhere', async () => {
  withStand({ isSignedIn: false });
  vi.useFakeTimers();
  const { show } = aWidget();
  const pass = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));
  await act(() => show('StrategySelector').startStrategy(start('+7 900 000-00-01')));
  await pass(1999);
  expect(show('MobileIdStep')).toMatchObject({ resendDelay: 29, isLoading: false, errors: [] });
  await pass(1);
  show('RegistrationStep');
});

it('lets the customer of a locked account try again, and says nothing', async () => {
  withStand({ isSignedIn: false });
  vi.spyOn(console, 'error').mockImplementation(() => {}); // the stand logs it
  const { show, events } = aWidget();
  await act(() => show('StrategySelector').startStrategy(start('+7 900 000-00-02')));
  expect(show('StrategySelector')).toMatchObject({ isLoading: false, errors: [] });
  expect(events).not.toContain('errorReceived');
});

const strategy = { strategyDescriptor: 'a', stepDescriptor: 'b', name: null, type: 'phone' } as const;
/** The server answers every request with this result. */
const answering = (result: object) => ({
  fetchOptions: {
    fetcher: async () => Response.json({ data: { authStrategyStart: { strategy, result } } }),
    loginUrlFetcher: async () => {},
  },
});

it('begins anew after a failure that it has no picture for', async () => {
  const { show, logger, events } = aWidget(
    answering({ __typename: 'AuthStrategyResultError', answer: null }),
  );
  vi.spyOn(console, 'error').mockImplementation(() => {}); // React logs it too
  await act(() => show('StrategySelector').startStrategy(start('+7 901 234-56-78')));
  const { resetErrorBoundary } = show('ErrorFallback');
  expect(logger.error).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({ error: new Error('no fatal ui element') }),
    'AuthWidget critical error',
  );
  act(resetErrorBoundary);
  expect(show('StrategySelector')).toMatchObject({ errors: [], isLoading: false });
  expect(events.slice(-3)).toEqual(['widgetDisposed', 'widgetShown', 'stepShown']);
});

it('reports once a step that it does not know, and leaves the way back', async () => {
  const step = { __typename: 'AuthStrategyStepDance' };
  const result = { __typename: 'AuthStrategyResultSuccess', answer: null, auth: null, step };
  const { show, given, text, rerender, logger, events } = aWidget(answering(result));
  await act(() => show('StrategySelector').startStrategy(start('+7 901 234-56-78')));
  rerender();
  expect(text()).toBe('WidgetWrapper ');
  expect(given.WidgetWrapper?.showType).toBe('step');
  expect(events.filter((name) => name === 'errorReceived')).toHaveLength(1);
  expect(logger.info).toHaveBeenCalledExactlyOnceWith(
    { event: { action: 'errorReceived', category: 'authWidget' } },
    'unsupported step with __typename AuthStrategyStepDance',
  );
});

it('counts down to the next code, anew for each step', () => {
  vi.useFakeTimers();
  const aStep = (resendDelay: number | null) =>
    ({ resendDelay }) as StepOf<'AuthStrategyStepValidatePincode'>;
  const { result, rerender } = renderHook(useResendDelay, { initialProps: aStep(2999) });
  const pass = (ms: number) => act(() => void vi.advanceTimersByTime(ms));
  expect(result.current).toBe(2);
  pass(1000);
  expect(result.current).toBe(1);
  rerender(aStep(2999));
  expect(result.current).toBe(2);
  pass(5000);
  expect(result.current).toBe(0);
  rerender(aStep(60_000));
  vi.setSystemTime(Date.now() + 50_000); // while using another app
  pass(1000);
  expect(result.current).toBe(9);
  rerender(aStep(null));
  expect([result.current, vi.getTimerCount()]).toEqual([0, 0]);
});

it('lays the settings over its own, and offers only what is ready', () => {
  const settings: AuthWidgetProps['settings'] = {
    logger: { error() {}, info() {}, fatal() {} },
    fetchOptions: { fetcher: fetchWithAuthentication, loginUrlFetcher: fetchLoginUrl },
  };
  expect(buildWidgetSetting(settings)).toMatchObject({
    availableStrategies: ['vk', 'fb', 'linkVk', 'linkFb', 'yandex', 'phone', 'changePhone'],
    defaultOrderCityId: 'vlto',
  });
  expect(
    buildWidgetSetting({
      ...settings,
      availableStrategies: ['phone', 'google'],
      abTests: { successDesign: 'none' },
    }),
  ).toMatchObject({
    availableStrategies: ['phone'],
    abTests: { useMobileId: false, successDesign: 'none' },
  });
});
