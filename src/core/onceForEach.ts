/** Calls the function once per object, and caches the result for as long as the object exists. */
export function onceForEach<From extends object, To>(make: (from: From) => To): (from: From) => To {
  const made = new WeakMap<From, To>();
  return (from) => {
    const known = made.get(from);
    if (known !== undefined || made.has(from)) return known as To;
    const now = make(from);
    made.set(from, now);
    return now;
  };
}
