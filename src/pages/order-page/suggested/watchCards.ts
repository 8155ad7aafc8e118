/** A card is in sight if one of them holds: half of it is seen, or it fills half of the list. */
const rules = [{ itemVisiblePercentThreshold: 50 }, { viewAreaCoveragePercentThreshold: 50 }];

/** Reports each card, by its id, whenever it comes into sight, but none before `start`. */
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
    /** For the list, which knows where its rows are. Observers in each of them would measure them all again. */
    viewabilityConfigCallbackPairs: rules.map((rule, index) => ({
      viewabilityConfig: { id: `${index}`, ...rule },
      onViewableItemsChanged: ({ viewableItems }: { viewableItems: { item: string }[] }) => {
        inSight[index] = viewableItems.map(({ item }) => item);
        tell();
      },
    })),
  };
}
