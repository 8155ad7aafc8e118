import type { ReactNode } from 'react';
import { ChatSupportProvider } from '@entities/support';
import { useDeviceUID } from './useDeviceUID';

/** The support knows a customer by their device as well. */
export const SupportOfDevice = ({ children }: { children: ReactNode }) => (
  <ChatSupportProvider uid={useDeviceUID()}>{children}</ChatSupportProvider>
);
