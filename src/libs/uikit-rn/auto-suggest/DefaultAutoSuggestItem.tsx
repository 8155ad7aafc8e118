import { memo, type ReactNode } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { Icon24Check } from '../icons';
import { DeprecatedTypography } from '../text/DeprecatedTypography';
import { TextRow, type TextRowProps } from '../text/TextRow';
import { useTheme } from '../theme';
import type { AutoSuggestItem, HighlightedPart, ItemKey } from './suggestions';

export type OnSuggestionSelected<Item> = (itemKey: ItemKey, item: Item, index: number) => void;

/** The props of each row. */
export type SuggestionProps<Item> = {
  item: Item;
  itemKey: ItemKey;
  index: number;
  isSelected?: boolean;
  highlightedParts?: HighlightedPart[];
  onSuggestionSelected?: OnSuggestionSelected<Item>;
};

type DefaultAutoSuggestItemProps<Item> = SuggestionProps<Item> & {
  leading?: ReactNode;
  /** Replaces the check mark. */
  trailing?: ReactNode;
  verticalAlign?: TextRowProps['verticalAlign'];
  style?: StyleProp<ViewStyle>;
  testID?: string;
  textTestID?: string;
  suggestTextNumberOfLines?: number;
};

function SuggestionRow<Item extends AutoSuggestItem>({
  item,
  itemKey,
  index,
  isSelected = false,
  highlightedParts,
  onSuggestionSelected,
  leading,
  trailing,
  verticalAlign,
  style,
  testID,
  textTestID,
  suggestTextNumberOfLines,
}: DefaultAutoSuggestItemProps<Item>) {
  const { spaces } = useTheme();
  const parts = highlightedParts ?? [{ highlighted: false, text: item.text }];
  return (
    <Pressable
      role="button"
      aria-selected={isSelected}
      testID={testID}
      hitSlop={spaces[1]} // half the space between two rows
      onPress={() => onSuggestionSelected?.(itemKey, item, index)}
      style={({ pressed }) => pressed && { opacity: 0.5 }}
    >
      <TextRow
        size="l"
        numberOfLines={suggestTextNumberOfLines}
        subtitle={item.description}
        subtitleNumberOfLines={1}
        leading={leading}
        trailing={trailing === undefined ? isSelected && <SelectedMark /> : trailing}
        verticalAlign={verticalAlign}
        style={style}
        testID={textTestID}
      >
        {parts.map(({ highlighted, text }, position) => (
          // The parts have no key except their position.
          // oxlint-disable-next-line react/no-array-index-key
          <DeprecatedTypography key={position} size="l" color="g500" semibold={highlighted}>
            {text}
          </DeprecatedTypography>
        ))}
      </TextRow>
    </Pressable>
  );
}

const SelectedMark = () => <Icon24Check color={useTheme().colors.success500} />;

export const DefaultAutoSuggestItem = memo(SuggestionRow) as typeof SuggestionRow;
