import { createContext, type EffectCallback, useContext, useEffect } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { BottomSheetScrollView, MarkdownTypography, useBottomPadding, useTheme } from '@libs/uikit-rn';

const IsShownContext = createContext(true);

/** All pages are mounted at once, but only the visible one may report its scroll position to the sheet. */
function useEffectWhileShown(effect: EffectCallback): void {
  const isShown = useContext(IsShownContext);
  useEffect(() => (isShown ? effect() : undefined), [isShown, effect]);
}

const focusHook = useEffectWhileShown;

type Props = { isShown: boolean; onLinkPress: (address: string) => void; children: string };

export function MarkdownPage({ isShown, onLinkPress, children }: Props) {
  const { spaces } = useTheme();
  const paddingBottom = useBottomPadding(spaces[9]);
  const { width } = useWindowDimensions();
  return (
    <IsShownContext value={isShown}>
      <BottomSheetScrollView focusHook={focusHook} style={{ width }}>
        {/* Phones ignore `aria-hidden` on a scroll view. */}
        <View aria-hidden={!isShown} style={{ width, paddingHorizontal: spaces[6], paddingBottom }}>
          <MarkdownTypography onLinkPress={onLinkPress}>{children}</MarkdownTypography>
        </View>
      </BottomSheetScrollView>
    </IsShownContext>
  );
}
