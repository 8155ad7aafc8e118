import type { FailedAnswer, StrategyNotifications, SuccessResult } from '../strategy/types';
import { Notifier } from './Notifier';
import { type AuthWidgetEvents, type EventBaseFields, getEventStepId } from './widgetEvents';

const joined = (texts: (string | null | undefined)[]) => texts.filter(Boolean).join(',');

/** Translates the engine's notifications into the widget's events for the app. */
export class EventTranslation {
  private fields: EventBaseFields = {};
  private additionalInfo: object = {};
  private events = new Notifier<AuthWidgetEvents>();

  listenTo(strategyNotifier: Notifier<StrategyNotifications>): void {
    strategyNotifier.on('success', (result) => this.tellSuccess(result));
    strategyNotifier.on('descriptorsChanged', ({ strategyDescriptor }) =>
      this.describe({ descriptor_id: strategyDescriptor }),
    );
    strategyNotifier.on('error', (result) => this.tellErrors(result));
    strategyNotifier.on('fatal', (result) => this.tellErrors(result));
    strategyNotifier.on('goToStart', () => this.events.notify('goToStart', {}));
  }

  /** From now on, sends the events to the app's handlers. */
  speakThrough(events: Notifier<AuthWidgetEvents>): void {
    this.events = events;
    events.on('strategyChosen', ({ auth_type }) => this.describe({ auth_type }));
    this.describe({});
  }

  /** Sets fields that all later events contain. `additionalInfo` overrides the widget's own fields. */
  describe(fields: EventBaseFields, additionalInfo: object = this.additionalInfo): void {
    this.fields = { ...this.fields, ...fields };
    this.additionalInfo = additionalInfo;
    this.events.setBaseParams({ ...this.fields, ...additionalInfo });
  }

  private async tellSuccess({ step, answer }: SuccessResult): Promise<void> {
    const stepId = getEventStepId(step?.__typename);
    this.describe({ auth_widget_step_id: stepId });
    const kinds = (answer?.events ?? []).map(({ __typename }) => __typename);
    await Promise.all(kinds.map((kind) => this.tellAnswerEvent(kind)));
    if (stepId) {
      await this.events.notify('stepShown', { auth_widget_step_id: stepId });
      return;
    }
    if (!kinds.includes('AuthStrategyAnalyticEventRegister'))
      await this.events.notify('accountLoggedInWithoutRegistration', {});
    await this.events.notify('strategyPassed', {});
  }

  private async tellAnswerEvent(kind: string): Promise<void> {
    if (kind === 'AuthStrategyAnalyticEventMobileIdVerified')
      await this.events.notify('stepSubmitted', { auth_widget_step_id: 'mobileId' });
    if (kind === 'AuthStrategyAnalyticEventRegister')
      await this.events.notify('accountRegistered', { auth_widget_step_id: 'register' });
  }

  private async tellErrors({ answer }: FailedAnswer): Promise<void> {
    const errors = answer?.errors ?? [];
    await this.events.notify('errorReceived', {
      message: errors.map(({ message }) => message ?? '').join(','),
      extra: {
        code: joined(errors.map(({ code }) => code)),
        originalMessage: joined(errors.map(({ originalMessage }) => originalMessage)) || undefined,
      },
    });
  }
}
