import type { View } from 'react-native';

/**
 * For browsers, which repaint covered views whenever something above them changes. The view's size must not
 * depend on its content. Lists inside it keep their scroll position.
 */
export function hideContent(view: View | null | undefined, isHidden: boolean): void {
  const element = view as unknown as HTMLElement | null | undefined;
  if (element) element.style.contentVisibility = isHidden ? 'hidden' : '';
}
