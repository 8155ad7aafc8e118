import type { ReactNode } from 'react';
import { DefaultErrorFullScreen } from './DefaultErrorFullScreen';
import { ErrorBoundary, type FallbackProps, useErrorBoundaryEvents } from './errorBoundary';

/**
 * For crashes outside of the stacks. These also unmount the services that the app set up at its start, so only a
 * restart helps.
 */
export const RootErrorBoundary = ({ children }: { children: ReactNode }) => (
  <ErrorBoundary {...useErrorBoundaryEvents()} FallbackComponent={Restart}>
    {children}
  </ErrorBoundary>
);

const Restart = ({ onReloadApp }: FallbackProps) => <DefaultErrorFullScreen resetApp={onReloadApp} />;
