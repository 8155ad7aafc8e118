import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Notifier } from '../state/Notifier';
import { applyNotification, initialState, type StrategyNotification } from '../state/strategyState';
import type { AuthWidgetEvents } from '../state/widgetEvents';
import type { FetchOptions } from '../strategy/fetchOptions';
import { GqlError, type GqlClient } from '../strategy/gqlClient';
import type { AuthStrategyUseResult, StrategyNotifications, SuccessResult } from '../strategy/types';
import { StrategyController } from './StrategyController';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const answerOf = (result: object): AuthStrategyUseResult => ({
  strategy: { strategyDescriptor: 'sign-in', stepDescriptor: 'step', name: 'phone', type: 'phone' },
  result: result as AuthStrategyUseResult['result'],
});
const aSuccess = (more: Partial<SuccessResult> = {}) =>
  answerOf({ __typename: 'AuthStrategyResultSuccess', answer: null, auth: null, step: null, ...more });
const pinStep = { __typename: 'AuthStrategyStepValidatePincode', resendDelay: 0 } as SuccessResult['step'];
const aRetry = (code: string) =>
  answerOf({ __typename: 'AuthStrategyResultRetry', answer: { errors: [{ code, message: '', param: '' }] } });

const phone = { type: 'phone', initialState: { phoneNumber: '+7 (901) 234-56-78' } } as const;
const code = ['AuthStrategyStepValidatePincode', { pincode: '4711' }] as const;

type Request = {
  variables: Record<string, unknown>;
  signal: AbortSignal;
  answer: (result: AuthStrategyUseResult | null) => Promise<void>;
  fail: (error: unknown) => Promise<void>;
};

/** A sign-in for which the test plays the server. `hears` lists all notifications in order. */
function aSignIn({
  loginUrlFetcher = async () => undefined,
}: Partial<Pick<FetchOptions, 'loginUrlFetcher'>> = {}) {
  const requests: Request[] = [];
  const hears: string[] = [];
  const state = { current: initialState };

  const send =
    (key: keyof GqlClient) =>
    (variables: object, { signal }: { signal?: AbortSignal } = {}) =>
      new Promise((resolve, reject) => {
        const settled =
          <Value>(settle: (value: Value) => void) =>
          async (value: Value) => {
            settle(value);
            await vi.advanceTimersByTimeAsync(0);
          };
        requests.push({
          variables: variables as Request['variables'],
          signal: signal!,
          answer: settled((result) => resolve({ [key]: result })),
          fail: settled(reject),
        });
      });
  const gqlClient = {
    authStrategyStart: send('authStrategyStart'),
    authStrategyUse: send('authStrategyUse'),
  } as GqlClient;

  const notifier = new Notifier<StrategyNotifications>();
  for (const name of [
    'startLoading',
    'stopLoading',
    'success',
    'error',
    'fatal',
    'goToStart',
    'descriptorsChanged',
  ] as const)
    notifier.on(name, (payload) => {
      const errors =
        'answer' in payload && payload.answer && 'errors' in payload.answer && payload.answer.errors;
      hears.push(errors ? `${name} ${errors[0]?.code}` : name);
      state.current = applyNotification(state.current, { name, payload } as StrategyNotification);
    });
  const eventNotifier = new Notifier<AuthWidgetEvents>();
  for (const name of ['strategyChosen', 'phoneChanged', 'emailChanged'] as const)
    eventNotifier.on(name, (payload) => void hears.push(`${name} ${Object.values(payload).join(' ')}`));

  const controller = new StrategyController({
    gqlClient,
    notifier,
    eventNotifier,
    config: {
      fetchOptions: { fetcher: fetch, loginUrlFetcher },
      currentHost: 'gate',
      defaultOrderCityId: 'vlto',
    },
  });
  return {
    controller,
    requests,
    hears,
    state,
    forget: () => void hears.splice(0),
    /** Starts an action and runs it until it needs the server. */
    act: (action: (controller: StrategyController) => Promise<void>) => {
      void action(controller);
      return vi.advanceTimersByTimeAsync(0);
    },
  };
}

it('signs in step by step, and moves on only with a session', async () => {
  const loginUrlFetcher = vi.fn(async () => void hears.push('session'));
  const { act, requests, hears, state, forget } = aSignIn({ loginUrlFetcher });

  await act((controller) => controller.startStrategy(phone));
  expect(requests[0]?.variables).toEqual({
    type: 'phone',
    initialState: { ...phone.initialState, currentHost: 'gate', defaultOrderCityId: 'vlto' },
  });
  await requests[0]!.answer(aSuccess({ step: pinStep }));
  expect(hears).toEqual([
    'strategyChosen phone 79012345678',
    'startLoading',
    'success',
    'stopLoading',
    'descriptorsChanged',
    'phoneChanged 79012345678',
  ]);
  expect(state.current).toMatchObject({ showType: 'step', step: pinStep, strategyDescriptor: 'sign-in' });

  forget();
  await act((controller) => controller.submitStep(...code));
  expect(requests[1]?.variables).toEqual({
    method: 'submitStep',
    strategyDescriptor: 'sign-in',
    payload: { AuthStrategyStepValidatePin: { pincode: '4711' }, stepDescriptor: 'step' },
  });
  await requests[1]!.answer(aSuccess({ auth: { loginUrl: 'http://login' } }));
  expect(loginUrlFetcher).toHaveBeenCalledWith('http://login', expect.anything());
  expect(hears).toEqual([
    'startLoading',
    'session',
    'success',
    'stopLoading',
    'descriptorsChanged',
    'descriptorsChanged',
  ]);
  expect(state.current).toMatchObject({ showType: 'finish', strategyDescriptor: null });
});

it.each([
  { phoneNumber: undefined, chosen: 'strategyChosen phone ', error: 'error EMPTY_PHONE' },
  { phoneNumber: '+7 901', chosen: 'strategyChosen phone 7901', error: 'error BAD_PHONE' },
])('asks no server about the phone number $phoneNumber', async ({ phoneNumber, chosen, error }) => {
  const { act, requests, hears } = aSignIn();
  await act((controller) => controller.startStrategy({ type: 'phone', initialState: { phoneNumber } }));
  expect(hears).toEqual([chosen, error]);
  expect(requests).toEqual([]);
});

const gqlError = (statusCode: number) => new GqlError('GQL_ERROR', [{ extensions: { statusCode } }]);
const unknownKind = answerOf({ __typename: 'AuthStrategyResultMaybe' });

it.each([
  [
    'a wrong code',
    { answer: aRetry('BAD_PINCODE') },
    ['error BAD_PINCODE', 'stopLoading', 'descriptorsChanged'],
  ],
  [
    'an answer that is too new',
    { answer: unknownKind },
    ['error FRONT_CATCHED', 'stopLoading', 'descriptorsChanged'],
  ],
  ['no answer', { answer: null }, ['error FRONT_NO_RESULT', 'stopLoading']],
  [
    'no network in a browser',
    { fail: new TypeError('Failed to fetch') },
    ['error FRONT_NETWORK_ERROR', 'stopLoading'],
  ],
  [
    'no network on a phone',
    { fail: new TypeError('Network request failed') },
    ['error FRONT_NETWORK_ERROR', 'stopLoading'],
  ],
  ['a refusal', { fail: gqlError(500) }, ['error FRONT_GQL_ERROR', 'stopLoading']],
  ['a locked account', { fail: gqlError(423) }, ['stopLoading']],
  [
    'a bad HTTP status',
    { fail: new Error('HTTP_ERROR_STATUS') },
    ['error FRONT_NETWORK_HTTP_ERROR_STATUS', 'stopLoading'],
  ],
  ['an answer that is no JSON', { fail: new SyntaxError('<html>') }, ['error FRONT_CATCHED', 'stopLoading']],
  [
    'a transport that gave up',
    { fail: Object.assign(new Error('Aborted'), { name: 'AbortError' }) },
    ['error FRONT_CATCHED', 'stopLoading'],
  ],
])('after %s the customer can go on', async (_what, outcome, expected) => {
  const { act, requests, hears, forget } = aSignIn();
  await act((controller) => controller.submitStep(...code));
  forget();
  await ('fail' in outcome ? requests[0]!.fail(outcome.fail) : requests[0]!.answer(outcome.answer));
  expect(hears).toEqual(expected);
});

it('stays on the code when the session cannot be had', async () => {
  const { act, requests, state } = aSignIn({ loginUrlFetcher: () => Promise.reject(new Error('spent')) });
  await act((controller) => controller.startStrategy(phone));
  await requests[0]!.answer(aSuccess({ step: pinStep }));
  await act((controller) => controller.submitStep(...code));
  await requests[1]!.answer(aSuccess({ auth: { loginUrl: 'http://login' } }));
  expect(state.current).toMatchObject({
    isLoading: false,
    showType: 'step',
    strategyDescriptor: 'sign-in',
    answer: { errors: [{ code: 'FRONT_CATCHED', originalMessage: 'spent' }] },
  });
});

it('drops what the customer no longer waits for, even if it arrives', async () => {
  const untilAborted = (_url: string, signal: AbortSignal) =>
    new Promise((_session, fail) => signal.addEventListener('abort', () => fail(new Error('Aborted'))));
  const { act, requests, hears, forget } = aSignIn({ loginUrlFetcher: untilAborted });

  await act((controller) => controller.submitStep(...code));
  await act((controller) => controller.restartStep());
  expect(requests.map(({ signal }) => signal.aborted)).toEqual([true, false]);
  forget();
  await requests[0]!.answer(aRetry('BAD_PINCODE'));
  expect(hears).toEqual([]);

  await requests[1]!.answer(aSuccess({ auth: { loginUrl: 'http://login' } }));
  forget();
  await act((controller) => controller.goToStart());
  expect(hears).toEqual(['goToStart']);
});

it('brings in a customer whose session is stored, whatever else was pressed', async () => {
  let store = () => {};
  const stored = new Promise<void>((resolve) => (store = resolve));
  const { act, controller, requests, hears, state, forget } = aSignIn({ loginUrlFetcher: () => stored });
  await act(() => controller.submitStep(...code));
  await requests[0]!.answer(aSuccess({ auth: { loginUrl: 'http://login' } }));
  await act(() => controller.goBack());
  forget();
  store();
  void stored.then(() => controller.goBack());
  await vi.advanceTimersByTimeAsync(0);
  expect(requests.map(({ signal }) => signal.aborted)).toEqual([true, true]);
  await requests[1]!.fail(new Error('Aborted'));
  expect(hears).toEqual(['success', 'stopLoading', 'descriptorsChanged', 'descriptorsChanged']);
  expect(state.current.showType).toBe('finish');
});

it('sends a code once that two taps submit at once', async () => {
  const { controller, requests } = aSignIn();
  void controller.submitStep(...code);
  void controller.submitStep(...code);
  await vi.advanceTimersByTimeAsync(0);
  expect(requests).toHaveLength(1);
});

it('goes back to an earlier step, else to the start', async () => {
  const { act, requests, hears, state, forget } = aSignIn();
  const goBack = () => act((controller) => controller.goBack());
  await goBack();
  await requests[0]!.answer(aSuccess({ step: pinStep }));
  expect(state.current).toMatchObject({ showType: 'step', strategyDescriptor: 'sign-in' });

  forget();
  await goBack();
  await requests[1]!.answer(null);
  expect(hears).toEqual(['startLoading', 'stopLoading', 'goToStart']);

  forget();
  await goBack();
  expect(requests[2]?.variables).toMatchObject({
    strategyDescriptor: null,
    payload: { stepDescriptor: null },
  });
  await requests[2]!.fail(new TypeError('Failed to fetch'));
  expect(hears).toEqual(['startLoading', 'error FRONT_NETWORK_ERROR', 'stopLoading', 'goToStart']);
  expect(state.current).toEqual(initialState);
});

it('does not throw the customer back to the start once something new has begun', async () => {
  const { act, requests, hears } = aSignIn();
  await act((controller) => controller.goBack());
  await act((controller) => controller.startStrategy(phone));
  await requests[0]!.fail(Object.assign(new Error('Aborted'), { name: 'AbortError' }));
  expect(hears).not.toContain('goToStart');
});

it('asks every second after a step that is completed elsewhere, until it hears or is stopped', async () => {
  const { act, requests, hears, forget } = aSignIn();
  const waitForIt = () => act((controller) => controller.waitForStepSubmit());
  await waitForIt();
  await vi.advanceTimersByTimeAsync(999);
  expect(requests).toHaveLength(0);
  await vi.advanceTimersByTimeAsync(1);
  expect(requests[0]?.variables).toMatchObject({ method: 'waitForStepSubmit' });
  await requests[0]!.answer(null);
  await vi.advanceTimersByTimeAsync(1000);
  await requests[1]!.fail(new TypeError('Failed to fetch'));
  expect(hears).toEqual(['error FRONT_NETWORK_ERROR']);

  forget();
  await vi.advanceTimersByTimeAsync(1000);
  await requests[2]!.answer(aRetry('DENIED'));
  expect(hears).toEqual(['error DENIED', 'descriptorsChanged', 'stopLoading']);
  await vi.advanceTimersByTimeAsync(5000);
  expect(requests).toHaveLength(3);

  await waitForIt();
  await act((controller) => controller.goToStart());
  await vi.advanceTimersByTimeAsync(5000);
  expect(requests).toHaveLength(3);
});
