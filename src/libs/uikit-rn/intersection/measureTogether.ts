type Members = { measures: Set<() => void>; isPlanned: boolean };

const lists = new WeakMap<object, Members>();

/** All observers of a list measure together, since what changes one of them moves those below it. */
export function joinList(list: object, measure: () => void): () => void {
  const members = lists.get(list) ?? { measures: new Set(), isPlanned: false };
  lists.set(list, members);
  members.measures.add(measure);
  return () => {
    members.measures.delete(measure);
    measureList(list);
  };
}

/** Once for all changes of a frame. */
export function measureList(list: object): void {
  const members = lists.get(list);
  if (!members || members.isPlanned) return;
  members.isPlanned = true;
  requestAnimationFrame(() => {
    members.isPlanned = false;
    for (const measure of members.measures) measure();
  });
}
