const isNumber = (id: string) => /^\d+$/.test(id);

/**
 * Whether the first ID belongs to the newer record. These IDs are increasing numbers, too long to be parsed as
 * numbers.
 */
export function isLaterId(id: string | null | undefined, than: string | null | undefined): boolean {
  if (!id || !than) return Boolean(id);
  return isNumber(id) && isNumber(than) && id.length !== than.length ? id.length > than.length : id > than;
}
