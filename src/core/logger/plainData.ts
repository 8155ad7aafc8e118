// Converts anything that is logged into plain data without secrets.

/** Names of fields that contain secrets. `code` isn't one of them: it is a response's status. */
const secret = /token|authorization|cookie|password|hsh|^(order|authReview)?hash$|^pin(code)?$/i;
const isSecret = (name: string, value: unknown) =>
  secret.test(name) && value !== undefined && value !== null && typeof value !== 'boolean';

/**
 * Anyone with a review link can change the review, so its hash is hidden. If the link is nested in another link,
 * its `=` is encoded once more at each level.
 */
export const maskLinks = (text: string): string =>
  text.replaceAll(/(hsh(?:=|%(?:25)*3D))[^&\s"\\]+/gi, '$1***');

/**
 * The maximum number of values to copy. Nobody reads more, and objects such as a screen refer to so many others
 * that copying them might never end.
 */
const mostValues = 5000;

/** An error's fields aren't enumerable, and its name belongs to its class. */
const errorFields = (error: Error): [string, unknown][] =>
  [...new Set(['name', 'message', 'stack', ...Object.getOwnPropertyNames(error)])].map((name) => [
    name,
    error[name as keyof Error],
  ]);

/** Returns a copy that can always be converted to JSON. */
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

/**
 * Errors become a single string, so that the collector can search them whatever their fields are. Anything with a
 * name counts as an error.
 */
export function errorSerializer(error: unknown): unknown {
  const plain = toPlainData(error);
  return typeof error === 'object' && error !== null && 'name' in error
    ? JSON.stringify({ ...(plain as object), name: error.name })
    : plain;
}
