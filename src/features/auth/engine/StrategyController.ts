import { digitsOf } from '@libs/uikit-rn/input/mask';
import { FrontError, wrapStrategyErrorInAnswer } from '../state/frontError';
import type { Notifier } from '../state/Notifier';
import type { AuthWidgetEvents } from '../state/widgetEvents';
import type { GqlClient } from '../strategy/gqlClient';
import { stepToPayloadWrapperMapping, type StepValues, type SubmittedStep } from '../strategy/stepPayload';
import { strategiesConfig, type StrategyType } from '../strategy/strategiesConfig';
import type { AuthStrategyUseResult, StrategyStart } from '../strategy/types';
import { phoneValidator } from '../validators';
import type { StrategyNotifier } from './processStrategyRequest';
import { type RunnerConfig, StrategyActionRunner } from './StrategyActionRunner';

export type StrategyControllerOptions = {
  gqlClient: GqlClient;
  notifier: StrategyNotifier;
  eventNotifier: Notifier<AuthWidgetEvents>;
  config: RunnerConfig;
};

const asksForPhone = (type: StrategyType) => type === 'phone' || type === 'changePhone';

/** What a customer can do while signing in. Each action cancels the previous one and ignores its response. */
export class StrategyController {
  private readonly eventNotifier: StrategyControllerOptions['eventNotifier'];
  private readonly notifier: StrategyNotifier;
  private readonly actionRunner: StrategyActionRunner;
  private latestAction = {};

  constructor({ gqlClient, notifier, eventNotifier, config }: StrategyControllerOptions) {
    this.notifier = notifier;
    this.eventNotifier = eventNotifier;
    this.actionRunner = new StrategyActionRunner(gqlClient, notifier, config);
  }

  async startStrategy({ type, initialState }: StrategyStart): Promise<void> {
    const isLatest = await this.takeOver();
    const { phoneNumber = '' } = initialState;
    const phone = digitsOf(phoneNumber);
    await this.eventNotifier.notify('strategyChosen', { auth_type: type, phone });
    if (!isLatest()) return;
    const problem = (asksForPhone(type) || phoneNumber) && phoneValidator(phoneNumber, { required: true });
    if (problem) {
      const error = new FrontError({ ...problem, param: 'phoneNumber' });
      await this.notifier.notify('error', wrapStrategyErrorInAnswer(error));
      return;
    }
    const result = await this.actionRunner.startStrategy({ type, initialState });
    if (phone) await this.eventNotifier.notify('phoneChanged', { phone });
    await this.waitForSocNetIfNeeded(result);
  }

  async restartStrategy(): Promise<void> {
    const isLatest = await this.takeOver();
    if (isLatest()) await this.waitForSocNetIfNeeded(await this.actionRunner.restartStrategy());
  }

  async submitStep<Kind extends SubmittedStep>(kind: Kind, values: StepValues<Kind>): Promise<void> {
    const isLatest = await this.takeOver();
    const { phoneNumber, email } = values as { phoneNumber?: string; email?: string };
    if (kind === 'AuthStrategyStepFillPhone')
      await this.eventNotifier.notify('phoneChanged', { phone: phoneNumber ?? '' });
    if (kind === 'AuthStrategyStepFillUserInfo' && email)
      await this.eventNotifier.notify('emailChanged', { email });
    if (isLatest()) await this.actionRunner.submitStep({ [stepToPayloadWrapperMapping[kind]]: values });
  }

  /** Asks the server to send a new code. */
  async restartStep(): Promise<void> {
    const isLatest = await this.takeOver();
    if (isLatest()) await this.actionRunner.restartStep();
  }

  /** If there is no previous step, the widget starts over. */
  async goBack(): Promise<void> {
    const isLatest = await this.takeOver();
    const step = isLatest() && (await this.actionRunner.goBack());
    if (!step && isLatest()) await this.actionRunner.goToStart();
  }

  async goToStart(): Promise<void> {
    const isLatest = await this.takeOver();
    if (isLatest()) await this.actionRunner.goToStart();
  }

  /** Cancels nothing: it waits alongside the customer's actions. */
  waitForStepSubmit(): Promise<void> {
    return this.actionRunner.waitForStepSubmit();
  }

  async stopCurrentActions(): Promise<void> {
    await this.takeOver();
  }

  /**
   * Cancels what is running. The returned function tells whether this action may continue: there may be two taps at
   * once, and a customer who is already signed in must not be interrupted.
   */
  private async takeOver(): Promise<() => boolean> {
    const action = {};
    this.latestAction = action;
    await this.actionRunner.stopCurrentActions();
    return () => this.latestAction === action && !this.actionRunner.isArriving;
  }

  private async waitForSocNetIfNeeded(answer: AuthStrategyUseResult | null): Promise<void> {
    const { type } = answer?.strategy ?? {};
    if (answer?.result.step && type && strategiesConfig[type]?.isSocNetWithPopup)
      await this.actionRunner.waitForSocNet();
  }
}
