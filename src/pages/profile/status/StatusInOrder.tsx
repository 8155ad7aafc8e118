import { createContext, type ReactNode, useContext } from 'react';
import type { OrderProfileStatus as OrderProfileStatusInfo, OrderProfileStatusType } from '@entities/order';
import { type SCREENS, useVeltoRoute } from '@libs/navigation';
import { useOrderProfileStatusInfo } from './useOrderProfileStatusInfo';

/** The profile already shows this next to the name. */
const STATUS_INFO_EXCLUDED_TYPES: readonly OrderProfileStatusType[] = ['online', 'wasOnline'];

const StatusContext = createContext<OrderProfileStatusInfo | null>(null);

/**
 * Tracks the specialist's status in the order once for both headers of the profile. A header that appears later
 * would not know who was already writing or viewing the order.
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
