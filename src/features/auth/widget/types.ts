// How a screen shows the widget: what it gives, and what its own parts are given in return.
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
  /** Of the gateway. */
  baseUrl?: string;
  currentHost?: string;
  defaultOrderCityId?: string;
  targetAccountId?: string;
  /** All that are ready, unless some are named. */
  availableStrategies?: StrategyType[];
  /** Tells the events of two screens apart. */
  eventSection?: string;
  abTests?: Partial<AbTests>;
  /** Not used. */
  gateEndpoint?: string;
};

/** Goes through the widget to its wrapper. */
export type TemplateSettings = Partial<AuthNavigation> & {
  /** The number that the phone entry starts with. */
  defaultPhone?: string;
};

export type AuthWidgetProps = {
  settings: AuthWidgetSettings;
  uiElements: UiElements;
  subscribers: AuthWidgetSubscribers;
  templateSettings?: TemplateSettings;
  className?: string;
  /** Added to every event. It wins over the widget's own fields. */
  additionalAnalyticInfo?: object;
};

type StartProps = {
  availableStrategies: StrategyType[];
  startStrategy: (start: StrategyStart) => Promise<void>;
  goToStart: () => Promise<void>;
};
type StepProps = { isLoading: boolean; errors: AnswerError[] };
type CodeProps = {
  /** Where the code went, as the server wrote it. */
  phoneNumber: string | null;
  /** Seconds until another one may be asked for. */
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

/** The app's own components. If the widget needs one that is missing, it shows `ErrorFallback`. */
export type UiElements = Partial<{ [Slot in keyof UiElementProps]: ComponentType<UiElementProps[Slot]> }> & {
  ErrorFallback: ComponentType<UiElementProps['ErrorFallback']>;
};
