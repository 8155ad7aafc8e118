/**
 * Calls everybody who was there at the start, except those who have left before their turn. So a message never reaches
 * both a subscriber who leaves and the one who takes over. A failing call does not stop the others.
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
