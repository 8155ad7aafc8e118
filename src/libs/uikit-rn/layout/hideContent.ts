import type { View } from 'react-native';

/**
 * For browsers, which paint covered views again whenever something above them changes. The view needs a size of its own.
 * Lists in it stay where they are scrolled to.
 */
export function hideContent(view: View | null | undefined, isHidden: boolean): void {
  const element = view as unknown as HTMLElement | null | undefined;
  if (element) element.style.contentVisibility = isHidden ? 'hidden' : '';
}
