type Members = { measures: Set<() => void>; isPlanned: boolean };

const lists = new WeakMap<object, Members>();

/** All of a list's observers measure together, because a change in one moves those below it. */
export function joinList(list: object, measure: () => void): () => void {
  const members = lists.get(list) ?? { measures: new Set(), isPlanned: false };
  lists.set(list, members);
  members.measures.add(measure);
  measureList(list);
  return () => {
    members.measures.delete(measure);
    measureList(list);
  };
}

/** Only measures once for all changes in a frame. */
export function measureList(list: object): void {
  const members = lists.get(list);
  if (!members || members.isPlanned) return;
  members.isPlanned = true;
  requestAnimationFrame(() => {
    members.isPlanned = false;
    for (const measure of members.measures) measure();
  });
}
