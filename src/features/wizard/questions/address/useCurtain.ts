import { type ComponentRef, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { useMount } from '@core/hooks';
import type { BottomSheetWrapper } from '@libs/uikit-rn';
import { useWizardBottomSheetSettingsContext } from '../../player/sheetSettings';

/** The search on top of the map. It is created when first opened, and then kept. */
export function useCurtain() {
  const { onSuggestCurtainChangedState } = useHandleGestures();
  const ref = useRef<ComponentRef<typeof BottomSheetWrapper>>(null);
  const isOpen = useRef(false);
  const [phase, setPhase] = useState<'new' | 'open' | 'closed'>('new');
  const open = () => {
    isOpen.current = true;
    onSuggestCurtainChangedState('opened');
    setPhase('open');
    ref.current?.snapToIndex(0);
  };
  /** The curtain reports when it has closed, even if this was requested here. */
  const close = () => {
    if (!isOpen.current) return;
    isOpen.current = false;
    setPhase('closed');
    Keyboard.dismiss();
    ref.current?.close();
    onSuggestCurtainChangedState('closed');
  };
  return { ref, isMade: phase !== 'new', isCovering: phase === 'open', open, close };
}

/** Dragging on the map must move the map, not the surrounding sheet, whose handle is on top of the map. */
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
