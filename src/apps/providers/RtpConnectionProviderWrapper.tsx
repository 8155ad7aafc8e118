import type { ReactNode } from 'react';
import { RtpConnectionProvider } from '@core/network';
import { useOnAccountChanged } from '@entities/client';

/** The socket connects again for each account that signs in. */
export const RtpConnectionProviderWrapper = ({ children }: { children: ReactNode }) => (
  <RtpConnectionProvider onAccountChanged={useOnAccountChanged()}>{children}</RtpConnectionProvider>
);
