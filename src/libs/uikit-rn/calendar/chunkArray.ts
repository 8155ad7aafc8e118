/** Splits a list into pieces of the same size. The remaining items form a shorter piece at the end or the start. */
export function chunkArray<Item>(list: readonly Item[], size: number, isRemainderFirst = false): Item[][] {
  const chunks: Item[][] = [];
  let end = (isRemainderFirst && list.length % size) || size;
  for (let start = 0; start < list.length; end += size) {
    chunks.push(list.slice(start, end));
    start = end;
  }
  return chunks;
}
