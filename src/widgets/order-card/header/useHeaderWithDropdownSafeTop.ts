import { useSafeAreaViewHeaderHeight } from '@libs/navigation';
import { MODAL_HEADER_HANDLER, SAFE_TOP_FOR_UNSAFE_HEADER, useWindowInsets } from '@libs/uikit-rn';

/** The top position of an order's header. An order's summary uses the same one, because it turns into the order. */
export function useHeaderWithDropdownSafeTop(): number {
  const { top } = useWindowInsets();
  const { height: grabberTop } = useSafeAreaViewHeaderHeight();
  // If the system needs no space at the top, the grabber still does.
  return Math.max(top + SAFE_TOP_FOR_UNSAFE_HEADER + 8, grabberTop + MODAL_HEADER_HANDLER.HEIGHT + 10);
}
