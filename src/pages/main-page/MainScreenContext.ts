import { createContext } from 'react';
import { makeMutable, type SharedValue } from 'react-native-reanimated';
import { useRequired } from '@core/requiredContext';

/** Values that the parts of the main screen share while it scrolls. Changes don't cause a render. */
export type MainScreenValues = {
  headerHeight: SharedValue<number>;
  /** Whether the list's own search field is visible. */
  isMainInputVisible: SharedValue<boolean>;
  isWelcomeBlockExists: SharedValue<boolean>;
  /** How far the list has to scroll to hide its search field. */
  mainFakeInputPosition: SharedValue<number>;
};

/** Create these once per main screen. */
export const makeMainScreenValues = (headerHeight: number): MainScreenValues => ({
  headerHeight: makeMutable(headerHeight),
  isMainInputVisible: makeMutable(true),
  isWelcomeBlockExists: makeMutable(false),
  mainFakeInputPosition: makeMutable(2000),
});

export const MainScreenContext = createContext<MainScreenValues | null>(null);

export function useMainScreenContext(): MainScreenValues;
export function useMainScreenContext<Part>(selector: (values: MainScreenValues) => Part): Part;
export function useMainScreenContext<Part>(selector?: (values: MainScreenValues) => Part) {
  const values = useRequired(MainScreenContext, 'Empty MainScreenContext');
  return selector ? selector(values) : values;
}
