import { type ComponentRef, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { useMount } from '@core/hooks';
import type { BottomSheetWrapper } from '@libs/uikit-rn';
import { useWizardBottomSheetSettingsContext } from '../../player/sheetSettings';

/** The search on top of the map. */
export function useCurtain() {
  const { onSuggestCurtainChangedState } = useHandleGestures();
  const ref = useRef<ComponentRef<typeof BottomSheetWrapper>>(null);
  const isOpen = useRef(false);
  const [phase, setPhase] = useState<'closed' | 'open' | 'closing'>('closed');
  const open = () => {
    isOpen.current = true;
    onSuggestCurtainChangedState('opened');
    setPhase('open');
    ref.current?.snapToIndex(0);
  };
  const close = () => {
    if (!isOpen.current) return;
    isOpen.current = false;
    setPhase('closing');
    Keyboard.dismiss();
    ref.current?.close();
    onSuggestCurtainChangedState('closed');
  };
  /** The customer may also pull it down. */
  const remove = () => {
    close();
    setPhase('closed');
  };
  return { ref, isMade: phase !== 'closed', isCovering: phase === 'open', open, close, remove };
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
