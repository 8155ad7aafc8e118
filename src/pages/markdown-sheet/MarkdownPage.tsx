import { createContext, type EffectCallback, useContext, useEffect } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { BottomSheetScrollView, createStyleSheet, MarkdownTypography, useStyleSheet } from '@libs/uikit-rn';

const IsShownContext = createContext(true);

/** All pages are mounted at once, but only the visible one may report its scroll position to the sheet. */
function useEffectWhileShown(effect: EffectCallback): void {
  const isShown = useContext(IsShownContext);
  useEffect(() => (isShown ? effect() : undefined), [isShown, effect]);
}

const focusHook = useEffectWhileShown;

type Props = { isShown: boolean; onLinkPress: (address: string) => void; children: string };

export function MarkdownPage({ isShown, onLinkPress, children }: Props) {
  const styles = useStyleSheet(sheet);
  const { width } = useWindowDimensions();
  return (
    <IsShownContext value={isShown}>
      <BottomSheetScrollView focusHook={focusHook} style={{ width }}>
        {/* Phones ignore `aria-hidden` on a scroll view. */}
        <View aria-hidden={!isShown} style={[styles.text, { width }]}>
          <MarkdownTypography onLinkPress={onLinkPress}>{children}</MarkdownTypography>
        </View>
      </BottomSheetScrollView>
    </IsShownContext>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  text: { paddingHorizontal: spaces[6], paddingBottom: spaces[9] },
}));
