import { createContext, useMemo, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useRequired } from '@core/requiredContext';

type Settings = {
  /** Draws the slide behind the sheet's handle. Otherwise, it begins below. */
  transparentHandle: boolean;
  handleStyle?: StyleProp<ViewStyle>;
  gestureProps: { enableContentPanningGesture: boolean };
};

/** How the current slide changes the surrounding sheet. */
export type WizardBottomSheetSettings = Settings & {
  /** Resets the changes to the handle. */
  resetSettings: () => void;
  changeHandleTransparency: (transparentHandle: boolean) => void;
  changeHandleStyle: (handleStyle: StyleProp<ViewStyle>) => void;
  resetGestureSettings: () => void;
  disableContentPanningGesture: () => void;
};

export const WizardBottomSheetSettingsContext = createContext<WizardBottomSheetSettings | null>(null);

export const useWizardBottomSheetSettingsContext = () =>
  useRequired(WizardBottomSheetSettingsContext, 'Empty WizardBottomSheetSettingsContext');

const initial: Settings = { transparentHandle: false, gestureProps: { enableContentPanningGesture: true } };

export function useBottomSheetSettings(): WizardBottomSheetSettings {
  const [settings, setSettings] = useState(initial);
  const actions = useMemo(() => {
    const merge = (change: Partial<Settings>) => setSettings((current) => ({ ...current, ...change }));
    const allowPanning = (enableContentPanningGesture: boolean) =>
      merge({ gestureProps: { enableContentPanningGesture } });
    return {
      resetSettings: () => merge({ transparentHandle: false, handleStyle: undefined }),
      changeHandleTransparency: (transparentHandle: boolean) => merge({ transparentHandle }),
      changeHandleStyle: (handleStyle: StyleProp<ViewStyle>) => merge({ handleStyle }),
      resetGestureSettings: () => allowPanning(true),
      disableContentPanningGesture: () => allowPanning(false),
    };
  }, []);
  return useMemo(() => ({ ...settings, ...actions }), [settings, actions]);
}
