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
 * The `scrollEventsHandlersHook` of a sheet's list, which tells the listeners of its events. The list and the sheet go
 * on working together, whatever the listeners do. Browsers do not ask this hook: there `onScroll` of the list serves.
 */
export const buildScrollEventsHandlersHook =
  (listeners: Listeners): ScrollEventsHandlersHookType =>
  (...list) => {
    const own = useScrollEventsHandlersDefault(...list);
    return {
      handleOnScroll: useTold(own.handleOnScroll, listeners.onScroll),
      handleOnBeginDrag: useTold(own.handleOnBeginDrag, listeners.onBeginDrag),
      handleOnEndDrag: useTold(own.handleOnEndDrag, listeners.onEndDrag),
      handleOnMomentumEnd: useTold(own.handleOnMomentumEnd, listeners.onMomentumEnd),
    };
  };

function useTold(handler: Handler | undefined, listener: Listener | undefined): Handler {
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
