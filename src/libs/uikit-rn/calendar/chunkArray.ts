/** Cuts a list into pieces of one size. What is left over makes a shorter last piece, or first one. */
export function chunkArray<Item>(list: readonly Item[], size: number, isRemainderFirst = false): Item[][] {
  const chunks: Item[][] = [];
  let end = (isRemainderFirst && list.length % size) || size;
  for (let start = 0; start < list.length; end += size) {
    chunks.push(list.slice(start, end));
    start = end;
  }
  return chunks;
}
