import { createContext, type RefObject } from 'react';
import type { GestureType } from 'react-native-gesture-handler';
import type { SharedValue } from 'react-native-reanimated';
import { useRequired } from '@core/requiredContext';
import type { MicroBottomSheetState } from './geometry';

type MicroBottomSheetContextValue = {
  /** The gesture that drags the sheet by its content. */
  bottomSheetRef: RefObject<GestureType | undefined>;
  /** The scroll offset of the list inside the sheet. The list updates it. */
  scrollableContentOffsetY: SharedValue<number>;
  animatedSheetState: Readonly<SharedValue<MicroBottomSheetState>>;
  enableContentPanningGesture: boolean;
  /** For touches that don't reach the gesture: `pull` moves the sheet down, and `letGo` releases it there. */
  pull: (distance: number) => void;
  letGo: (distance: number) => void;
};

export const MicroBottomSheetContext = createContext<MicroBottomSheetContextValue | null>(null);

export const useMicroBottomSheetContext = () =>
  useRequired(MicroBottomSheetContext, 'Undefined MicroBottomSheetContext.Provider');
