import { createContext, type ReactNode, useContext } from 'react';
import type { OrderProfileStatus as OrderProfileStatusInfo, OrderProfileStatusType } from '@entities/order';
import { type SCREENS, useVeltoRoute } from '@libs/navigation';
import { useOrderProfileStatusInfo } from './useOrderProfileStatusInfo';

/** The profile says it beside the name anyway. */
const STATUS_INFO_EXCLUDED_TYPES: readonly OrderProfileStatusType[] = ['online', 'wasOnline'];

const StatusContext = createContext<OrderProfileStatusInfo | null>(null);

/**
 * Follows what the specialist is to the order, once for both headers of the profile: one that comes into sight later
 * would not know who has been writing or viewing the order since before.
 */
export function StatusInOrder({ children }: { children: ReactNode }) {
  const { profileId, orderId } = useVeltoRoute<typeof SCREENS.PROFILE.MAIN>().params;
  const status = useOrderProfileStatusInfo({
    profileId,
    orderId,
    excludeTypes: STATUS_INFO_EXCLUDED_TYPES,
  });
  return <StatusContext value={status}>{children}</StatusContext>;
}

export const useStatusInOrder = () => useContext(StatusContext);
