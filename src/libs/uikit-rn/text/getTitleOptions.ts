import type { HeadingSize } from '../tokens';

/** A heading size and number of lines that suit the words of a title. */
export function getTitleOptions(
  title: string,
  largeSize: HeadingSize = 'l',
  smallSize: HeadingSize = 'm',
  lineLength = 13,
  maxLines = 3,
  longWordLength = 16,
): { numberOfLines: number; size: HeadingSize } {
  if (!title.includes(' '))
    return { numberOfLines: 1, size: title.length < lineLength ? largeSize : smallSize };

  let size = largeSize;
  let lineCount = 1;
  let length = -1;
  for (const [index, word] of title.split(' ').entries()) {
    length += word.length + 1;
    if (word.length > lineLength) size = smallSize;
    // A very long word gets its own line, which is the last one.
    if (word.length > longWordLength)
      return { numberOfLines: Math.min(maxLines, index === 0 ? lineCount : lineCount + 1), size };
    if (length > lineLength) {
      length = word.length;
      lineCount++;
    }
  }
  return { numberOfLines: maxLines, size };
}
