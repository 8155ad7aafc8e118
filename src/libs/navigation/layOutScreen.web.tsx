import { useIsFocused } from '@react-navigation/native';
import { CardAnimationContext } from '@react-navigation/stack';
import { type ReactElement, useContext, useLayoutEffect, useRef } from 'react';
import { Animated, View } from 'react-native';

/** A covered screen is still in the page. This keeps the focus and screen readers out of it. */
function CoverableScreen({ children }: { children: ReactElement }) {
  const isFocused = useIsFocused();
  const card = useContext(CardAnimationContext);
  const view = useRef<View>(null);
  useLayoutEffect(() => {
    (view.current as unknown as HTMLElement).inert = !isFocused;
  }, [isFocused]);
  return (
    <View ref={view} style={{ flex: 1 }}>
      {children}
      {/* An opening that nothing shows would stop for ever, as when a screen without an animation covers this one. */}
      {card && <Animated.View style={{ position: 'absolute', opacity: card.current.progress }} />}
    </View>
  );
}

export const layOutScreen = ({ children }: { children: ReactElement }) => (
  <CoverableScreen>{children}</CoverableScreen>
);
