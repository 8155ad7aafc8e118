type Line = { text: string; x: number; y: number; width: number; height: number };

/** The lines of an element's text as wrapped by the browser, relative to the element. */
export function readLines(element: HTMLElement): Line[] {
  const lines: Line[] = [];
  const origin = element.getBoundingClientRect();
  const range = document.createRange();
  const texts = document.createTreeWalker(element, NodeFilter.SHOW_TEXT);

  const read = (node: Text, start: number, text: string): void => {
    range.setStart(node, start);
    range.setEnd(node, start + text.length);
    const boxes = range.getClientRects();
    // A word that wraps onto two lines, or several consecutive line breaks.
    if (text.length > 1 && (boxes.length > 1 || text.includes('\n'))) {
      for (let index = 0; index < text.length; index++) read(node, start + index, text.charAt(index));
      return;
    }
    const box = boxes[0];
    if (!box) return;
    const x = box.left - origin.left;
    const y = box.top - origin.top;
    const line = lines.at(-1);
    if (!line || y + box.height / 2 > line.y + line.height)
      lines.push({ text, x, y, width: box.width, height: box.height });
    else {
      line.text += text;
      line.width = Math.max(line.width, x + box.width - line.x);
    }
  };
  while (texts.nextNode()) {
    const node = texts.currentNode as Text;
    for (const { 0: word, index } of node.data.matchAll(/\s+|\S+/g)) read(node, index, word);
  }
  return lines;
}
