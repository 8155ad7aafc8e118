import { QueryClient } from '@tanstack/react-query';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import * as analytics from '@core/analytics';
import { logger } from '@core/logger';
import { GqlHttpError, setToken } from '@core/network';
import * as identifiers from '@entities/device-identifiers';
import * as kit from '@libs/uikit-rn';
import { issueToken } from '../../../../stand/auth/sessions';
import { aCustomer } from '../../../../stand/client/customers';
import { makeWorld } from '../../../../stand/world';
import { useWizardRunMutation } from '../api/WizardRun.generated';
import { type Answer, bindAnswers } from '../model';
import { PlayerSession } from './PlayerSession';

type Sent = {
  input: Record<string, unknown>;
  signal: AbortSignal;
  reply: (reply: object) => void;
  fail: (error: unknown) => void;
};

const text = (value: string): Answer[] => [{ type: 'AnswerText', text: value, unit: null }];
const show = (id: number, fields: object = {}) => ({
  sessionId: 's',
  events: [],
  errors: [],
  result: {
    type: 'Show',
    wizardMeta: '{"page":"new"}',
    answers: [],
    node: {
      id,
      version: 2,
      type: 'Slide',
      tags: ['Wishes'],
      methods: [],
      questions: [1, 2].map((question) => ({ id: id * 10 + question, type: 'Text', checks: [] })),
    },
    ...fields,
  },
});

let sent: Sent[] = [];
let client: QueryClient;
const onClose = vi.fn();
const event = vi.fn();
const toast = vi.fn();

beforeEach(() => {
  sent = [];
  client = new QueryClient();
  for (const mock of [onClose, event, toast]) mock.mockReset();
  vi.spyOn(analytics, 'registerEvent').mockImplementation(event);
  vi.spyOn(kit, 'showToast').mockImplementation(toast);
  vi.spyOn(logger, 'error').mockImplementation(() => {});
  vi.spyOn(identifiers, 'getAdvertisingIDs').mockResolvedValue({
    idfa: '',
    advertisingId: '',
    appsflyerId: 'uid',
  });
  vi.spyOn(useWizardRunMutation, 'fetcher').mockImplementation(({ input }) => (context) => {
    const signal = context!.signal!;
    return new Promise((resolve, reject) => {
      signal.addEventListener('abort', () => reject(new DOMException('', 'AbortError')));
      sent.push({ input, signal, reply: (wizardRun) => resolve({ wizardRun } as never), fail: reject });
    });
  });
});

const settle = () => new Promise((resolve) => setTimeout(resolve));
// Otherwise, a step without a response would show a toast 30 seconds later, in another test. Each response can lead to
// another step.
afterEach(async () => {
  vi.useRealTimers();
  for (const { reply } of sent) {
    reply({});
    await settle();
  }
});
const last = () => sent.at(-1)!;
const methods = () => sent.map(({ input }) => input.method);

function startSession(method?: string, sessionId = '') {
  const parameters = { nodeId: 7, domain: 'VOVERO' } as const;
  const session = new PlayerSession(client, { parameters, sessionId, method }, onClose, {
    from_section: 'summary',
  });
  session.startAction();
  return session;
}

/** A session showing slide 1, with questions 11 and 12. */
async function openSession(method: string | undefined = 'EditSlide') {
  const session = startSession(method);
  await vi.waitFor(() => expect(sent).toHaveLength(1));
  last().reply(show(1));
  await settle();
  return session;
}

it('sends each step with what it needs, and nothing else', async () => {
  const session = await openSession('Resume');
  const marketingData = { idfa: '', advertisingId: '', appsflyerId: 'uid' };
  const parameters = { nodeId: 7, domain: 'VOVERO', marketingData };
  const answers = [{ questionId: 11, answers: text('кран') }];
  expect(last().input).toEqual({ method: 'Resume', sessionId: '', parameters });
  const given = session.changeAnswers(bindAnswers(11, text('кран')));
  session.presubmitAction(given);
  await settle();
  expect(last().input).toEqual({ method: 'Presubmit', sessionId: 's', nodeId: 1, answers, parameters });
  last().reply(show(1, { answers }));
  await settle();
  session.submitAction();
  await settle();
  expect(last().input).toEqual({
    method: 'Submit',
    sessionId: 's',
    nodeId: 1,
    answers,
    parameters: { ...parameters, nodeId: 1 },
  });
  last().reply({ ...show(2), sessionId: '' });
  await settle();
  session.returnAction();
  await settle();
  expect(last().input).toEqual({ method: 'Return', sessionId: 's', nodeId: 2 });
  last().reply(show(1));
  await settle();
  session.customAction('Restart');
  await settle();
  expect(last().input).toEqual({ method: 'Restart', sessionId: 's', parameters });
});

it('keeps what was answered after a step had left, and of two steps only the newer', async () => {
  const session = await openSession();
  session.presubmitAction(session.changeAnswers(bindAnswers(11, text('кр'))));
  await settle();
  session.changeAnswers(bindAnswers(11, text('кран')));
  last().reply(
    show(1, {
      answers: [
        { questionId: 11, answers: text('кр') },
        { questionId: 12, answers: text('ванная') },
      ],
    }),
  );
  await settle();
  expect(session.getSnapshot().wizard?.answersByQuestionId).toEqual({ 11: text('кран'), 12: text('ванная') });
  session.presubmitAction();
  await settle();
  const overtaken = last();
  session.submitAction();
  await settle();
  expect(overtaken.signal.aborted).toBe(true);
  // The field that lost focus when "next" was pressed only reports its text now.
  session.presubmitAction(session.changeAnswers(bindAnswers(11, text('кран'))));
  expect(last().signal.aborted).toBe(false);
  last().reply(show(2));
  await settle();
  expect(session.changeAnswers(bindAnswers(11, text('поздно')))).toEqual({});
});

it('says what is missing although the answer to an earlier step comes after that', async () => {
  const session = await openSession();
  session.presubmitAction(session.changeAnswers(bindAnswers(11, [])));
  await settle();
  session.setErrors([{ questionId: 11, message: 'Ответьте' }]);
  last().reply(show(1));
  await settle();
  expect(session.getSnapshot().wizard?.errors).toHaveLength(1);
  session.presubmitAction();
  await settle();
  last().reply(show(1));
  await settle();
  expect(session.getSnapshot().wizard?.errors).toEqual([]);
});

it('tells the server of everything before a step that carries no answers, also of a text without a blur', async () => {
  const session = await openSession();
  const release = session.holdField(() => session.changeAnswers(bindAnswers(12, text('дверь'))));
  session.returnAction();
  release();
  await settle();
  expect(last().input).toMatchObject({
    method: 'Presubmit',
    answers: [{ questionId: 12, answers: text('дверь') }],
  });
  expect(session.getSnapshot().slideLoading).toBe(true);
  last().reply(show(1));
  await settle();
  expect(methods()).toEqual(['EditSlide', 'Presubmit', 'Return']);
  expect(session.getSnapshot().slideLoading).toBe(true);
  last().fail(new TypeError('Network request failed'));
  await settle();
  expect(session.getSnapshot().slideLoading).toBe(false);
});

it.each([
  { isOnline: true, told: ['Что-то пошло не так'], closes: 0 },
  { isOnline: false, told: [], closes: 1 }, // the app says that for all requests
])('says that a step was lost, if there is a network: $isOnline', async ({ isOnline, told, closes }) => {
  vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(isOnline);
  const session = await openSession();
  session.presubmitAction();
  await settle();
  last().fail(new TypeError('Network request failed')); // nobody waits for this one
  await settle();
  expect(toast).not.toHaveBeenCalled();
  session.submitAction();
  await settle();
  last().fail(new TypeError('Network request failed'));
  await settle();
  expect(toast.mock.calls.map(([words]) => words as string)).toEqual(told);
  expect(session.getSnapshot()).toMatchObject({ slideLoading: false, wizard: { node: { id: 1 } } });

  session.customAction('CloseWizard');
  await settle();
  last().fail(new TypeError('Network request failed'));
  await settle();
  expect(onClose).toHaveBeenCalledTimes(closes);
});

it.each([
  { what: 'closes after the message', method: 'Resume', closes: 1 },
  { what: 'does not close twice', method: 'Resume', isLeft: true, closes: 0 },
  { what: 'stays open after any other first step', method: 'EditSlide', closes: 0 },
])('says that the server failed to open a session, and $what', async ({ method, isLeft, closes }) => {
  vi.useFakeTimers();
  const session = startSession(method);
  await vi.advanceTimersByTimeAsync(100);
  last().fail(new GqlHttpError(500));
  await vi.advanceTimersByTimeAsync(2900);
  expect(toast).toHaveBeenCalledOnce();
  expect(onClose).not.toHaveBeenCalled();
  if (isLeft) void session.saveAtClose();
  await vi.advanceTimersByTimeAsync(200);
  expect(onClose).toHaveBeenCalledTimes(closes);
});

it('waits half a minute for a step, and can then repeat it', async () => {
  vi.useFakeTimers();
  const session = startSession();
  await vi.advanceTimersByTimeAsync(29_000);
  expect(session.getSnapshot().slideLoading).toBe(true);
  await vi.advanceTimersByTimeAsync(1500);
  expect(session.getSnapshot()).toMatchObject({ slideLoading: false, wizard: null });
  session.startAction();
  await vi.advanceTimersByTimeAsync(100);
  last().reply(show(1));
  await vi.advanceTimersByTimeAsync(100);
  expect(session.getSnapshot()).toMatchObject({ slideLoading: false, wizard: { node: { id: 1 } } });
});

it('sends a text that is still being typed when the app goes away: the system may end it there', async () => {
  const session = await openSession();
  session.holdField(() => session.changeAnswers(bindAnswers(11, text('кран'))));
  session.saveField();
  await settle();
  expect(last().input).toMatchObject({
    method: 'Presubmit',
    answers: [{ questionId: 11, answers: text('кран') }],
  });
});

it('leaves a slide only with the address that is being looked up for it', async () => {
  const session = await openSession();
  let find = () => {};
  const lookup = new Promise<void>((done) => (find = done));
  void session.expectAnswer(() =>
    lookup.then(() => session.changeAnswers(bindAnswers(12, text('Тверская, 1')))),
  );
  session.returnAction();
  await settle();
  expect(methods()).toEqual(['EditSlide']);
  find();
  await settle();
  expect(last().input).toMatchObject({
    method: 'Presubmit',
    answers: [{ questionId: 12, answers: text('Тверская, 1') }],
  });
});

it('leaves the address alone if a map comes to rest while its sheet is closing', async () => {
  const session = await openSession();
  void session.saveAtClose();
  const look = vi.fn(async () => {});
  await session.expectAnswer(look);
  expect(look).not.toHaveBeenCalled();
});

it('saves a closed sheet without an address that takes too long to find, and leaves it alone from then on', async () => {
  const session = await openSession();
  vi.useFakeTimers();
  let find = () => {};
  const lookup = new Promise<void>((done) => (find = done));
  void session.expectAnswer(() =>
    lookup.then(() => session.presubmitAction(session.changeAnswers(bindAnswers(12, text('Тверская, 1'))))),
  );
  const closing = session.saveAtClose();
  await vi.advanceTimersByTimeAsync(5100);
  last().reply({ result: { type: 'Ok' } });
  await closing;
  find();
  await vi.advanceTimersByTimeAsync(100);
  expect(methods()).toEqual(['EditSlide', 'CloseEditSlide']);
});

it('leaves no slide whose answers did not get through', async () => {
  const session = await openSession();
  session.changeAnswers(bindAnswers(11, text('кран')));
  session.returnAction();
  await settle();
  last().fail(new TypeError('Network request failed'));
  await settle();
  expect(methods()).toEqual(['EditSlide', 'Presubmit']);
  expect(session.getSnapshot()).toMatchObject({ slideLoading: false, wizard: { node: { id: 1 } } });
});

it('sends the last answers of a closed sheet until they get through, and only then opens the next one', async () => {
  const session = await openSession();
  session.presubmitAction(session.changeAnswers(bindAnswers(11, text('кр'))));
  await settle();
  session.changeAnswers(bindAnswers(11, text('кран')));
  void session.saveAtClose();
  startSession('EditSlide', 's');
  last().reply(show(1));
  await settle();
  last().fail(new TypeError('Network request failed'));
  await vi.waitFor(() => expect(sent).toHaveLength(4), 2000);
  const answers = [{ questionId: 11, answers: text('кран') }];
  expect(last().input).toMatchObject({ method: 'Presubmit', answers });
  last().reply(show(1));
  await settle();
  expect(methods().slice(4)).toEqual(['CloseEditSlide']);
  last().reply({ result: { type: 'Ok' } });
  await settle();
  expect(methods().slice(5)).toEqual(['EditSlide']);
});

/**
 * Responds to all steps by itself. Each session has one slide. Saving fails with `server.failure`, if there is one, or
 * is refused.
 */
function startServer() {
  const server = { failure: undefined as unknown, refuses: false, saved: {} as Record<string, unknown> };
  vi.spyOn(useWizardRunMutation, 'fetcher').mockImplementation(({ input }) => async () => {
    const { sessionId, answers } = input;
    if (answers && server.failure) throw server.failure;
    if (answers && server.refuses) return { wizardRun: { result: { type: 'Fail' } } } as never;
    if (answers) server.saved[sessionId] = answers;
    return { wizardRun: { ...show(1, { answers: server.saved[sessionId] ?? [] }), sessionId } } as never;
  });
  return server;
}

async function openOwnSession(sessionId: string) {
  const session = startSession('EditSlide', sessionId);
  await vi.waitFor(() => expect(session.getSnapshot().wizard).toBeTruthy(), 3000);
  return session;
}
const answerWith = (value: string) => [{ questionId: 11, answers: text(value) }];
const comeOnline = () => window.dispatchEvent(new Event('online'));

it('keeps the answers of each closed session until the server has them', async () => {
  const server = startServer();
  const saved = vi.fn();
  const failures = { a: new GqlHttpError(503), b: [{ message: 'Try again later' }] };
  for (const [id, failure] of Object.entries(failures)) {
    server.failure = failure;
    const session = await openOwnSession(id);
    session.changeAnswers(bindAnswers(11, text(id)));
    await session.saveAtClose(saved);
  }
  comeOnline(); // the server still fails
  await settle();
  expect([server.saved, saved.mock.calls.length, toast.mock.calls.length]).toEqual([{}, 2, 2]);
  server.failure = undefined;
  await vi.waitFor(() => expect(saved).toHaveBeenCalledTimes(4), 2000);
  expect(server.saved).toEqual({ a: answerWith('a'), b: answerWith('b') });
  server.saved = {};
  comeOnline();
  await settle();
  expect(server.saved).toEqual({});
});

it('saves again if the network returns during a failing attempt', async () => {
  const server = startServer();
  server.failure = new TypeError('Network request failed');
  const session = await openOwnSession('a');
  session.changeAnswers(bindAnswers(11, text('кран')));
  const closing = session.saveAtClose();
  comeOnline();
  await closing;
  server.failure = undefined;
  await vi.waitFor(() => expect(server.saved).toEqual({ a: answerWith('кран') }), 2000);
});

it('shows unsaved answers when their session opens again, and then only saves the newer ones', async () => {
  const server = startServer();
  server.failure = new TypeError('Network request failed');
  const first = await openOwnSession('a');
  first.changeAnswers(bindAnswers(11, text('old')));
  await first.saveAtClose();
  const second = await openOwnSession('a');
  expect(second.getSnapshot().wizard?.answersByQuestionId).toEqual({ 11: text('old') });
  second.changeAnswers(bindAnswers(11, text('new')));
  server.failure = undefined;
  comeOnline();
  await settle();
  expect(server.saved).toEqual({});
  await second.saveAtClose();
  expect(server.saved).toEqual({ a: answerWith('new') });
});

it('forgets the answers of a closed session that the server refuses', async () => {
  const server = startServer();
  server.refuses = true;
  const session = await openOwnSession('a');
  session.changeAnswers(bindAnswers(11, text('кран')));
  await session.saveAtClose();
  server.refuses = false;
  comeOnline();
  const next = await openOwnSession('a');
  expect([server.saved, next.getSnapshot().wizard?.answersByQuestionId]).toEqual([{}, {}]);
});

it('saves answers only on behalf of the customer who gave them', async () => {
  const signIn = (id: string) => setToken(issueToken(makeWorld(), aCustomer({ id })));
  const server = startServer();
  await signIn('42');
  const session = await openOwnSession('a');
  session.changeAnswers(bindAnswers(11, text('кран')));
  await signIn('43');
  const saved = vi.fn();
  await session.saveAtClose(saved);
  const ofAnother = await openOwnSession('a');
  expect(ofAnother.getSnapshot().wizard?.answersByQuestionId).toEqual({});
  expect([server.saved, saved.mock.calls.length, toast.mock.calls.length]).toEqual([{}, 1, 0]);
  await signIn('42');
  comeOnline();
  await vi.waitFor(() => expect(server.saved).toEqual({ a: answerWith('кран') }));
});

it('saves the slide once, after all steps of the app, and calls back in any case', async () => {
  const session = await openSession();
  const saved = vi.fn();
  session.submitAction();
  await settle();
  void session.saveAtClose(saved);
  void session.saveAtClose(saved);
  await settle();
  expect(methods()).toEqual(['EditSlide', 'Submit']);
  last().reply(show(2));
  await settle();
  expect(last().input).toMatchObject({ method: 'CloseEditSlide', nodeId: 2, sessionId: 's' });
  expect(saved).not.toHaveBeenCalled();
  last().fail(new Error('500'));
  await settle();
  expect(saved).toHaveBeenCalledOnce();
  expect(onClose).not.toHaveBeenCalled();
});

it.each([
  { when: 'on a slide', open: () => openSession() },
  {
    when: 'before any slide',
    async open() {
      const session = startSession();
      await vi.waitFor(() => expect(sent).toHaveLength(1));
      return session;
    },
  },
])('closes when the server ends the session $when, and then only calls back', async ({ open }) => {
  const session = await open();
  const saved = vi.fn();
  session.submitAction();
  await settle();
  const count = sent.length;
  last().reply({
    events: [{ type: 'OrderCreated' }, {}, { type: 'ShowSummaryVoverO' }],
    result: { type: 'Ok' },
  });
  await settle();
  expect(onClose).toHaveBeenCalledOnce();
  expect(session.getSnapshot().slideLoading).toBe(true); // nothing else may show while the sheet closes
  void session.saveAtClose(saved);
  await settle();
  expect(saved).toHaveBeenCalledOnce();
  expect(sent).toHaveLength(count);
});

it('shows a refusal where it belongs, and keeps the slide', async () => {
  const session = await openSession();
  session.submitAction();
  await settle();
  const errors = [{ message: 'A' }, { questionId: 11, message: 'C' }, { questionId: null, message: 'B' }];
  last().reply({ events: [{ type: 'CloseWizard' }], errors, result: { type: 'Fail' } });
  await settle();
  expect(toast).toHaveBeenCalledExactlyOnceWith('A\nB', expect.objectContaining({ design: 'danger' }));
  expect(session.getSnapshot().wizard).toMatchObject({ node: { id: 1 }, errors: [errors[1]], events: [] });
  expect(onClose).not.toHaveBeenCalled();
});

it('counts the beginning of a text once for each visit to its slide', async () => {
  const session = await openSession();
  session.changeAnswers(bindAnswers(11, text('к')));
  session.changeAnswers(bindAnswers(11, text('кр')));
  expect(event).toHaveBeenCalledExactlyOnceWith('wizard_input_begun', {
    page: 'new',
    wizard_slide_id: 1,
    wizard_slide_version: 2,
    wizard_session_id: 's',
    wizard_question_id: 11,
    wizard_answer_value: 'к',
    event_key: '11',
    tags: ['Wishes'],
    from_section: 'summary',
  });
  session.customAction('Skip');
  await settle();
  for (const next of [1, 2]) {
    last().reply(show(next)); // the answer is saved first
    await settle();
  }
  session.customAction('Restart');
  await settle();
  last().reply(show(1));
  await settle();
  session.changeAnswers(bindAnswers(11, text('к')));
  expect(event).toHaveBeenCalledTimes(2);
});

it.each([
  ['first step', 'EditSlide'],
  ['saving', 'Presubmit'],
])('opens again soon, though the %s of the last session gets no answer', async (_what, silent) => {
  const session = silent === 'EditSlide' ? startSession(silent, 's') : await openSession();
  session.changeAnswers(bindAnswers(11, text('кран')));
  await vi.waitFor(() => expect(sent).toHaveLength(1));
  vi.useFakeTimers();
  void session.saveAtClose();
  await vi.advanceTimersByTimeAsync(100);
  expect(methods()).toContain(silent);
  startSession('Start', 's');
  await vi.advanceTimersByTimeAsync(6000);
  vi.useRealTimers();
  expect(methods()).toContain('Start');
});
