import type { RefObject } from 'react';
import type { View } from 'react-native';
import { useWayBack, type WayBack } from './useWayBack';

/** On phones the system itself keeps screen readers within the top screen. */
export const useDialog = (_view: RefObject<View | null>, wayBack: WayBack): void => useWayBack(wayBack);
