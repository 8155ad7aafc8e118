import type { AuthStrategyStepPayload, AuthStrategyUseMethodType } from '@contract/inputs.generated';
import { getPopupStrategyError, wrapStrategyErrorInAnswer } from '../state/frontError';
import type { FetchOptions } from '../strategy/fetchOptions';
import {
  getLoginUrlFetcher,
  type GqlClient,
  type Operation,
  type OperationVariables,
} from '../strategy/gqlClient';
import type { AuthStrategyUseResult, Descriptors, StrategyStart } from '../strategy/types';
import { ActionManager } from './ActionManager';
import { openSocNetWindow } from './openSocNetWindow';
import { processStrategyRequest, type StrategyNotifier } from './processStrategyRequest';

export type RunnerConfig = {
  fetchOptions: FetchOptions;
  currentHost?: string;
  defaultOrderCityId?: string;
  targetAccountId?: string;
};

const POLL_INTERVAL = 1000;

type Flags = { notifyLoading?: boolean; notifyRetryOnNull?: boolean };
type Request<Method extends Operation> = Flags & { method: Method; variables: OperationVariables[Method] };

const isFinished = ({ result }: AuthStrategyUseResult) =>
  result.__typename === 'AuthStrategyResultSuccess' && !result.step;

/** Communicates with the server about one sign-in, and remembers which step it has reached. */
export class StrategyActionRunner {
  private strategyDescriptor: string | null = null;
  private stepDescriptor: string | null = null;
  private readonly actionManager = new ActionManager();
  /** The session is stored, and the app is being notified. Nothing may interrupt the sign-in now. */
  isArriving = false;

  constructor(
    private readonly gqlClient: GqlClient,
    private readonly notifier: StrategyNotifier,
    private readonly config: RunnerConfig,
  ) {}

  startStrategy({ type, initialState }: StrategyStart) {
    const { targetAccountId, defaultOrderCityId, currentHost } = this.config;
    return this.processRequest({
      method: 'authStrategyStart',
      variables: {
        type,
        initialState: { ...initialState, targetAccountId, defaultOrderCityId, currentHost },
      },
    });
  }

  restartStrategy() {
    const { strategyDescriptor } = this;
    return this.processRequest({
      method: 'authStrategyUse',
      variables: { method: 'restartStrategy', strategyDescriptor },
    });
  }

  /** The payload contains the submitted values, under the name the server expects for the step. */
  async submitStep(payload: AuthStrategyStepPayload): Promise<void> {
    await this.askAboutStep('submitStep', payload);
  }

  async restartStep(): Promise<void> {
    await this.askAboutStep('restartStep');
  }

  goBack() {
    return this.askAboutStep('goBack', {}, { notifyRetryOnNull: false });
  }

  async goToStart(): Promise<void> {
    this.strategyDescriptor = null;
    this.stepDescriptor = null;
    await this.notifier.notify('goToStart', {});
  }

  /** For a step that is completed outside the app: polls the server until there is a result. */
  async waitForStepSubmit(): Promise<void> {
    let timer: ReturnType<typeof setTimeout>;
    let isStopped = false;
    const stop = () => {
      isStopped = true;
      clearTimeout(timer);
    };
    const id = this.actionManager.add({ abort: stop });
    const poll = async () => {
      const result = await this.askAboutStep(
        'waitForStepSubmit',
        {},
        { notifyLoading: false, notifyRetryOnNull: false },
      );
      if (result) {
        await this.notifier.notify('stopLoading', {});
        this.actionManager.remove(id);
      } else if (!isStopped) pollLater();
    };
    const pollLater = () => {
      timer = setTimeout(() => void poll(), POLL_INTERVAL);
    };
    pollLater();
  }

  /** Opens the social network's window. The result arrives through the server. */
  async waitForSocNet(): Promise<void> {
    const popup = openSocNetWindow();
    if (!popup) {
      await this.notifier.notify('error', wrapStrategyErrorInAnswer(getPopupStrategyError('BLOCKED')));
      return;
    }
    const id = this.actionManager.add({ abort: () => popup.close() });
    popup.focus();
    popup.addEventListener('unload', () => this.actionManager.remove(id));
  }

  async stopCurrentActions(): Promise<void> {
    await this.actionManager.abortAll();
    this.actionManager.clear();
  }

  async setDescriptors({ strategyDescriptor, stepDescriptor }: Descriptors): Promise<void> {
    this.strategyDescriptor = strategyDescriptor;
    this.stepDescriptor = stepDescriptor;
    await this.notifier.notify('descriptorsChanged', { strategyDescriptor, stepDescriptor });
  }

  private askAboutStep(
    method: AuthStrategyUseMethodType,
    payload: AuthStrategyStepPayload = {},
    flags: Flags = {},
  ) {
    const { strategyDescriptor, stepDescriptor } = this;
    return this.processRequest({
      method: 'authStrategyUse',
      variables: { method, strategyDescriptor, payload: { ...payload, stepDescriptor } },
      ...flags,
    });
  }

  /** Null if there was no result, or if the customer has done something else in the meantime. */
  private async processRequest<Method extends Operation>({ method, variables, ...flags }: Request<Method>) {
    const { actionManager, gqlClient, notifier, config } = this;
    const request = new AbortController();
    const { signal } = request;
    const id = actionManager.add({ abort: () => request.abort() });
    let hasSession = false;
    const isDropped = () => signal.aborted && !hasSession;
    const fetchSession = async (loginUrl: string) => {
      await getLoginUrlFetcher(config.fetchOptions)(loginUrl, signal);
      hasSession = true;
      this.isArriving = true;
      actionManager.remove(id);
      await this.stopCurrentActions(); // such as a step back that came a moment too late
    };
    try {
      const result = await processStrategyRequest({
        key: method,
        request: gqlClient[method](variables, { signal }),
        notifier,
        loginUrlFetcher: fetchSession,
        isDropped,
        ...flags,
      });
      if (!result || isDropped()) return null;
      await this.setDescriptors(result.strategy);
      if (isFinished(result) && !isDropped()) {
        await this.stopCurrentActions();
        await this.setDescriptors({ strategyDescriptor: null, stepDescriptor: null });
      }
      return result;
    } finally {
      actionManager.remove(id);
      if (hasSession) this.isArriving = false;
    }
  }
}
