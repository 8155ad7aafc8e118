import { useIsFocused, useNavigation } from '@react-navigation/native';
import { CardAnimationContext } from '@react-navigation/stack';
import { type ReactElement, useContext, useEffect, useLayoutEffect, useRef } from 'react';
import { Animated, View } from 'react-native';
import { pressBack } from '@platform/back-button/browserBack';

/** The browser's back button removes the screen, unless something on it uses the press. */
function useBrowserBack(): void {
  const navigation = useNavigation();
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (removal) => {
        const isByBrowser = window.event?.type === 'popstate';
        if (isByBrowser && pressBack()) removal.preventDefault();
      }),
    [navigation],
  );
}

/** A covered screen is still in the page. This keeps the focus and screen readers out of it. */
function CoverableScreen({ children }: { children: ReactElement }) {
  useBrowserBack();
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
