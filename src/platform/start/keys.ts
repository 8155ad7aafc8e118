/** Browsers press only their own elements by the keyboard, and react-native-web only adds buttons. */
const keysOfRoles: Record<string, string> = { link: 'Enter', checkbox: ' ', radio: ' ', switch: ' ' };

/** Lets the keyboard press all that a finger can. */
export function pressByKeys(): void {
  const press = (event: KeyboardEvent) => {
    const target = event.target as HTMLElement;
    if (event.key !== keysOfRoles[target.getAttribute('role') ?? '']) return;
    event.preventDefault(); // the space key also scrolls
    if (!event.repeat) target.click();
  };
  window.addEventListener('keydown', press, { capture: true });
}
