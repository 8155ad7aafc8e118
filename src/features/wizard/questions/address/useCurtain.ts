import { type ComponentRef, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { useMount } from '@core/hooks';
import type { BottomSheetWrapper } from '@libs/uikit-rn';
import { useWizardBottomSheetSettingsContext } from '../../player/sheetSettings';

/** The search over the map. It is made when it is first opened, and then stays. */
export function useCurtain() {
  const { onSuggestCurtainChangedState } = useHandleGestures();
  const ref = useRef<ComponentRef<typeof BottomSheetWrapper>>(null);
  const isOpen = useRef(false);
  const [isMade, setMade] = useState(false);
  const open = () => {
    isOpen.current = true;
    onSuggestCurtainChangedState('opened');
    setMade(true);
    ref.current?.snapToIndex(0);
  };
  /** The curtain tells when it has closed, also when that was asked for here. */
  const close = () => {
    if (!isOpen.current) return;
    isOpen.current = false;
    Keyboard.dismiss();
    ref.current?.close();
    onSuggestCurtainChangedState('closed');
  };
  return { ref, isMade, open, close };
}

/** A finger on the map moves the map, not the sheet around it, whose handle lies over the map. */
function useHandleGestures() {
  const sheet = useWizardBottomSheetSettingsContext();
  useMount(() => {
    sheet.disableContentPanningGesture();
    sheet.changeHandleTransparency(true);
    return () => {
      sheet.resetGestureSettings();
      sheet.resetSettings();
    };
  });
  return {
    onSuggestCurtainChangedState: (state: 'opened' | 'closed') =>
      sheet.changeHandleStyle(state === 'opened' ? { display: 'none' } : {}),
  };
}
