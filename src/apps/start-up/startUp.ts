// Starts the core services once, before anything is drawn. The error handlers come first, so that they also catch
// failures in the steps below.
import { enableMapSet } from 'immer';
import { LogBox } from 'react-native';
import { setFetcherContext } from '@core/analytics';
import { configureDateLibrary } from '@core/dates';
import { setupApiConfigNativeEndpointsAccessors } from '@core/endpoints';
import { init as initLogger, setCallbacks, setLoggerFetcherContext } from '@core/logger';
import { initApiClient } from '@core/network';
import { crashReporter } from '@platform/crash-reporter';
import { monitoring } from '@platform/monitoring';
import { queryClient } from '../queryClient';
import { handInContextReaders } from './contextReaders';
import { setupGlobalErrorHandler, setupUnhandledPromiseRejection } from './globalErrors';

export function startUp(): void {
  setupGlobalErrorHandler();
  setupUnhandledPromiseRejection();
  setupApiConfigNativeEndpointsAccessors();
  handInContextReaders();
  initLogger();
  setCallbacks({ onError: (error: unknown) => crashReporter.recordError(error) });
  setLoggerFetcherContext({ queryClient });
  setFetcherContext({ queryClient });
  enableMapSet();
  initApiClient();
  configureDateLibrary();
  LogBox.ignoreAllLogs();
  const monitoringKey = process.env.EXPO_PUBLIC_MONITORING_KEY;
  if (monitoringKey) monitoring.start(monitoringKey);
}
