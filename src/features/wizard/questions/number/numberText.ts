/** Parses a number such as "1,05", "12." or "1 000". Returns undefined if the text isn't a number. */
export function parseNumber(text: string): number | undefined {
  const digits = text.replace(/\s/g, '').replace(',', '.');
  return /^-?(\d+\.?\d*|\.\d+)$/.test(digits) ? Number(digits) : undefined;
}

/**
 * The text in a number field. It stays as typed while it still means the stored number. Otherwise "1.0" would turn
 * into "1" while typing "1.05".
 */
export function fieldText(typed: string, stored: number | undefined): string {
  if (parseNumber(typed) === stored) return typed;
  return stored === undefined || stored < 0 ? '' : String(stored);
}
