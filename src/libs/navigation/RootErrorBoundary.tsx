import type { ReactNode } from 'react';
import { DefaultErrorFullScreen } from './DefaultErrorFullScreen';
import { ErrorBoundary, type FallbackProps, useErrorBoundaryEvents } from './errorBoundary';

/**
 * Catches crashes outside the stacks. These also unmount the services started with the app, so only a restart
 * helps.
 */
export const RootErrorBoundary = ({ children }: { children: ReactNode }) => (
  <ErrorBoundary {...useErrorBoundaryEvents()} FallbackComponent={Restart}>
    {children}
  </ErrorBoundary>
);

const Restart = ({ onReloadApp }: FallbackProps) => <DefaultErrorFullScreen resetApp={onReloadApp} />;
