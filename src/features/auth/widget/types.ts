// The interface between the widget and the screen that shows it: what the screen provides, and what its own
// components receive.
import type { ComponentType, ReactNode } from 'react';
import type { Logger } from '@core/logger';
import type { AuthNavigation } from '../authParams';
import type { StrategyState } from '../state/strategyState';
import type { AuthWidgetSubscribers } from '../state/widgetEvents';
import type { FetchOptions } from '../strategy/fetchOptions';
import type { StrategyType } from '../strategy/strategiesConfig';
import type { AnswerError, StepOf, StrategyStart } from '../strategy/types';

export type WidgetLogger = Pick<Logger, 'error' | 'info' | 'fatal'>;
export type AbTests = { useMobileId: boolean; successDesign: string };

export type AuthWidgetSettings = {
  logger: WidgetLogger;
  fetchOptions: FetchOptions;
  /** The gateway's base address. */
  baseUrl?: string;
  currentHost?: string;
  defaultOrderCityId?: string;
  targetAccountId?: string;
  /** By default, all that aren't disabled. */
  availableStrategies?: StrategyType[];
  /** Distinguishes the events of two screens. */
  eventSection?: string;
  abTests?: Partial<AbTests>;
  /** Not used. */
  gateEndpoint?: string;
};

/** The widget passes this on to its wrapper. */
export type TemplateSettings = Partial<AuthNavigation> & {
  /** The initial phone number. */
  defaultPhone?: string;
};

export type AuthWidgetProps = {
  settings: AuthWidgetSettings;
  uiElements: UiElements;
  subscribers: AuthWidgetSubscribers;
  templateSettings?: TemplateSettings;
  className?: string;
  /** Added to every event. Overrides the widget's own fields. */
  additionalAnalyticInfo?: object;
};

type StartProps = {
  availableStrategies: StrategyType[];
  startStrategy: (start: StrategyStart) => Promise<void>;
  goToStart: () => Promise<void>;
};
type StepProps = { isLoading: boolean; errors: AnswerError[] };
type CodeProps = {
  /** The number the code was sent to, as formatted by the server. */
  phoneNumber: string | null;
  /** Seconds until the customer can request another code. */
  resendDelay: number;
  onResend: () => Promise<void>;
  onChangePhoneNumber: () => Promise<void>;
};
export type RequestedFields = Partial<
  Record<string, { suggestedValue: string | null; required: boolean | null }>
>;
export type UserInfo = { name?: string; email?: string };

export type UiElementProps = {
  ErrorFallback: { error: unknown; resetErrorBoundary: () => void };
  Loader: { withOverlay: boolean };
  WidgetWrapper: Pick<StrategyState, 'showType' | 'step'> & {
    className?: string;
    goToStart: () => Promise<void>;
    goBack: () => Promise<void>;
    abTests: AbTests;
    templateSettings?: TemplateSettings;
    children: ReactNode;
  };
  WidgetController: { children: ReactNode };
  StrategySelector: StartProps & StepProps;
  Fatal: StartProps & Pick<StepProps, 'errors'>;
  Finish: StartProps;
  PhoneStep: StepProps & {
    phoneSuggestion: string | null;
    onSubmit: (phoneNumber: string) => Promise<void>;
    goToStart: () => Promise<void>;
  };
  RegistrationStep: StepProps & {
    requestedFields: RequestedFields;
    onSubmit: (fields: UserInfo) => Promise<void>;
  };
  PinStep: StepProps &
    CodeProps & {
      step: StepOf<'AuthStrategyStepValidatePincode'>;
      onSubmit: (pincode: string) => Promise<void>;
      goToStart: () => Promise<void>;
    };
  MobileIdStep: StepProps & CodeProps & { onSkipStep: () => Promise<void> };
  OAuthStep: StepProps & StartProps & { tryAgain: () => Promise<void> };
};

/** The app's own components. If the widget needs a missing one, it shows `ErrorFallback`. */
export type UiElements = Partial<{ [Slot in keyof UiElementProps]: ComponentType<UiElementProps[Slot]> }> & {
  ErrorFallback: ComponentType<UiElementProps['ErrorFallback']>;
};
