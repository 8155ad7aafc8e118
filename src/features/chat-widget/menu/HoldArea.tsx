import { type ReactNode, useContext, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { usePersistCallback } from '@core/hooks';
import { screenReader } from '@platform/screen-reader';
import { useChatSafeAreaContext } from '../ChatSafeArea';
import { ChatContext, useChatContext } from '../core';
import { ChatOptionsProvider, useOptions } from '../options/useOptions';
import { ContextMenuPortalContext } from './ContextMenuPortal';
import { PortaledMessageWithMenu } from './PortaledMessageWithMenu';
import { TouchContext, type TouchedMessage } from './touchedMessage';
import { HOLD_ITEM_SCALE_DOWN_DURATION } from './useLift';

const LONG_PRESS_MIN_DURATION_MS = 150;

/**
 * Opens a message's menu on a long press. There is a single one for the whole chat, because one per message would
 * be expensive.
 */
export function HoldArea({ children }: { children: ReactNode }) {
  const drawAboveScreens = useContext(ContextMenuPortalContext);
  const options = useOptions();
  const chat = useChatContext();
  const safeArea = useChatSafeAreaContext();
  const isHeld = useSharedValue(false);
  const touched = useRef<TouchedMessage>(undefined);
  const hasLifted = useRef(false);
  const touch = usePersistCallback((message: TouchedMessage) => void (touched.current = message));
  const lift = usePersistCallback(() => {
    const held = touched.current;
    // The previous message may still be returning to its place.
    if (!held || hasLifted.current) return;
    const { message, view, setLifted, copy } = held;
    const actions = options.contextMenu.actions(message).map((action) => ({
      ...action,
      onPress: () => chat.onMessageContextMenuAction(action.id, message),
    }));
    if (actions.length === 0) return;
    hasLifted.current = true;
    const putBack = () => {
      hasLifted.current = false;
      drawAboveScreens(null);
      setLifted(false);
      screenReader.goTo(view);
    };
    view.measureInWindow((x, y, width, height) => {
      setLifted(true);
      drawAboveScreens(
        <ChatOptionsProvider options={options}>
          <ChatContext value={chat}>
            <PortaledMessageWithMenu
              $type={message.$type}
              place={{ x, y, width, height }}
              safeArea={safeArea}
              isHeld={isHeld}
              actions={actions}
              onClosed={putBack}
            >
              {copy}
            </PortaledMessageWithMenu>
          </ChatContext>
        </ChatOptionsProvider>,
      );
    });
  });
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const liftSoon = usePersistCallback(() => {
    clearTimeout(timer.current);
    timer.current = setTimeout(lift, LONG_PRESS_MIN_DURATION_MS);
  });
  const forget = usePersistCallback(() => {
    clearTimeout(timer.current);
    touched.current = undefined;
  });
  useEffect(
    () => () => {
      clearTimeout(timer.current);
      drawAboveScreens(null);
    },
    [drawAboveScreens],
  );
  const hold = Gesture.LongPress()
    // On phones, the gesture then takes over the touch. While the message is shrinking, it could still be a tap on
    // a link or button, or the start of scrolling.
    .minDuration(LONG_PRESS_MIN_DURATION_MS + HOLD_ITEM_SCALE_DOWN_DURATION)
    .onBegin(() => {
      isHeld.set(true);
      scheduleOnRN(liftSoon);
    })
    .onFinalize(() => {
      isHeld.set(false);
      scheduleOnRN(forget);
    });
  return (
    <TouchContext value={touch}>
      <GestureDetector gesture={hold} touchAction="pan-y">
        <View style={styles.area}>{children}</View>
      </GestureDetector>
    </TouchContext>
  );
}

const styles = StyleSheet.create({ area: { flex: 1 } });
