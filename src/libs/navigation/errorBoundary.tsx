import { type ComponentType, createContext, type ErrorInfo, type ReactNode, useContext } from 'react';
import { ErrorBoundary as Boundary } from 'react-error-boundary';
import { BackHandler } from 'react-native';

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

/** What the boundaries below may do with a failure. */
export const ErrorBoundaryContextProvider = ({
  nativeModuleReloadApp,
  children,
  ...events
}: ProviderProps) => (
  <ErrorBoundaryContext
    value={{ ...events, onReloadApp: nativeModuleReloadApp, onExitApp: () => BackHandler.exitApp() }}
  >
    {children}
  </ErrorBoundaryContext>
);

export function useErrorBoundaryEvents(): Events {
  const events = useContext(ErrorBoundaryContext);
  if (!events) throw new Error('ErrorBoundaryContext is not initialized');
  return events;
}

type BoundaryProps = Events & {
  FallbackComponent: ComponentType<FallbackProps>;
  onReset?: () => void;
  /** A change of one of these mends the boundary too. */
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
  const { onReloadApp, onExitApp, versionInfo } = events;
  return (
    <Boundary
      onReset={onReset}
      onError={onError}
      resetKeys={resetKeys}
      fallbackRender={({ error, resetErrorBoundary }) => (
        <FallbackComponent
          error={error}
          resetApp={resetErrorBoundary}
          onReloadApp={onReloadApp}
          onExitApp={onExitApp}
          versionInfo={versionInfo}
        />
      )}
    >
      {children}
    </Boundary>
  );
}
