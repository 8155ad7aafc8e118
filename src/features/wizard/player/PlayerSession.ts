import type { QueryClient } from '@tanstack/react-query';
import type { WizardDomainsEnum, wizardRunInput } from '@contract/inputs.generated';
import { logger } from '@core/logger';
import { getSignedInCustomer, isAbortError, isNetworkConnectionError, requireCustomer } from '@core/network';
import { onceForEach } from '@core/onceForEach';
import { giveUpAfter, wait } from '@core/waiting';
import { getAdvertisingIDs } from '@entities/device-identifiers';
import { showToast } from '@libs/uikit-rn';
import { abortAfter, isOnline, onOnline } from '@platform/network';
import { useWizardRunMutation, type WizardRunMutation } from '../api/WizardRun.generated';
import {
  type AnswersByQuestionId,
  collectAnalytics,
  EVENTS,
  mapErrorsToAnalytics,
  NODE_METHODS,
  type QuestionAnswers,
  RESPONSE_TYPES,
  type ShowResult,
  validateAnswers,
  validateCommon,
  type WizardAnalyticsEvent,
  type WizardError,
  type WizardEvent,
  type WizardResult,
} from '../model';
import { findAssumedDays } from '../questions/date-time/assumedDay';
import { withoutPassedDays } from '../questions/date/dateAnswers';
import { getRFCDate } from '../questions/date/days';
import { createSlideAnalytics, type SlideEvent } from './slideAnalytics';
import { SLIDE_SWAP_TIME } from './slideSwap';

const { SUBMIT, RETURN, PRESUBMIT, RESUME, CLOSE_EDIT_SLIDE, CHANGE_WIZARD, CLOSE_WIZARD } =
  NODE_METHODS.TYPES;

/** In milliseconds. Advertising IDs must not delay the first slide for longer than this. */
const ADVERTISING_IDS_TIMEOUT = 1500;
/** In milliseconds. After this, a step without a response counts as lost, and the customer can try again. */
const STEP_TIMEOUT = 30_000;
/** If answers could not be saved, a closed session sends them once more after this delay. */
const SAVE_AGAIN_AFTER = 1000;
/** In milliseconds. A connection can fail silently, so steps that wait for others continue after this time. */
const LONGEST_WAIT = 5000;
/** In milliseconds. If a session can't be resumed, its sheet closes after this, so that the reason can be read. */
const CLOSE_AFTER_FAILURE = 3000;
/** Closed sessions with something left to save. They are only kept in memory. */
const unsavedSessions = onceForEach((_client: QueryClient) => new Set<PlayerSession>());

export type SessionParameters = {
  /** The slide requested by the caller. */
  nodeId: number;
  domain: WizardDomainsEnum;
  marketingData?: Awaited<ReturnType<typeof getAdvertisingIDs>>;
};
export type SessionSettings = {
  readonly parameters: SessionParameters;
  readonly sessionId: string;
  readonly method?: string;
};
export type SessionEvents = readonly (WizardEvent | null)[];

/** The last slide from the server, with what the customer has done on it since. */
export type WizardState = ShowResult & {
  answersByQuestionId: AnswersByQuestionId;
  errors: readonly WizardError[];
  events: SessionEvents;
};

export type Snapshot = {
  /** Null until a slide has loaded. */
  readonly wizard: WizardState | null;
  readonly settings: SessionSettings;
  /** The customer is waiting for a step. */
  readonly slideLoading: boolean;
  /** The slide has stopped moving. Before that, the second of two quick taps would skip it. */
  readonly hasLanded: boolean;
};

type Reply = NonNullable<WizardRunMutation['wizardRun']>;
type Step = Omit<wizardRunInput, 'sessionId'>;

/** The answers in the form that steps contain: without empty ones, and sorted by question ID. */
export const prepareAnswers = (answers: AnswersByQuestionId) =>
  Object.entries(answers)
    .filter(([, given]) => given.length > 0)
    .map(([id, given]) => ({ questionId: Number(id), answers: [...given] }))
    .toSorted((a, b) => a.questionId - b.questionId);

/** Whether the server has ended the session, so that there is nothing left to show or save. */
export const needAutoClosePlayer = (events: SessionEvents): boolean =>
  events.some((event) => event?.type === EVENTS.SHOW_SUMMARY_VOVERO || event?.type === EVENTS.CLOSE_WIZARD);

/** The IDs are useful, but not worth making a customer wait. */
async function findMarketingData() {
  const found = await giveUpAfter(ADVERTISING_IDS_TIMEOUT, getAdvertisingIDs()).catch(() => undefined);
  return found ?? { idfa: '', advertisingId: '', appsflyerId: '' };
}

/**
 * One session of the questionnaire. It sends a step for each of the customer's actions, and keeps the slide that
 * comes back. It always uses the latest answers: if the customer leaves a field by pressing a button, neither may
 * lose the other's answers. It continues after its screen has closed, until everything is saved.
 */
export class PlayerSession {
  private snapshot: Snapshot;
  private readonly listeners = new Set<() => void>();
  /** The running request. A newer one cancels it, and its response is then ignored. */
  private running: AbortController | undefined;
  /** The step the customer is waiting for. */
  private awaited: Promise<void> | undefined;
  /** Questions answered after the last request was sent. */
  private answeredSince = new Set<string>();
  /** The errors on the slide when the last request was sent. */
  private errorsBefore: readonly WizardError[] | undefined;
  /** Some answers haven't been confirmed by the server. */
  private isUnsaved = false;
  private commitFocused: (() => void) | undefined;
  private lookup: Promise<unknown> | undefined;
  private previousSlide = { id: 0, version: 0 };
  private landing: ReturnType<typeof setTimeout> | undefined;
  private closing: ReturnType<typeof setTimeout> | undefined;
  /**
   * There is nothing left to save: the server has ended the session, perhaps before any slide, or a newer one has
   * taken over its answers.
   */
  private hasEnded = false;
  private hasClosed = false;
  /** The customer knows that this closed session couldn't be saved. It doesn't repeat that each time it tries again. */
  private hasToldFailure = false;
  /** The running attempt to save a closed session. */
  private saving: Promise<void> | undefined;
  private onDataSavedAtClose: (() => void) | undefined;
  private stopAwaitingNetwork: (() => void) | undefined;
  private track: ReturnType<typeof createSlideAnalytics>;
  /**
   * The customer who gave these answers. If somebody else has signed in, they must not be saved on that person's
   * behalf.
   */
  private customerId: string | undefined;

  constructor(
    private readonly queryClient: QueryClient,
    settings: SessionSettings,
    /** Asks the screen to close. */
    private readonly onClose: () => void,
    private readonly additionalAnalyticsData?: object,
  ) {
    this.snapshot = { wizard: null, settings, slideLoading: true, hasLanded: true };
    this.track = createSlideAnalytics(additionalAnalyticsData);
  }

  readonly getSnapshot = (): Snapshot => this.snapshot;
  readonly subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  /** The first step. It can be repeated if no slide has come. */
  readonly startAction = (): void => {
    const { method = RESUME, parameters } = this.snapshot.settings;
    void this.perform({ method, parameters }, this.prepare());
  };

  /** Stores new answers locally, and returns all the slide's answers, including the new ones. */
  readonly changeAnswers = (change: QuestionAnswers): AnswersByQuestionId => {
    const { wizard } = this.snapshot;
    // A field on the previous slide may only lose focus now, when the next slide is already shown.
    if (!wizard?.node.questions?.some(({ id }) => id === change.questionId)) return this.answers;
    const answers = { ...wizard.answersByQuestionId, [change.questionId]: change.answers };
    this.answeredSince.add(String(change.questionId));
    this.isUnsaved = true;
    this.changeWizard({ errors: [], answersByQuestionId: answers });
    this.trackAll(collectAnalytics({ node: wizard.node, answers }, change));
    return answers;
  };

  readonly setErrors = (errors: readonly WizardError[]): void => this.changeWizard({ errors });

  /** Sends the slide's answers to the server while the customer continues. */
  readonly presubmitAction = (answers = this.answers): void => {
    // If a field loses focus because "next" was pressed, it must not cancel the step started by that press.
    if (this.awaited || this.hasEnded) return;
    void this.presubmit(answers);
  };

  readonly submitAction = (given?: AnswersByQuestionId): void => {
    let answers = this.commitField() ? this.answers : (given ?? this.answers);
    this.analyticsAction({ name: 'wizard_next_slide_clicked' });
    const { node } = this;
    if (!node) return;
    const today = getRFCDate(new Date());
    for (const assumed of findAssumedDays(node, answers, today)) answers = this.changeAnswers(assumed);
    answers = withoutPassedDays(node, answers, today);
    const errors = validateAnswers({ node, answersState: answers });
    if (errors.length > 0) {
      this.trackAll(mapErrorsToAnalytics(errors, node));
      this.setErrors(errors);
      return;
    }
    const parameters = { ...this.snapshot.settings.parameters, nodeId: node.id };
    void this.perform({ method: SUBMIT, nodeId: node.id, answers: prepareAnswers(answers), parameters });
  };

  readonly returnAction = (): void => {
    const { id, version } = this.previousSlide;
    this.analyticsAction({
      name: 'wizard_prev_slide_clicked',
      wizard_prev_slide_id: id,
      wizard_prev_slide_version: version,
    });
    const back = this.node?.methods.find(({ place }) => place === NODE_METHODS.PLACES.PREV)?.type;
    if (back === CHANGE_WIZARD || back === CLOSE_WIZARD) this.customAction(back);
    else void this.perform({ method: RETURN, nodeId: this.node?.id ?? null });
  };

  readonly customAction = (method: string): void => {
    const done = this.perform({ method, parameters: this.snapshot.settings.parameters });
    // Without a network the sheet closes by itself. What the server doesn't know yet is sent later.
    if (method === CLOSE_WIZARD) void done.then(() => this.closeIfOffline());
  };

  /** Leaves the open slide unchanged. Resolves when its step has finished. */
  readonly closeEditSlide = (): Promise<void> => {
    this.analyticsAction({ name: 'wizard_slide_closed' });
    const { parameters } = this.snapshot.settings;
    return this.perform({ method: CLOSE_EDIT_SLIDE, nodeId: this.node?.id, parameters });
  };

  readonly analyticsAction = (event: SlideEvent): void => {
    const { wizard, settings } = this.snapshot;
    if (wizard) this.track(event, { ...wizard, sessionId: settings.sessionId });
  };

  /**
   * While a field is focused, only the field knows its text. It registers a function that adds the text to the
   * answers, for anything that takes the field away. The returned function unregisters it.
   */
  readonly holdField = (commit: () => void): (() => void) => {
    this.commitFocused = commit;
    return () => {
      if (this.commitFocused === commit) this.commitFocused = undefined;
    };
  };

  /**
   * The customer has chosen something that `look` turns into an answer. Everything that leaves the slide waits for
   * this. Nothing more is looked up while the sheet is closing: a map may only come to rest then, and the summary
   * wouldn't show the new answer.
   */
  readonly expectAnswer = async <Result>(look: () => Promise<Result>): Promise<Result | undefined> => {
    if (this.hasClosed) return undefined;
    const lookup = look();
    this.lookup = lookup;
    return lookup;
  };

  /** Saves the focused field as if it had lost focus. */
  readonly saveField = (): void => {
    this.commitField();
    if (this.isUnsaved) this.presubmitAction();
  };

  /**
   * Call this when the screen closes for any reason. Saves the open slide after all the app's other steps, and then
   * calls back. If that fails or takes too long, it calls back anyway, and again once the server has the answers:
   * they are sent when the network returns or the session opens again.
   */
  readonly saveAtClose = async (onDataSavedAtClose?: () => void): Promise<void> => {
    if (this.hasClosed) return;
    this.hasClosed = true;
    clearTimeout(this.closing);
    this.onDataSavedAtClose = onDataSavedAtClose;
    this.commitField(); // now, while the field still exists
    const unsaved = unsavedSessions(this.queryClient).add(this);
    this.stopAwaitingNetwork = onOnline(() => void this.saveOnline());
    await giveUpAfter(STEP_TIMEOUT, this.save());
    if (unsaved.has(this)) onDataSavedAtClose?.();
  };

  /** Tries to save a closed session. */
  readonly save = (): Promise<void> => {
    this.saving ??= this.finish().finally(() => {
      this.saving = undefined;
    });
    return this.saving;
  };

  private get node() {
    return this.snapshot.wizard?.node;
  }
  private get answers(): AnswersByQuestionId {
    return this.snapshot.wizard?.answersByQuestionId ?? {};
  }

  private change(change: Partial<Snapshot>): void {
    this.snapshot = { ...this.snapshot, ...change };
    for (const listener of this.listeners) listener();
  }
  private changeWizard(change: Partial<WizardState>): void {
    const { wizard } = this.snapshot;
    if (wizard) this.change({ wizard: { ...wizard, ...change } });
  }
  private trackAll(events: readonly WizardAnalyticsEvent[]): void {
    for (const { name, fields } of events) this.analyticsAction({ name, ...fields });
  }

  /** Adds the focused field's text to the answers. Returns whether that changed them. */
  private commitField(): boolean {
    const before = this.answers;
    this.commitFocused?.();
    return this.answers !== before;
  }

  /** If the same session has closed before, its answers are saved first, or the old ones would open. */
  private async prepare(): Promise<void> {
    this.customerId = await getSignedInCustomer().catch(() => undefined);
    await Promise.all(this.findClosed(this.snapshot.settings.sessionId).map((closed) => closed.save()));
  }

  /** Where the same customer has closed this session before, with something left to save. */
  private findClosed(sessionId: string): PlayerSession[] {
    return [...unsavedSessions(this.queryClient)].filter(
      (other) =>
        other !== this &&
        other.customerId === this.customerId &&
        other.snapshot.settings.sessionId === sessionId,
    );
  }

  private async closeIfOffline(): Promise<void> {
    const isOffline = !(await isOnline());
    if (isOffline && !this.hasEnded && !this.hasClosed) this.onClose();
  }

  /** Runs a step that the customer waits for, once `before` has finished. */
  private perform(step: Step, before?: Promise<void>): Promise<void> {
    this.commitField();
    const awaited = (async () => {
      if (before) {
        await giveUpAfter(LONGEST_WAIT, before);
        if (this.hasClosed) return;
      }
      // At the end, `saveAnswers` has already waited for it.
      if (this.lookup && !step.answers && !this.hasClosed) await giveUpAfter(LONGEST_WAIT, this.lookup);
      // Only some steps include the answers. The others would lose any that the server doesn't have yet.
      const isLosing = this.isUnsaved && !step.answers && !this.hasClosed;
      if (!isLosing || (await this.presubmit(this.answers))) await this.request(step);
    })().finally(() => {
      if (this.awaited !== awaited) return;
      this.awaited = undefined;
      // At the end, the sheet closes as it is.
      this.change({ slideLoading: this.hasEnded || this.closing !== undefined });
    });
    this.awaited = awaited;
    this.change({ slideLoading: true });
    return awaited;
  }

  private async saveOnline(): Promise<void> {
    await this.saving; // it may have begun without a network
    if (unsavedSessions(this.queryClient).has(this)) await this.save();
  }

  private async finish(): Promise<void> {
    if (!(await this.saveAnswers())) return;
    if (!this.hasEnded) await this.closeEditSlide();
    this.hasEnded = true; // an address that is only found now would not be in the summary, which loads next
    unsavedSessions(this.queryClient).delete(this);
    this.stopAwaitingNetwork?.();
    this.onDataSavedAtClose?.();
  }

  /**
   * Saves any remaining answers after all the app's other steps, one of which may end the session. Resolves to
   * whether that is done.
   */
  private async saveAnswers(): Promise<boolean> {
    if (this.hasEnded) return true;
    if (this.lookup) await giveUpAfter(LONGEST_WAIT, this.lookup);
    await giveUpAfter(LONGEST_WAIT, this.whenNothingRuns());
    if (!this.isUnsaved || this.hasEnded || (await this.presubmit(this.answers))) return true;
    await wait(SAVE_AGAIN_AFTER);
    return this.hasEnded || this.presubmit(this.answers);
  }

  /** The answers to a slide that a closed session could not save. From now on, this session saves them. */
  private takeOverAnswers(sessionId: string, slideId: number): AnswersByQuestionId | undefined {
    const closed = this.findClosed(sessionId).find(
      ({ node, isUnsaved, hasEnded }) => node?.id === slideId && isUnsaved && !hasEnded,
    );
    if (!closed) return undefined;
    closed.hasEnded = true;
    closed.running?.abort();
    void closed.save();
    return closed.answers;
  }

  /** Resolves to true if the server now has the answers or will never accept them. */
  private async presubmit(answers: AnswersByQuestionId): Promise<boolean> {
    const { node } = this;
    const errors = node ? validateCommon({ node, answersState: answers, method: PRESUBMIT }) : [];
    if (errors.length > 0) {
      this.setErrors(errors);
      return true;
    }
    const { parameters } = this.snapshot.settings;
    const nodeId = node?.id ?? null;
    return this.request({ method: PRESUBMIT, nodeId, answers: prepareAnswers(answers), parameters });
  }

  /** Never fails: errors are shown to the customer here. Resolves to whether the server responded. */
  private async request(step: Step): Promise<boolean> {
    this.running?.abort();
    const running = new AbortController();
    this.running = running;
    this.answeredSince = new Set();
    this.errorsBefore = this.snapshot.wizard?.errors;
    try {
      if (step.method === RESUME) step = { ...step, parameters: await this.addMarketingData() };
      if (running.signal.aborted) return false;
      const reply = await this.send(step, running.signal);
      if (running.signal.aborted) return false;
      if (reply) this.apply(step, reply);
      return true;
    } catch (error) {
      if (!isAbortError(error)) void this.reportFailure(step, error);
      return false;
    }
  }

  /** After this, every step with parameters tells the server where the customer came from. */
  private async addMarketingData(): Promise<SessionParameters> {
    const marketingData = {
      ...this.snapshot.settings.parameters.marketingData,
      ...(await findMarketingData()),
    };
    const parameters = { ...this.snapshot.settings.parameters, marketingData };
    this.change({ settings: { ...this.snapshot.settings, parameters } });
    return parameters;
  }

  /**
   * Uses a mutation of the app's cache, which continues after the screen has closed and is visible to others that
   * wait for it.
   */
  private async send(step: Step, signal: AbortSignal): Promise<Reply | null> {
    const input = { ...step, sessionId: this.snapshot.settings.sessionId };
    const mutation = this.queryClient.getMutationCache().build(this.queryClient, {
      mutationKey: useWizardRunMutation.getKey(),
      mutationFn: async () => {
        await requireCustomer(this.customerId);
        const run = useWizardRunMutation.fetcher({ input });
        return abortAfter(STEP_TIMEOUT, (limited) => run({ signal: limited }), signal);
      },
    });
    return (await mutation.execute(undefined)).wizardRun;
  }

  private apply(step: Step, { sessionId, events: given, errors: found, result: anyResult }: Reply): void {
    const events = given ?? [];
    const errors = (found ?? []) as WizardError[];
    const result = anyResult as WizardResult | null;
    if (!result) return;
    if (result.type === RESPONSE_TYPES.FAIL) return this.showRefusal(errors);
    if (step.answers) this.isUnsaved = this.answeredSince.size > 0;
    if (result.type === RESPONSE_TYPES.SHOW) this.show(result, { events, errors, sessionId });
    else this.changeWizard({ events });
    this.hasEnded = needAutoClosePlayer(events);
    if (this.hasEnded && !this.hasClosed) this.onClose();
  }

  private show(
    result: ShowResult,
    { sessionId, ...rest }: Pick<WizardState, 'events' | 'errors'> & { sessionId: string | null },
  ): void {
    const { wizard } = this.snapshot;
    const settings = sessionId ? { ...this.snapshot.settings, sessionId } : this.snapshot.settings;
    const answers = Object.fromEntries((result.answers ?? []).map((each) => [each.questionId, each.answers]));
    let { errors } = rest;
    // The response to a step doesn't include what the customer has since done on the same slide.
    if (wizard?.node.id === result.node.id) {
      for (const id of this.answeredSince) answers[id] = wizard.answersByQuestionId[id] ?? [];
      if (wizard.errors.length > 0 && wizard.errors !== this.errorsBefore) errors = wizard.errors;
    } else {
      const unsaved = this.takeOverAnswers(settings.sessionId, result.node.id);
      Object.assign(answers, unsaved);
      this.isUnsaved = unsaved !== undefined;
      this.track = createSlideAnalytics(this.additionalAnalyticsData);
      if (wizard) this.awaitLanding();
    }
    if (wizard) this.previousSlide = { id: wizard.node.id, version: wizard.node.version };
    this.change({ wizard: { ...result, ...rest, errors, answersByQuestionId: answers }, settings });
  }

  private awaitLanding(): void {
    clearTimeout(this.landing);
    this.landing = setTimeout(() => this.change({ hasLanded: true }), SLIDE_SWAP_TIME);
    this.change({ hasLanded: false });
  }

  private showRefusal(errors: readonly WizardError[]): void {
    const isOfQuestion = ({ questionId }: WizardError) => typeof questionId === 'number';
    const ofStep = errors.filter((error) => !isOfQuestion(error));
    if (ofStep.length > 0)
      showToast(ofStep.map(({ message }) => message).join('\n'), { design: 'danger', duration: 3000 });
    this.setErrors(errors.filter(isOfQuestion));
  }

  private async reportFailure({ method }: Step, error: unknown): Promise<void> {
    if (isNetworkConnectionError(error)) {
      // What is lost while nobody is waiting is sent again later. Without a network, the app has already said so.
      const isAwaited = this.awaited && !this.hasClosed;
      if (!isAwaited || !(await isOnline())) return;
      // Without a slide, the sheet says so itself.
      if (!this.snapshot.wizard) return;
    } else {
      logger.error(
        { tags: ['#wizard'], error, event: { action: 'wizardRun' } },
        'Unhandled server error on wizard',
      );
      if (method === RESUME && !this.hasClosed) this.closing = setTimeout(this.onClose, CLOSE_AFTER_FAILURE);
    }
    if (this.hasToldFailure) return;
    this.hasToldFailure = this.hasClosed;
    showToast('Что-то пошло не так', { design: 'danger', duration: 3000 });
  }

  /** Waits until no step of this session, of the summary or of the filters is running. */
  private async whenNothingRuns(): Promise<void> {
    const cache = this.queryClient.getMutationCache();
    const isRunning = () => this.queryClient.isMutating({ mutationKey: useWizardRunMutation.getKey() }) > 0;
    while (this.awaited || isRunning()) {
      await this.awaited;
      if (!isRunning()) continue;
      await new Promise<void>((resolve) => {
        const stop = cache.subscribe(() => {
          if (isRunning()) return;
          stop();
          resolve();
        });
      });
    }
  }
}

/**
 * Call this before the server uses the answers of a session. If the connection broke while its questionnaire closed,
 * it doesn't have all of them yet.
 */
export async function saveClosedSessions(queryClient: QueryClient, sessionId: string): Promise<void> {
  const closed = [...unsavedSessions(queryClient)].filter(
    (session) => session.getSnapshot().settings.sessionId === sessionId,
  );
  await giveUpAfter(LONGEST_WAIT, Promise.all(closed.map((session) => session.save())));
}
