import type { ReactNode } from 'react';
import { AuthAppProvider } from '@features/auth';
import { useAuthParams } from './authParams';

/** Shows nothing until the gateway's address is known. */
export function AuthProvider({ children }: { children: ReactNode }) {
  const authParams = useAuthParams();
  return authParams && <AuthAppProvider authParams={authParams}>{children}</AuthAppProvider>;
}
