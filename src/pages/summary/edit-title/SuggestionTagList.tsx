import { StyleSheet, View } from 'react-native';
import { Chip, TOKENS } from '@libs/uikit-rn';
import type { TolmTag } from '@widgets/tolm';
import { EDIT_TITLE_TEST_DYNAMIC_IDS } from '../testIds';

const space = 6;

type SuggestionTagListProps = { tags: readonly TolmTag[]; onSelectTag: (tag: TolmTag) => void };

/** Titles to choose from. */
export const SuggestionTagList = ({ tags, onSelectTag }: SuggestionTagListProps) => (
  <View style={styles.tags}>
    {tags.map((tag) => (
      <Chip
        key={tag.text}
        chipMode="GrayMode"
        size="s"
        testID={EDIT_TITLE_TEST_DYNAMIC_IDS.getSuggestionTestId(tag.text)}
        onPress={() => onSelectTag(tag)}
        style={styles.tag}
      >
        {tag.ahead}
      </Chip>
    ))}
  </View>
);

const styles = StyleSheet.create({
  tags: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    paddingHorizontal: TOKENS.grid.containerHorizontalContent - space,
  },
  tag: { marginHorizontal: space, marginBottom: 2 * space },
});
