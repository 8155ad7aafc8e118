// Phones do this for gestures by themselves.

/** A pointer that has not moved for so many milliseconds rests. */
const restTime = 40;
/** A press may move so far and still be one. */
const slop = 8;

const listen = <Name extends 'pointerdown' | 'pointermove' | 'pointerup' | 'click'>(
  name: Name,
  listener: (event: WindowEventMap[Name]) => void,
) => window.addEventListener(name, listener, { capture: true });

/**
 * Gestures take the speed of the last movement for that of the release, however long the finger or the mouse has rested
 * since, and what was held still would fly away. So a pointer that rests tells where it is before it goes.
 */
export function tellOfRest(): void {
  let movedAt = 0;
  listen('pointermove', ({ timeStamp }) => {
    movedAt = timeStamp;
  });
  listen('pointerup', (event) => {
    if (event.timeStamp - movedAt <= restTime) return;
    const tell = () => event.target?.dispatchEvent(new PointerEvent('pointermove', event));
    // What follows the pointer may have come back under it only now: the first event then tells of that alone.
    tell();
    tell();
  });
}

/**
 * A gesture keeps the mouse at what it was pressed on, and in the end a browser takes that for clicked: what was dragged
 * along, or has been left long ago.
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
