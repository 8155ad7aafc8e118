import { expect, it } from 'vitest';
import type { StrategyNotifications, SuccessResult } from '../strategy/types';
import { EventTranslation } from './EventTranslation';
import { FrontError, getFrontErrorFromException, wrapStrategyErrorInAnswer } from './frontError';
import { Notifier } from './Notifier';
import { applyNotification, initialState, type StrategyState } from './strategyState';
import { allowedEvents, type AuthWidgetEvents } from './widgetEvents';

it('tells the important handlers first, each after the one before, and stops at a failure', async () => {
  const notifier = new Notifier<{ rings: { at: number } }>();
  const heard: string[] = [];
  const hear = (name: string) => async (payload: object) => {
    await Promise.resolve();
    heard.push(`${name} ${JSON.stringify(payload)}`);
  };
  notifier.setBaseParams({ by: 'Anna', at: 0 });
  notifier.on('rings', hear('last'), 0);
  notifier.on('rings', hear('first'));
  notifier.on('rings', hear('second'), 100);
  notifier.on('rings', () => notifier.clearHandlers(), 50);
  await notifier.notify('rings', { at: 7 });
  await notifier.notify('rings', { at: 8 });
  const payload = '{"by":"Anna","at":7}';
  expect(heard).toEqual([`first ${payload}`, `second ${payload}`, `last ${payload}`]);

  notifier.on('rings', () => Promise.reject(new Error('deaf')));
  notifier.on('rings', hear('never'));
  await expect(notifier.notify('rings', { at: 9 })).rejects.toThrow('deaf');
  expect(heard).toHaveLength(3);
});

const pinStep = { __typename: 'AuthStrategyStepValidatePincode' } as SuccessResult['step'];
const errors = { answer: { errors: [{ code: 'BAD_PINCODE', message: 'Неверный код', param: 'pincode' }] } };
const atCode: StrategyState = {
  ...initialState,
  ...errors,
  showType: 'step',
  step: pinStep,
  strategyDescriptor: 'a',
};
const aSuccess = (more: Partial<SuccessResult>) =>
  ({
    __typename: 'AuthStrategyResultSuccess',
    answer: null,
    auth: null,
    step: null,
    ...more,
  }) as SuccessResult;

it('clears the errors with a new step, and refuses new ones after the end', () => {
  expect(applyNotification(atCode, { name: 'success', payload: aSuccess({ step: pinStep }) })).toEqual({
    ...atCode,
    answer: null,
  });
  const finished = applyNotification(atCode, { name: 'success', payload: aSuccess({}) });
  expect(finished).toMatchObject({ showType: 'finish', answer: null, strategyDescriptor: undefined });
  const failed = applyNotification(atCode, { name: 'fatal', payload: errors });
  expect(failed).toMatchObject({ showType: 'fatal', step: null, ...errors });
  for (const state of [finished, failed])
    expect(() => applyNotification(state, { name: 'error', payload: errors })).toThrow('wrong state');
  expect(applyNotification(atCode, { name: 'goToStart', payload: {} })).toEqual(initialState);
});

function translated() {
  const engine = new Notifier<StrategyNotifications>();
  const events = new Notifier<AuthWidgetEvents>();
  const told: unknown[][] = [];
  for (const name of allowedEvents) events.on(name, (payload) => void told.push([name, payload]));
  const translation = new EventTranslation();
  translation.listenTo(engine);
  translation.speakThrough(events);
  translation.describe({ from_section: 'auth_page' }, { from: 'order' });
  return { engine, events, told };
}
const register = { __typename: 'AuthStrategyAnalyticEventRegister', type: null } as const;
const mobileId = { __typename: 'AuthStrategyAnalyticEventMobileIdVerified', type: null } as const;
const answerOf = (...list: (typeof register | typeof mobileId)[]) =>
  ({ __typename: 'AuthStrategySuccessAnswer', events: list }) as const;

it.each([
  ['a step', { step: pinStep }, ['stepShown pin']],
  [
    'a confirmed step before another',
    { step: pinStep, answer: answerOf(mobileId) },
    ['stepSubmitted mobileId', 'stepShown pin'],
  ],
  ['a sign-in', {}, ['accountLoggedInWithoutRegistration', 'strategyPassed']],
  ['a registration', { answer: answerOf(register) }, ['accountRegistered register', 'strategyPassed']],
])('tells the app of %s', async (_what, result, expected) => {
  const { engine, told } = translated();
  await engine.notify('success', aSuccess(result));
  const names = told.map(([name, payload]) =>
    [name, (payload as { auth_widget_step_id?: string }).auth_widget_step_id].filter(Boolean).join(' '),
  );
  expect(names).toEqual(expected);
});

it('says with each event where in the sign-in it happened', async () => {
  const { engine, events, told } = translated();
  await events.notify('strategyChosen', { auth_type: 'phone', phone: '7' });
  await engine.notify('success', aSuccess({ step: pinStep }));
  await engine.notify('descriptorsChanged', { strategyDescriptor: 'a', stepDescriptor: 'b' });
  await engine.notify('error', {
    answer: {
      errors: [errors.answer.errors[0]!, { code: '', message: 'и ещё' }, { code: null, message: null }],
    },
  });
  expect(told.at(-1)).toEqual([
    'errorReceived',
    {
      from_section: 'auth_page',
      from: 'order',
      auth_type: 'phone',
      auth_widget_step_id: 'pin',
      descriptor_id: 'a',
      message: 'Неверный код,и ещё,',
      extra: { code: 'BAD_PINCODE', originalMessage: undefined },
    },
  ]);
});

it('keeps the words of a check and finds its own for everything else', () => {
  const check = new FrontError({ code: 'BAD_PHONE', message: 'Проверьте номер', param: 'phoneNumber' });
  expect(getFrontErrorFromException(check)).toBe(check);
  expect(wrapStrategyErrorInAnswer(check).answer?.errors).toEqual([
    { code: 'BAD_PHONE', message: 'Проверьте номер', param: 'phoneNumber', originalMessage: undefined },
  ]);
  expect(getFrontErrorFromException(new Error('GQL_ERROR'))).toMatchObject({
    code: 'FRONT_GQL_ERROR',
    message: 'Что-то пошло не так. Попробуйте повторить попытку позже.',
    originalMessage: 'GQL_ERROR',
    originalError: 'Error',
  });
  expect(wrapStrategyErrorInAnswer(new FrontError({ message: 'Ой' })).answer?.errors?.[0]?.code).toBe(
    'CATCHED',
  );
});
