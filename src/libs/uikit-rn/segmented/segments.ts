import { createContext, useContext } from 'react';

type Segments = {
  /** Selects the segment with this index. */
  onPress: (index: number) => void;
  selectedIndex: number;
};

export const SegmentedControlsContext = createContext<Segments | undefined>(undefined);

export function useSegmentedControls(): Segments {
  const segments = useContext(SegmentedControlsContext);
  if (!segments) throw new Error('SegmentedControlsContext is not initialized');
  return segments;
}
