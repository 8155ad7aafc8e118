/**
 * What is cut off stays where it is, as on phones. Browsers scroll it to the field that gets the focus, even while the
 * field's sheet is still on its way, and nobody could scroll it back.
 */
export function keepCutOffInPlace(): void {
  const putBack = ({ target }: Event) => {
    const field = document.activeElement;
    // Without a field in it, it may be a list that only its screen scrolls, like the slides of a carousel.
    if (!(target instanceof HTMLElement) || target === field || !field?.matches('input, textarea')) return;
    if (!target.contains(field)) return;
    const { overflowX, overflowY } = getComputedStyle(target);
    if (overflowY === 'hidden' && target.scrollTop !== 0) target.scrollTop = 0;
    if (overflowX === 'hidden' && target.scrollLeft !== 0) target.scrollLeft = 0;
  };
  window.addEventListener('scroll', putBack, { capture: true, passive: true });
}
