import {
  BottomSheetFlatList as SheetFlatList,
  BottomSheetScrollView as SheetScrollView,
} from '@gorhom/bottom-sheet';
import type { ComponentProps, Ref } from 'react';
import {
  type FlatList,
  type FlatListProps,
  type ScrollView,
  type ScrollViewProps,
  StyleSheet,
} from 'react-native';

type SheetListProps = Pick<
  ComponentProps<typeof SheetScrollView>,
  'enableFooterMarginAdjustment' | 'focusHook' | 'scrollEventsHandlersHook'
>;

// The library's lists only use the first two styles in an array, so pass them a single style.

/** Scrolls inside a sheet: dragging up first moves the sheet, and then the content. */
export const BottomSheetScrollView = ({
  contentContainerStyle,
  ...props
}: ScrollViewProps & SheetListProps & { ref?: Ref<ScrollView> }) => (
  <SheetScrollView
    {...(props as ComponentProps<typeof SheetScrollView>)}
    contentContainerStyle={StyleSheet.flatten(contentContainerStyle)}
  />
);

export const BottomSheetFlatList = <Item,>({
  contentContainerStyle,
  ...props
}: FlatListProps<Item> & SheetListProps & { ref?: Ref<FlatList<Item>> }) => (
  <SheetFlatList
    {...(props as ComponentProps<typeof SheetFlatList<Item>>)}
    contentContainerStyle={StyleSheet.flatten(contentContainerStyle)}
  />
);
