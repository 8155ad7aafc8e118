import { type ComponentType, createContext, type ErrorInfo, type ReactNode, useMemo } from 'react';
import { ErrorBoundary as Boundary, type FallbackProps as BoundaryFallback } from 'react-error-boundary';
import { BackHandler } from 'react-native';
import { useRequired } from '@core/requiredContext';

type VersionInfo = { app: string | null; build: string | null };
type Events = {
  onReloadApp: () => void;
  onExitApp: () => void;
  onError: (error: unknown, info: ErrorInfo) => void;
  versionInfo: VersionInfo;
};
export type FallbackProps = { error: unknown; resetApp: () => void } & Pick<
  Events,
  'onReloadApp' | 'onExitApp' | 'versionInfo'
>;

const ErrorBoundaryContext = createContext<Events | null>(null);

type ProviderProps = Pick<Events, 'onError' | 'versionInfo'> & {
  nativeModuleReloadApp: () => void;
  children: ReactNode;
};

/** Provides the error boundaries inside with functions to report a crash and recover from it. */
export function ErrorBoundaryContextProvider({
  nativeModuleReloadApp: onReloadApp,
  onError,
  versionInfo,
  children,
}: ProviderProps) {
  const events = useMemo(
    () => ({ onReloadApp, onExitApp: () => BackHandler.exitApp(), onError, versionInfo }),
    [onReloadApp, onError, versionInfo],
  );
  return <ErrorBoundaryContext value={events}>{children}</ErrorBoundaryContext>;
}

export const useErrorBoundaryEvents = () =>
  useRequired(ErrorBoundaryContext, 'ErrorBoundaryContext is not initialized');

type BoundaryProps = Events & {
  FallbackComponent: ComponentType<FallbackProps>;
  onReset?: () => void;
  /** The boundary also resets when one of these changes. */
  resetKeys?: unknown[];
  children: ReactNode;
};

export function ErrorBoundary({
  FallbackComponent,
  onReset,
  onError,
  resetKeys,
  children,
  ...events
}: BoundaryProps) {
  const drawFallback = ({ error, resetErrorBoundary }: BoundaryFallback) => (
    <FallbackComponent {...events} error={error} resetApp={resetErrorBoundary} />
  );
  return (
    <Boundary onReset={onReset} onError={onError} resetKeys={resetKeys} fallbackRender={drawFallback}>
      {children}
    </Boundary>
  );
}
