import { type PrimitiveAtom, useStore } from 'jotai';
import { useState } from 'react';
import { equalizeFields, useMount } from '@core/hooks';
import { useOnViewing, useOnWriting, VIEWING_LASTS } from '@entities/order';
import {
  addMapAtomIfNotExist,
  addUniqueToAtomList,
  type AtomMap,
  getMapAtomNullable,
  removeFromAtomList,
  updateMapAtom,
} from './atoms';
import { useContextAtomValue, useOrderDataContext } from './context';

/** In milliseconds. The server may send the same event twice within this time. */
const REPEATED_WITHIN = 10;
const WRITING_LASTS = 30_000;

type Marks<Value> = {
  /** When each specialist was last marked, in milliseconds; 0 if not marked. */
  times: AtomMap<Value>;
  ofTime: (time: number) => Value;
  toTime: (value: Value) => number;
  all: PrimitiveAtom<readonly string[]>;
  withProfile: PrimitiveAtom<readonly string[]>;
  lifetime: number;
};

/** Marks a specialist for a while. Returns false if the event is only a repetition. */
function useMark<Value>({ times, ofTime, toTime, all, withProfile, lifetime }: Marks<Value>) {
  const store = useStore();
  const { profiles } = useOrderDataContext();
  const [timers] = useState(() => new Set<ReturnType<typeof setTimeout>>());
  useMount(() => () => timers.forEach(clearTimeout));

  return (profileId: string, now: number): boolean => {
    const write = (time: number) =>
      updateMapAtom({ map: times, key: profileId, data: ofTime(time), equalize: () => false, store });
    const lastTime = () => {
      const held = getMapAtomNullable(store, times, profileId);
      return held ? toTime(held) : 0;
    };
    if (now <= lastTime() + REPEATED_WITHIN) return false;
    write(now);
    const timer = setTimeout(() => {
      timers.delete(timer);
      // A later event has marked the specialist again, and has its own timer.
      if (lastTime() !== now) return;
      write(0);
      for (const list of [all, withProfile]) removeFromAtomList({ store, atom: list, value: profileId });
    }, lifetime);
    timers.add(timer);
    if (profiles.main.has(profileId)) addUniqueToAtomList({ store, atom: withProfile, value: profileId });
    addUniqueToAtomList({ store, atom: all, value: profileId });
    return true;
  };
}

/** Keeps track of who is viewing the order right now. */
export function useViewing(): void {
  const store = useStore();
  const { profiles, lists, machinery } = useOrderDataContext();
  const orderId = useContextAtomValue(({ order }) => order.orderId);
  const mark = useMark({
    times: profiles.viewing,
    ofTime: (viewingTime) => ({ viewingTime }),
    toTime: ({ viewingTime }) => viewingTime,
    all: lists.viewingAll,
    withProfile: lists.viewingWithProfile,
    lifetime: VIEWING_LASTS,
  });

  useOnViewing(orderId, (key) => {
    const now = Date.now();
    if (!mark(key, now)) return;
    updateMapAtom({
      map: machinery.main,
      key,
      // In seconds, the same as in the order.
      data: { status: 'viewed', statusChangeTime: Math.floor(now / 1000) },
      equalize: equalizeFields(['status', 'statusChangeTime']),
      store,
    });
    addMapAtomIfNotExist({ map: machinery.veer, key, data: { hasInvitationFromVeer: false } });
  });
}

/** Keeps track of who is writing to the customer right now. The mark stays for a while after they stop. */
export function useWriting(): void {
  const { profiles, lists, replies } = useOrderDataContext();
  const orderId = useContextAtomValue(({ order }) => order.orderId);
  const mark = useMark({
    times: profiles.writing,
    ofTime: (writingTime) => ({ writingTime }),
    toTime: ({ writingTime }) => writingTime,
    all: lists.writingAll,
    withProfile: lists.writingWithProfile,
    lifetime: WRITING_LASTS,
  });

  useOnWriting(orderId, (key, isWriting) => {
    if (isWriting && mark(key, Date.now()))
      addMapAtomIfNotExist({ map: replies.chat, key, data: { chatId: '', chatProfileId: '' } });
  });
}
