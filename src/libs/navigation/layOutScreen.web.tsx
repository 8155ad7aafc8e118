import { useIsFocused } from '@react-navigation/native';
import { type ReactElement, useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';

/** A covered screen is still in the page. This keeps the focus and screen readers out of it. */
function CoverableScreen({ children }: { children: ReactElement }) {
  const isFocused = useIsFocused();
  const view = useRef<View>(null);
  useLayoutEffect(() => {
    (view.current as unknown as HTMLElement).inert = !isFocused;
  }, [isFocused]);
  return (
    <View ref={view} style={{ flex: 1 }}>
      {children}
    </View>
  );
}

export const layOutScreen = ({ children }: { children: ReactElement }) => (
  <CoverableScreen>{children}</CoverableScreen>
);
