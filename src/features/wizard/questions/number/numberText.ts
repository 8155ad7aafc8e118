/** The number that a customer has typed, "1,05" or "12." or "1 000". Undefined if the text is none. */
export function parseNumber(text: string): number | undefined {
  const digits = text.replace(/\s/g, '').replace(',', '.');
  return /^-?(\d+\.?\d*|\.\d+)$/.test(digits) ? Number(digits) : undefined;
}

/**
 * What the field of a stored number shows: the typed text for as long as it means that number, or "1.0" would turn into
 * "1" on the way to "1.05".
 */
export function fieldText(typed: string, stored: number | undefined): string {
  if (parseNumber(typed) === stored) return typed;
  return stored === undefined || stored < 0 ? '' : String(stored);
}
