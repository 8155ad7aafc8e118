import { useStore } from 'jotai';
import { equalizeArrays, equalizeFields, usePersistCallback } from '@core/hooks';
import { isChosenScenario, isNewOrder, type OrderScreenInfo, type RawOrder } from '@entities/order';
import { addMapAtomIfNotExist, type Store, updateAtom, updateMapAtom } from './atoms';
import { useOrderDataContext } from './context';
import type { OrderDataContextValue } from './orderData';

type ManagementCenter = RawOrder['orderManagementCenter'];
type Input = Pick<OrderDataContextValue, 'order' | 'lists' | 'profiles' | 'replies'> & {
  store: Store;
  data: OrderScreenInfo &
    Pick<
      RawOrder,
      'wasOncePublishedToBo' | 'orderManagementCenter' | 'managementCenterTime' | 'initialPservice'
    >;
};

const equalizeCards = equalizeFields<never, NonNullable<ManagementCenter>>([
  ({ smallCard }) => smallCard?.description,
  ({ smallCard }) => smallCard?.iconType,
  ({ cards }) => cards?.[0]?.description,
  ({ cards }) => cards?.[0]?.iconType,
  ({ cards }) => cards?.[0]?.title,
  ({ actions }) => actions?.length,
]);

/** Whether the management centre would look the same and offer the same actions. */
function equalizeManagementCenters(next: ManagementCenter, held: ManagementCenter): boolean {
  const heldActions = held?.actions ?? [];
  return (
    equalizeCards(next, held) &&
    (next?.actions ?? []).every((action, index) => {
      const before = heldActions[index];
      const hasEnded = before?.enabled !== false && action?.enabled === false;
      return action?.type === before?.type && !hasEnded;
    })
  );
}

/** Copies the order's own data into the store. */
export function setOrder({ order, lists, profiles, replies, store, data }: Input): void {
  const { orderManagementCenter, managementCenterTime = Date.now(), toggleBo } = data;
  updateAtom({
    atom: order.orderManagementCenter,
    data: orderManagementCenter,
    equalize: equalizeManagementCenters,
    store,
  });
  const boost = orderManagementCenter?.actions?.find((action) => action?.type === 'BOOST_ORDER');
  const disableDuration = boost?.disableDuration ?? 0;
  // Counts from when the server sent it. Other changes to the order neither restart nor end the wait.
  store.set(order.expectedBoostTime, managementCenterTime + disableDuration * 1000);
  store.set(order.boostDisabledForever, boost?.enabled === false && disableDuration === 0);
  store.set(order.isBoostedRecently, data.isBoostedRecently);
  updateAtom({
    atom: order.status,
    data: { status: data.status, statusDescription: data.statusDescription ?? '' },
    equalize: equalizeFields(['status', 'statusDescription']),
    store,
  });
  store.set(order.title, data.orderTitle);

  const isChosen = isChosenScenario({ ...data, wasOncePublishedToBo: data.wasOncePublishedToBo ?? false });
  if (store.get(order.isChosenScenario) && !isChosen)
    store.set(order.isChangedFromChosenScenarioToPublished, true);
  store.set(order.isChosenScenario, isChosen);
  const wasSeen = isChosen || toggleBo.isPublished || data.wasOncePublishedToBo;
  if (wasSeen || !isNewOrder(data._id)) store.set(order.isBeingPublished, false);
  updateAtom({
    atom: order.inBoInfo,
    data: { isInBo: toggleBo.isPublished, canChangeToBo: toggleBo.canChangeToBo },
    equalize: equalizeFields(['isInBo', 'canChangeToBo']),
    store,
  });
  updateAtom({
    atom: order.main,
    data: {
      zId: data.projectId ?? null,
      gityId: data.gityId ?? null,
      pserviceIds: data.pservicesIds,
      initialPserviceId: data.initialPservice?._id ?? undefined,
    },
    equalize: (a, b) =>
      equalizeFields<keyof typeof a, typeof a>(['zId', 'gityId', 'initialPserviceId'])(a, b) &&
      equalizeArrays(a.pserviceIds, b.pserviceIds),
    store,
  });
  updateAtom({
    atom: order.wizardSession,
    data: { wizardSessionId: data.wizardSession },
    equalize: equalizeFields(['wizardSessionId']),
    store,
  });

  const chosen = (data.chosen ?? []).flatMap((specialist) => (specialist?._id ? specialist : []));
  for (const { _id: key, fullName } of chosen)
    updateMapAtom({
      map: profiles.fullName,
      key,
      data: { fullName },
      equalize: equalizeFields(['fullName']),
      store,
    });
  const appointedId = data.appointedProfile?._id;
  const chosenIds = chosen.map(({ _id }) => _id);
  // The screen looks for these chats before they have loaded.
  for (const key of appointedId ? [...chosenIds, appointedId] : chosenIds)
    addMapAtomIfNotExist({ map: replies.chat, key, data: null });
  updateAtom({ atom: lists.chosen, data: chosenIds, equalize: equalizeArrays, store });
  store.set(order.isAppointedPrepBanned, data.appointedProfile?.isBanned ?? false);
  store.set(order.appointedPrepId, appointedId);
}

export function useSetOrder() {
  const context = useOrderDataContext();
  const store = useStore();
  return usePersistCallback(({ data }: Pick<Input, 'data'>) => setOrder({ ...context, store, data }));
}
