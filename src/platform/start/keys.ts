/** Browsers only let the keyboard press their own elements, and react-native-web only adds buttons to that. */
const keysOfRoles: Record<string, string> = { link: 'Enter', checkbox: ' ', radio: ' ', switch: ' ' };

/** Makes everything that can be tapped work with the keyboard too. */
export function pressByKeys(): void {
  const press = (event: KeyboardEvent) => {
    const target = event.target as HTMLElement;
    if (event.key !== keysOfRoles[target.getAttribute('role') ?? '']) return;
    event.preventDefault(); // the space key also scrolls
    if (!event.repeat) target.click();
  };
  window.addEventListener('keydown', press, { capture: true });
}
