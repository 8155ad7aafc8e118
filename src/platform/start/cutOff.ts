/**
 * Content that is cut off stays where it is, as on phones. Browsers scroll it to a focused field, even while the
 * field's sheet is still sliding in, and customers couldn't scroll it back.
 */
export function keepCutOffInPlace(): void {
  const putBack = ({ target }: Event) => {
    const field = document.activeElement;
    // If it doesn't contain the field, it may be a list that only its screen scrolls, like a carousel.
    if (!(target instanceof HTMLElement) || target === field || !field?.matches('input, textarea')) return;
    if (!target.contains(field)) return;
    const { overflowX, overflowY } = getComputedStyle(target);
    if (overflowY === 'hidden' && target.scrollTop !== 0) target.scrollTop = 0;
    if (overflowX === 'hidden' && target.scrollLeft !== 0) target.scrollLeft = 0;
  };
  window.addEventListener('scroll', putBack, { capture: true, passive: true });
}
