/** A card counts as visible if half of it is visible, or if it fills half of the list. */
const rules = [{ itemVisiblePercentThreshold: 50 }, { viewAreaCoveragePercentThreshold: 50 }];

/** Reports each card's ID whenever it becomes visible, but only after `start`. */
export function watchCards(report: (id: string) => void) {
  const inSight = rules.map((): readonly string[] => []);
  let reported = new Set<string>();
  let isStarted = false;
  const tell = () => {
    if (!isStarted) return;
    const seen = new Set(inSight.flat());
    for (const id of seen) if (!reported.has(id)) report(id);
    reported = seen;
  };
  return {
    start: () => {
      isStarted = true;
      tell();
    },
    /**
     * Lets the list handle this, because it knows the positions of its rows. Observers in each row would measure
     * them all again.
     */
    viewabilityConfigCallbackPairs: rules.map((rule, index) => ({
      viewabilityConfig: { id: `${index}`, ...rule },
      onViewableItemsChanged: ({ viewableItems }: { viewableItems: { item: string }[] }) => {
        inSight[index] = viewableItems.map(({ item }) => item);
        tell();
      },
    })),
  };
}
