import { type ComponentType, type ReactElement, type ReactNode, useCallback, useState } from 'react';
import {
  type FlatListProps,
  type ListRenderItemInfo,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { FlatList } from 'react-native-gesture-handler';
import { Divider } from '../divider/Divider';
import { Icon24Search } from '../icons';
import { Input } from '../input/Input';
import type { InputProps } from '../input/inputProps';
import { LoaderText } from '../loader/LoaderText';
import { createStyleSheet, useStyleSheet } from '../theme';
import { TOKENS } from '../tokens';
import { DefaultAutoSuggestEmptyComponent } from './DefaultAutoSuggestEmptyComponent';
import { DefaultAutoSuggestInputContainer } from './DefaultAutoSuggestInputContainer';
import {
  DefaultAutoSuggestItem,
  type OnSuggestionSelected,
  type SuggestionProps,
} from './DefaultAutoSuggestItem';
import { type AutoSuggestItem, getHighlightedParts, getItemKey, type ItemKey } from './suggestions';

export type AutoSuggestViewProps<Item extends AutoSuggestItem> = {
  inputProps?: InputProps;
  /** Props for the list. */
  scrollableProps?: Partial<FlatListProps<Item>>;
  isLoading?: boolean;
  suggestions?: Item[];
  keyExtractor?: (item: Item, index: number) => ItemKey;
  selectedSuggestionKey?: ItemKey;
  onSuggestionSelected?: OnSuggestionSelected<Item>;
  style?: StyleProp<ViewStyle>;
  listContainerStyle?: StyleProp<ViewStyle>;
  loaderContainerStyle?: StyleProp<ViewStyle>;
  inputContainerStyle?: StyleProp<ViewStyle>;
  /** By default, the line below the field only appears while the list is scrolled. */
  alwaysShowDivider?: boolean;
  InputComponent?: ComponentType<InputProps>;
  InputContainer?: ComponentType<ViewProps>;
  ItemComponent?: ComponentType<SuggestionProps<Item> & ListRenderItemInfo<Item>>;
  ListEmptyComponent?: FlatListProps<Item>['ListEmptyComponent'];
  /** Replaces the list while `isLoading` is true. Despite its name, this is an element. */
  LoaderComponent?: ReactNode;
  /** Shown below the suggestions, and instead of `ListEmptyComponent`. */
  AdditionalItemComponent?: FlatListProps<Item>['ListFooterComponent'];
  FlatListComponent?: ComponentType<FlatListProps<Item>>;
  ListHeaderComponent?: FlatListProps<Item>['ListHeaderComponent'];
  ItemSeparatorComponent?: FlatListProps<Item>['ItemSeparatorComponent'];
  itemTestID?: string;
};

const defaultLoader = <LoaderText testID="uiLoaderText" value="Секундочку..." />;
const searchIcon = <Icon24Search color={TOKENS.colors.g400} />;

/** A field with suggestions. The caller manages the text, the suggestions and the loading state. */
export function AutoSuggestView<Item extends AutoSuggestItem>({
  inputProps,
  scrollableProps,
  isLoading = false,
  suggestions,
  keyExtractor = getItemKey,
  selectedSuggestionKey,
  onSuggestionSelected,
  style,
  listContainerStyle,
  loaderContainerStyle,
  inputContainerStyle,
  alwaysShowDivider = false,
  InputComponent = Input,
  InputContainer = DefaultAutoSuggestInputContainer,
  ItemComponent = DefaultAutoSuggestItem,
  ListEmptyComponent = DefaultAutoSuggestEmptyComponent,
  LoaderComponent = defaultLoader,
  AdditionalItemComponent,
  FlatListComponent = FlatList,
  ListHeaderComponent,
  ItemSeparatorComponent,
  itemTestID,
}: AutoSuggestViewProps<Item>) {
  const styles = useStyleSheet(sheet);
  const [isScrolled, setIsScrolled] = useState(false);
  /** A new list begins at its top. Browsers would take scrolling there for a drag, which can close the keyboard. */
  const [listKey, setListKey] = useState(0);

  // The list renders all its rows when this function changes.
  const renderItem = useCallback(
    (row: ListRenderItemInfo<Item>): ReactElement => {
      const itemKey = keyExtractor(row.item, row.index);
      return (
        <View testID={itemTestID} style={styles.item}>
          <ItemComponent
            {...row}
            itemKey={itemKey}
            highlightedParts={getHighlightedParts(row.item.highlight)}
            isSelected={itemKey === selectedSuggestionKey}
            onSuggestionSelected={onSuggestionSelected}
          />
        </View>
      );
    },
    [ItemComponent, keyExtractor, selectedSuggestionKey, onSuggestionSelected, itemTestID, styles.item],
  );
  const scroll = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    setIsScrolled(event.nativeEvent.contentOffset.y > 0);
    scrollableProps?.onScroll?.(event);
  };

  return (
    <View style={[styles.view, style]}>
      <InputContainer style={inputContainerStyle}>
        <InputComponent
          testID="autoSuggestInputComponent"
          showClearIcon
          trailing={searchIcon}
          {...inputProps}
          onChangeText={(...text) => {
            // The best suggestions for the new text come first.
            if (isScrolled) {
              setListKey(listKey + 1);
              setIsScrolled(false);
            }
            inputProps?.onChangeText?.(...text);
          }}
        />
      </InputContainer>
      <Divider style={[styles.divider, { opacity: alwaysShowDivider || isScrolled ? 1 : 0 }]} />
      {isLoading ? (
        <View style={[styles.loader, loaderContainerStyle]}>{LoaderComponent}</View>
      ) : (
        <FlatListComponent
          key={listKey}
          testID="autoSuggestFlatList"
          keyboardShouldPersistTaps="handled" // otherwise, the first tap on a suggestion would only close the keyboard
          style={styles.list}
          contentContainerStyle={[styles.listContent, listContainerStyle]}
          keyExtractor={(item, index) => String(keyExtractor(item, index))}
          data={suggestions}
          renderItem={renderItem}
          ListHeaderComponent={ListHeaderComponent}
          ListFooterComponent={AdditionalItemComponent}
          ItemSeparatorComponent={ItemSeparatorComponent}
          ListEmptyComponent={AdditionalItemComponent ? undefined : ListEmptyComponent}
          {...scrollableProps}
          onScroll={scroll}
        />
      )}
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  view: { minHeight: 400 },
  divider: { marginHorizontal: spaces[6] },
  loader: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  list: { paddingHorizontal: spaces[7] },
  listContent: { flexGrow: 1 },
  item: { paddingVertical: spaces[1] },
}));
