import type { ReactNode } from 'react';
import { DefaultErrorFullScreen } from './DefaultErrorFullScreen';
import { ErrorBoundary, type FallbackProps, useErrorBoundaryEvents } from './errorBoundary';

/** For what fails outside the stacks. The services that the app has started with are gone then: only a new start helps. */
export const RootErrorBoundary = ({ children }: { children: ReactNode }) => (
  <ErrorBoundary {...useErrorBoundaryEvents()} FallbackComponent={Restart}>
    {children}
  </ErrorBoundary>
);

const Restart = ({ onReloadApp }: FallbackProps) => <DefaultErrorFullScreen resetApp={onReloadApp} />;
