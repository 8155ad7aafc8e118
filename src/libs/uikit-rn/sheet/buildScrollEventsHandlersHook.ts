import {
  type ScrollEventHandlerCallbackType,
  type ScrollEventsHandlersHookType,
  useScrollEventsHandlersDefault,
} from '@gorhom/bottom-sheet';
import { useCallback } from 'react';
import { scheduleOnRN } from 'react-native-worklets';

type Handler = ScrollEventHandlerCallbackType;
type Listener = (event: Parameters<Handler>[0]) => void;
type Listeners = {
  onScroll?: Listener;
  onBeginDrag?: Listener;
  onEndDrag?: Listener;
  onMomentumEnd?: Listener;
};

/**
 * Creates a `scrollEventsHandlersHook` for a sheet's list that also calls these listeners, without affecting how
 * the list and the sheet work together. Browsers don't use this hook: use the list's `onScroll` instead.
 */
export const buildScrollEventsHandlersHook =
  (listeners: Listeners): ScrollEventsHandlersHookType =>
  (...list) => {
    const own = useScrollEventsHandlersDefault(...list);
    return {
      handleOnScroll: useHandlerWithListener(own.handleOnScroll, listeners.onScroll),
      handleOnBeginDrag: useHandlerWithListener(own.handleOnBeginDrag, listeners.onBeginDrag),
      handleOnEndDrag: useHandlerWithListener(own.handleOnEndDrag, listeners.onEndDrag),
      handleOnMomentumEnd: useHandlerWithListener(own.handleOnMomentumEnd, listeners.onMomentumEnd),
    };
  };

function useHandlerWithListener(handler: Handler | undefined, listener: Listener | undefined): Handler {
  const tell = useCallback(async (event: Parameters<Handler>[0]) => listener?.(event), [listener]);
  return useCallback(
    (event, context) => {
      'worklet';
      handler?.(event, context);
      scheduleOnRN(tell, event);
    },
    [handler, tell],
  );
}
