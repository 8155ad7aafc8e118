// Makes gestures in a browser work as they do on phones.

/** After this many milliseconds without movement, a pointer counts as resting. */
const restTime = 40;
/** How many pixels the pointer may move during a press. */
const slop = 8;

const listen = <Name extends 'pointerdown' | 'pointermove' | 'pointerup' | 'click'>(
  name: Name,
  listener: (event: WindowEventMap[Name]) => void,
) => window.addEventListener(name, listener, { capture: true });

/**
 * Gesture handlers use the speed of the last movement when the pointer is released, even if it has rested since
 * then, so something that was held still would fly away. This repeats the position of a resting pointer before it
 * is released.
 */
export function tellOfRest(): void {
  let movedAt = 0;
  listen('pointermove', ({ timeStamp }) => {
    movedAt = timeStamp;
  });
  listen('pointerup', (event) => {
    if (event.timeStamp - movedAt <= restTime) return;
    const tell = () => event.target?.dispatchEvent(new PointerEvent('pointermove', event));
    // Dispatched twice, because the first event may only report that the pointer has entered the view.
    tell();
    tell();
  });
}

/**
 * While dragging, the mouse stays captured by the control where the gesture began. The browser then reports a click
 * there, even if the control was dragged along or the pointer left it long ago. This drops such clicks.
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
