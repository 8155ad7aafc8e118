/** Modifies the response in place: each part in turn is removed, then set to null, then restored. */
export function* damage(answer: object, path = ''): Generator<string> {
  for (const [name, part] of Object.entries(answer)) {
    const here = `${path}.${name}`;
    Reflect.deleteProperty(answer, name);
    yield `without ${here}`;
    Reflect.set(answer, name, null);
    yield `null at ${here}`;
    Reflect.set(answer, name, part);
    if (typeof part === 'object' && part !== null) yield* damage(part, here);
  }
}
