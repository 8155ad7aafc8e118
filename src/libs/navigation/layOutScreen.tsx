import type { ReactElement } from 'react';
import type { SharedValue } from 'react-native-reanimated';

/** On phones, screen readers skip covered screens automatically. */
export const layOutScreen: ((props: { children: ReactElement }) => ReactElement) | undefined = undefined;

/** Phones don't need to know which screens are covered. */
export function useCoversScreens(_settings: {
  routeKey: string;
  isOpen: boolean;
  pull: SharedValue<number>;
}): void {}
