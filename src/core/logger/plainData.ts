// What leaves the app in a log: plain data without secrets, whatever was logged.

/** By the field's name. `code` stays, since that is the status of an answer. */
const secret = /token|authorization|cookie|password|hsh|^(order|authReview)?hash$|^pin$/i;
const isSecret = (name: string, value: unknown) =>
  secret.test(name) && value !== undefined && value !== null && typeof value !== 'boolean';

/** A review link opens the review to whoever reads it. Inside of another link its signs are encoded. */
export const maskLinks = (text: string): string => text.replaceAll(/(hsh(?:=|%3D))[^&\s"\\]+/gi, '$1***');

/** More of one object, a screen for example, nobody reads; its cross-links could keep the copy busy for ever. */
const mostValues = 5000;

/** An error's own fields are hidden from a plain copy, and its name is not even its own. */
const errorFields = (error: Error): [string, unknown][] =>
  [...new Set(['name', 'message', 'stack', ...Object.getOwnPropertyNames(error)])].map((name) => [
    name,
    error[name as keyof Error],
  ]);

/** A copy that can always be turned into JSON. */
export function toPlainData(source: unknown): unknown {
  const above: object[] = [];
  let left = mostValues;

  function take<Part>(parts: Part[]): Part[] {
    const taken = parts.slice(0, left);
    left -= taken.length;
    return taken;
  }

  const copyFields = (fields: [string, unknown][]) =>
    Object.fromEntries(
      take(fields).map(([name, value]) => [name, isSecret(name, value) ? '***' : copy(value)]),
    );

  function copyObject(value: object): unknown {
    if (value instanceof Error) return copyFields(errorFields(value));
    if ('toJSON' in value && typeof value.toJSON === 'function') return copy(value.toJSON());
    return Array.isArray(value) ? take(value).map(copy) : copyFields(Object.entries(value));
  }

  function copy(value: unknown): unknown {
    if (typeof value === 'bigint') return String(value);
    if (typeof value === 'string') return maskLinks(value);
    if (typeof value !== 'object' || value === null) return value;
    if (above.includes(value)) return '[circular]';
    above.push(value);
    const plain = copyObject(value);
    above.pop();
    return plain;
  }

  return copy(source);
}

/** What has a name, as errors do, becomes one text, so that the collector can search it whatever its fields are. */
export function errorSerializer(error: unknown): unknown {
  const plain = toPlainData(error);
  return typeof error === 'object' && error !== null && 'name' in error
    ? JSON.stringify({ ...(plain as object), name: error.name })
    : plain;
}
