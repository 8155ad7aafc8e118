import type { ReactElement } from 'react';
import type { SharedValue } from 'react-native-reanimated';

/** On phones, screen readers skip covered screens without our help. */
export const layOutScreen: ((props: { children: ReactElement }) => ReactElement) | undefined = undefined;

/** They need not be told which screen covers those below it either. */
export function useCoversScreens(_settings: {
  routeKey: string;
  isOpen: boolean;
  pull: SharedValue<number>;
}): void {}
