/**
 * What is cut off stays where it is, as on phones. Browsers scroll it to the field that gets the focus, even while the
 * field's sheet is still on its way, and nobody could scroll it back.
 */
export function keepCutOffInPlace(): void {
  const putBack = ({ target }: Event) => {
    if (!(target instanceof HTMLElement) || target instanceof HTMLTextAreaElement) return;
    const { overflowX, overflowY, touchAction } = getComputedStyle(target);
    if (touchAction === 'none') return; // a list that only its screen may scroll
    if (overflowY === 'hidden' && target.scrollTop !== 0) target.scrollTop = 0;
    if (overflowX === 'hidden' && target.scrollLeft !== 0) target.scrollLeft = 0;
  };
  window.addEventListener('scroll', putBack, { capture: true, passive: true });
}
