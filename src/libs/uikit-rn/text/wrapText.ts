/** A word including what follows it: spaces, or a hyphen or dash after which the line can also break. */
const pieces = /(?:[^ –—-]|-(?=\d))*(?:[–—-]+| +|$)/g;

const withoutEndSpaces = (text: string) => text.replace(/ +$/, '');

/** The number of lines a text needs at this width, and whether a word had to be cut. */
export function wrapText(text: string, width: number, measure: (text: string) => number) {
  let lineCount = 0;
  let isWordCut = false;
  const fits = (line: string) => measure(withoutEndSpaces(line)) <= width;

  for (const paragraph of text.split('\n')) {
    lineCount++;
    let line = '';
    for (const piece of paragraph.match(pieces) ?? []) {
      if (fits(line + piece)) {
        line += piece;
        continue;
      }
      if (line) lineCount++;
      line = piece;
      while (!fits(line)) {
        isWordCut = true;
        const characters = Array.from(line);
        let end = characters.length - 1;
        while (end > 1 && !fits(characters.slice(0, end).join(''))) end--;
        if (end < 1) break;
        line = characters.slice(end).join('');
        lineCount++;
      }
    }
  }
  return { lineCount, isWordCut };
}
