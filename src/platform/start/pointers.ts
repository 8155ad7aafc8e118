// Makes gestures work in a browser as they do on phones.

/** Milliseconds without a movement after which a pointer rests. */
const restTime = 40;
/** Pixels that the pointer may move during a press. */
const slop = 8;

const listen = <Name extends 'pointerdown' | 'pointermove' | 'pointerup' | 'click'>(
  name: Name,
  listener: (event: WindowEventMap[Name]) => void,
) => window.addEventListener(name, listener, { capture: true });

/**
 * Gestures use the speed of the last movement for the release, even if the finger or the mouse has rested since: what
 * was held still would fly away. So a pointer that rests reports its place once more before it goes.
 */
export function tellOfRest(): void {
  let movedAt = 0;
  listen('pointermove', ({ timeStamp }) => {
    movedAt = timeStamp;
  });
  listen('pointerup', (event) => {
    if (event.timeStamp - movedAt <= restTime) return;
    const tell = () => event.target?.dispatchEvent(new PointerEvent('pointermove', event));
    // Twice: the first event may only say that the pointer has entered the view that follows it.
    tell();
    tell();
  });
}

/**
 * During a gesture the mouse belongs to the control where it began, so the browser then reports a click there, even if
 * the control was dragged along or left long ago. Such clicks are dropped.
 */
export function dropPressesOfDrags(): void {
  let pressed = { x: 0, y: 0, place: new DOMRect() };
  listen('pointerdown', ({ x, y, target }) => {
    pressed = { x, y, place: placeOfControl(target) };
  });
  listen('click', (event) => {
    const isOfKeyboard = event.detail === 0;
    if (isOfKeyboard || Math.hypot(event.x - pressed.x, event.y - pressed.y) <= slop) return;
    const { left, right, top, bottom } = placeOfControl(event.target);
    const isLeft = event.x < left || event.x > right || event.y < top || event.y > bottom;
    const isDragged = Math.hypot(left - pressed.place.left, top - pressed.place.top) > slop;
    if (isLeft || isDragged) event.stopPropagation();
  });
}

function placeOfControl(target: EventTarget | null): DOMRect {
  const element = target as Element;
  return (element.closest('a, button, [tabindex]') ?? element).getBoundingClientRect();
}
