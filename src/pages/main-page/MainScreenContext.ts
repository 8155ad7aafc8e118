import { createContext, useContext } from 'react';
import { makeMutable, type SharedValue } from 'react-native-reanimated';

/** What the main screen's pieces tell each other while it scrolls. Changes render nothing. */
export type MainScreenValues = {
  headerHeight: SharedValue<number>;
  /** The list's own search field is in sight. */
  isMainInputVisible: SharedValue<boolean>;
  isWelcomeBlockExists: SharedValue<boolean>;
  /** How far the list scrolls until its search field is out of sight. */
  mainFakeInputPosition: SharedValue<number>;
};

/** Make them once for each main screen. */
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
  const values = useContext(MainScreenContext);
  if (!values) throw new Error('Empty MainScreenContext');
  return selector ? selector(values) : values;
}
