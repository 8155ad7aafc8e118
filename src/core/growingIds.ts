const isNumber = (id: string) => /^\d+$/.test(id);

/** Whether a record is the later one by its id. Such ids are numbers that grow, too long to be read as such. */
export function isLaterId(id: string | null | undefined, than: string | null | undefined): boolean {
  if (!id || !than) return Boolean(id);
  return isNumber(id) && isNumber(than) && id.length !== than.length ? id.length > than.length : id > than;
}
