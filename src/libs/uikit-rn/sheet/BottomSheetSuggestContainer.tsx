import { useBottomSheetInternal } from '@gorhom/bottom-sheet';
import {
  type ComponentProps,
  type ComponentType,
  createContext,
  useContext,
  useEffect,
  useMemo,
} from 'react';
import type { FlatListProps, NativeScrollEvent, ViewProps } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { createAnimatedFunctionComponent } from '../animation/createAnimatedFunctionComponent';
import type { AutoSuggestViewProps } from '../auto-suggest/AutoSuggestView';
import { DefaultAutoSuggestInputContainer } from '../auto-suggest/DefaultAutoSuggestInputContainer';
import type { AutoSuggestItem } from '../auto-suggest/suggestions';
import { useTheme } from '../theme';
import { BottomSheetInput } from './BottomSheetInput';
import { BottomSheetFlatList } from './scrollables';

type Parts = Pick<
  AutoSuggestViewProps<AutoSuggestItem>,
  'style' | 'InputComponent' | 'InputContainer' | 'FlatListComponent'
>;
type BottomSheetSuggestContainerProps = {
  /** Must use the components it receives. */
  AutoSuggestComponent: ComponentType<Parts>;
  animatedOnScroll?: (event: NativeScrollEvent) => void;
  focusHook?: ComponentProps<typeof BottomSheetFlatList>['focusHook'];
};

type List = Pick<BottomSheetSuggestContainerProps, 'animatedOnScroll' | 'focusHook'> & {
  isListScrolled: SharedValue<boolean>;
};
const ListContext = createContext<List | null>(null);

/** Puts a field with suggestions into a sheet. */
export function BottomSheetSuggestContainer({
  AutoSuggestComponent,
  animatedOnScroll,
  focusHook,
}: BottomSheetSuggestContainerProps) {
  const { animatedLayoutState } = useBottomSheetInternal();
  const isListScrolled = useSharedValue(false);
  // The footer's height is negative until there is one.
  const aboveFooter = useAnimatedStyle(() => ({
    marginBottom: Math.max(0, animatedLayoutState.get().footerHeight),
  }));
  const list = useMemo(
    () => ({ animatedOnScroll, focusHook, isListScrolled }),
    [animatedOnScroll, focusHook, isListScrolled],
  );
  return (
    <ListContext value={list}>
      <Animated.View style={[{ flex: 1 }, aboveFooter]}>
        <AutoSuggestComponent
          style={{ flex: 1 }}
          InputComponent={BottomSheetInput}
          InputContainer={BottomSheetAutoSuggestInputContainer}
          FlatListComponent={SuggestionList}
        />
      </Animated.View>
    </ListContext>
  );
}

const AnimatedInputContainer = createAnimatedFunctionComponent(DefaultAutoSuggestInputContainer);

/** Shows a line under the field while the list is scrolled. */
function BottomSheetAutoSuggestInputContainer(props: ViewProps) {
  const { isListScrolled } = useContext(ListContext)!;
  const { g200 } = useTheme().colors;
  const line = useAnimatedStyle(() => ({
    borderBottomWidth: 1,
    borderBottomColor: isListScrolled.get() ? g200 : 'transparent',
  }));
  return <AnimatedInputContainer {...props} style={line} />;
}

function SuggestionList<Item>({ onScroll, ...props }: FlatListProps<Item>) {
  const { isListScrolled, animatedOnScroll, focusHook } = useContext(ListContext)!;
  // The next list begins at its top, and reports nothing until it is scrolled.
  useEffect(() => () => isListScrolled.set(false), [isListScrolled]);
  return (
    <BottomSheetFlatList
      {...props}
      focusHook={focusHook}
      onScroll={(event) => {
        isListScrolled.set(event.nativeEvent.contentOffset.y > 0);
        onScroll?.(event);
        animatedOnScroll?.(event.nativeEvent);
      }}
    />
  );
}
