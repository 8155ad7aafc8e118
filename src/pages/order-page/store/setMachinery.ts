import { useStore } from 'jotai';
import { equalizeFields, usePersistCallback } from '@core/hooks';
import { type Store, updateMapAtom } from './atoms';
import { useOrderDataContext } from './context';
import type { MachineryState, OrderDataContextValue } from './orderData';

type MachineryItem = MachineryState & { hasInvitationFromVeer?: boolean | null };

export function setMachinery({
  machinery,
  profileId: key,
  data: { status, statusChangeTime, hasInvitationFromVeer },
  store,
}: Pick<OrderDataContextValue, 'machinery'> & {
  profileId: string;
  data: MachineryItem;
  store: Store;
}): void {
  updateMapAtom({
    map: machinery.main,
    key,
    data: { status, statusChangeTime },
    equalize: equalizeFields(['status', 'statusChangeTime']),
    store,
  });
  updateMapAtom({
    map: machinery.veer,
    key,
    data: { hasInvitationFromVeer },
    equalize: equalizeFields(['hasInvitationFromVeer']),
    store,
  });
}

export function useSetMachinery() {
  const { machinery } = useOrderDataContext();
  const store = useStore();
  return usePersistCallback((profileId: string, data: MachineryItem) =>
    setMachinery({ machinery, profileId, data, store }),
  );
}
