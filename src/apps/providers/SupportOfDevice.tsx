import type { ReactNode } from 'react';
import { ChatSupportProvider } from '@entities/support';
import { useDeviceUID } from './useDeviceUID';

/** Support also identifies customers by their device. */
export const SupportOfDevice = ({ children }: { children: ReactNode }) => (
  <ChatSupportProvider uid={useDeviceUID()}>{children}</ChatSupportProvider>
);
