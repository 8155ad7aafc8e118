import { useEffect, useInsertionEffect, useMemo } from 'react';
import { ErrorBoundary } from 'react-error-boundary';
import { usePersistCallback } from '@core/hooks';
import { useStrategy } from '../engine/useStrategy';
import { useEventNotifier } from '../state/useEventNotifier';
import { useStrategyNotifierWithState } from '../state/useStrategyNotifierWithState';
import type { AuthWidgetEvents } from '../state/widgetEvents';
import { getGqlClient } from '../strategy/gqlClient';
import { buildWidgetSetting } from './buildWidgetSetting';
import { NotifyErrorProvider } from './notifyError';
import { StrategyInfoProvider } from './strategyInfo';
import type { AuthWidgetProps, UiElementProps, UiElements } from './types';
import { UiElementsProvider } from './uiElements';
import { Widget } from './Widget';
import { LoggerProvider, useLogger } from './widgetLogger';
import { WidgetWrapperContainer } from './WidgetWrapperContainer';

type FallbackProps = UiElementProps['ErrorFallback'] & Pick<UiElements, 'ErrorFallback'>;

export function ErrorFallbackContainer({ error, resetErrorBoundary, ErrorFallback }: FallbackProps) {
  const logger = useLogger();
  useEffect(() => {
    logger.error(
      { error, event: { action: 'criticalError', category: 'authWidget' } },
      'AuthWidget critical error',
    );
  }, [logger, error]);
  return <ErrorFallback error={error} resetErrorBoundary={resetErrorBoundary} />;
}

export function AuthWidgetWithoutErrorBoundary({
  settings,
  uiElements,
  subscribers,
  templateSettings,
  className,
  additionalAnalyticInfo,
}: AuthWidgetProps) {
  const logger = useLogger();
  const config = useMemo(() => buildWidgetSetting(settings), [settings]);
  const gqlClient = useMemo(
    () => getGqlClient(`${config.baseUrl}/graphql`, logger, config.fetchOptions),
    [config, logger],
  );
  const [strategyState, strategyNotifier] = useStrategyNotifierWithState();
  const eventNotifier = useEventNotifier(strategyNotifier, subscribers, settings, additionalAnalyticInfo);
  const controller = useStrategy({ gqlClient, strategyNotifier, eventNotifier, config });

  const logError = usePersistCallback(({ message, extra }: AuthWidgetEvents['errorReceived']) =>
    logger.info(
      { event: { action: 'errorReceived', category: 'authWidget' } },
      extra.originalMessage ?? message,
    ),
  );
  useInsertionEffect(() => eventNotifier.on('errorReceived', logError), [eventNotifier, logError]);

  const { availableStrategies, abTests } = config;
  const hasNoStrategy = availableStrategies.length === 0;
  useEffect(() => {
    if (hasNoStrategy)
      logger.fatal({ event: { action: 'strategies', category: 'authWidget' } }, 'No available strategies');
  }, [logger, hasNoStrategy]);

  const { isLoading, showType } = strategyState;
  const { Loader } = uiElements;
  return (
    <StrategyInfoProvider {...{ eventNotifier, strategyState, controller, availableStrategies }}>
      <NotifyErrorProvider value={strategyNotifier}>
        <UiElementsProvider value={uiElements}>
          <WidgetWrapperContainer {...{ className, controller, showType, abTests, templateSettings }}>
            <Widget />
            {isLoading && Loader && <Loader withOverlay />}
          </WidgetWrapperContainer>
        </UiElementsProvider>
      </NotifyErrorProvider>
    </StrategyInfoProvider>
  );
}

/** A complete sign-in. The server decides on the steps, and the app provides the components that draw them. */
export function AuthWidget(props: AuthWidgetProps) {
  const { settings, uiElements } = props;
  const { ErrorFallback } = uiElements;
  const renderFallback = (failure: Omit<FallbackProps, 'ErrorFallback'>) => (
    <ErrorFallbackContainer {...failure} ErrorFallback={ErrorFallback} />
  );
  return (
    <LoggerProvider value={settings.logger}>
      <ErrorBoundary fallbackRender={renderFallback}>
        <AuthWidgetWithoutErrorBoundary {...props} />
      </ErrorBoundary>
    </LoggerProvider>
  );
}
