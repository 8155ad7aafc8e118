import { useSafeAreaViewHeaderHeight } from '@libs/navigation';
import { MODAL_HEADER_HANDLER, SAFE_TOP_FOR_UNSAFE_HEADER, useWindowInsets } from '@libs/uikit-rn';

/** Where the header of an order begins, and that of its summary, which turns into it. */
export function useHeaderTop(): number {
  const { top } = useWindowInsets();
  const { height: grabberTop } = useSafeAreaViewHeaderHeight();
  // Where the system takes no room at the top, the grabber keeps some nevertheless.
  return Math.max(top + SAFE_TOP_FOR_UNSAFE_HEADER + 8, grabberTop + MODAL_HEADER_HANDLER.HEIGHT + 10);
}
