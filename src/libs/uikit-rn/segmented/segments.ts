import { createContext } from 'react';
import { useRequired } from '@core/requiredContext';

type Segments = {
  /** Selects the segment with this index. */
  onPress: (index: number) => void;
  selectedIndex: number;
};

export const SegmentedControlsContext = createContext<Segments | undefined>(undefined);

export const useSegmentedControls = () =>
  useRequired(SegmentedControlsContext, 'SegmentedControlsContext is not initialized');
