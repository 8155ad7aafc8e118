import { memo } from 'react';
import { View } from 'react-native';
import { Chip, ChipMode, createStyleSheet, useStyleSheet } from '@libs/uikit-rn';
import { VariantIcons } from '../../VariantIcons';
import { TAGS_COLUMN_GAP, TAGS_ROW_GAP } from './selectedArea';
import type { DatasourceItem } from './useSuggestions';

type SuggestTagsListProps = {
  tags: readonly DatasourceItem[];
  onSelectTag: (tag: DatasourceItem) => void;
};

/** Popular choices, to add with one tap. */
export const SuggestTagsList = memo(function SuggestTagsList({ tags, onSelectTag }: SuggestTagsListProps) {
  const styles = useStyleSheet(sheet);
  return (
    <View style={styles.tags}>
      {tags.map((tag) => (
        <Chip
          key={tag.id}
          size="s"
          chipMode={ChipMode.grayMode}
          leading={tag.icons?.length ? <VariantIcons icons={tag.icons} /> : null}
          onPress={() => onSelectTag(tag)}
        >
          {tag.label}
        </Chip>
      ))}
    </View>
  );
});

const sheet = createStyleSheet(() => ({
  tags: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: 2 * TAGS_COLUMN_GAP,
    rowGap: TAGS_ROW_GAP,
    paddingVertical: 8,
  },
}));
