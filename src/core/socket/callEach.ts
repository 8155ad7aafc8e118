/**
 * Calls everyone who was subscribed at the start, except those who leave before their turn. This way a message
 * never reaches both a subscriber who leaves and the one who takes over. A failing call doesn't stop the others.
 */
export function callEach<Each>(
  all: ReadonlySet<Each>,
  call: (each: Each) => void,
  onError: (error: unknown) => void,
): void {
  const present = [...all];
  for (const each of present) {
    if (!all.has(each)) continue;
    try {
      call(each);
    } catch (error) {
      onError(error);
    }
  }
}
