import type { ReactNode } from 'react';
import { AuthAppProvider } from '@features/auth';
import { useAuthParams } from './authParams';

/** The app waits here until it knows whom to ask. */
export function AuthProvider({ children }: { children: ReactNode }) {
  const authParams = useAuthParams();
  return authParams && <AuthAppProvider authParams={authParams}>{children}</AuthAppProvider>;
}
