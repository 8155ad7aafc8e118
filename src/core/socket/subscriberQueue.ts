/** One subscriber is active, and the others wait to take its place. */
type QueueEntry<Live> = {
  active: Live;
  activeId: number;
  lastId: number;
  inactives: { subscribe: () => Live; id: number }[];
};

export type SubscriberQueues<Live> = Map<string, QueueEntry<Live>>;

/** Subscribes immediately if nobody is using the key, or else when everyone before has left. */
export function joinQueue<Live extends { unsubscribe(): void }>(
  queues: SubscriberQueues<Live>,
  key: string,
  subscribe: () => Live,
) {
  const found = queues.get(key);
  const entry = found ?? { active: subscribe(), activeId: 1, lastId: 0, inactives: [] };
  entry.lastId += 1;
  const id = entry.lastId;
  if (found) entry.inactives.push({ subscribe, id });
  else queues.set(key, entry);

  /** Whether the queues were cleared since. The key may then have a new queue, which isn't ours to end. */
  const isGone = () => queues.get(key) !== entry;
  return {
    /** The currently active subscriber, which may be another one. */
    live: () => (isGone() ? undefined : entry.active),
    leave() {
      if (isGone()) return;
      if (entry.activeId !== id) {
        entry.inactives = entry.inactives.filter((waiting) => waiting.id !== id);
        return;
      }
      const { active } = entry;
      const next = entry.inactives.shift();
      // Start the next one before the old one ends, so that nothing is missed and the server keeps the
      // subscription.
      if (next) Object.assign(entry, { active: next.subscribe(), activeId: next.id });
      else queues.delete(key);
      active.unsubscribe();
    },
  };
}
