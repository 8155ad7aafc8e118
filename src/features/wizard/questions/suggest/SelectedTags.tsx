import { type ComponentProps, useEffect, useRef } from 'react';
import { type LayoutChangeEvent, type ScrollView, View } from 'react-native';
import Animated from 'react-native-reanimated';
import {
  Chip,
  createMicroBottomSheetScrollableComponent,
  createStyleSheet,
  getLayoutWidth,
  Icon16ChevronDown,
  InputChip,
  useStyleSheet,
} from '@libs/uikit-rn';
import type { AnswerChoice } from '../../model';
import { VariantIcons } from '../../VariantIcons';
import {
  calculateContainerMaxHeightByRowHeight,
  CONTENT_BOTTOM,
  CONTENT_PADDING,
  isMoreTag,
  MAX_SELECTED_AREA_HEIGHT,
  TAGS_COLUMN_GAP,
  TAGS_ROW_GAP,
} from './selectedArea';
import { useSelectedTagsWithMoreButton } from './useSelectedTagsWithMoreButton';

const SheetScrollView = createMicroBottomSheetScrollableComponent('ScrollView', Animated.ScrollView);

type SelectedTagsProps = {
  tags: readonly AnswerChoice[];
  onDeleteTag: (id: string) => void;
  searchState: boolean;
  onGoToMainState: () => void;
  onScroll: ComponentProps<typeof ScrollView>['onScroll'];
};

/** The selected tags: all of them, or two rows during a search. */
export function SelectedTags({
  tags,
  onDeleteTag,
  searchState,
  onGoToMainState,
  onScroll,
}: SelectedTagsProps) {
  const styles = useStyleSheet(sheet);
  const scroller = useRef<ScrollView>(null);
  const { enrichedTags, rowHeight, copy, moreButton, refOf, setAreaWidth } = useSelectedTagsWithMoreButton({
    selectedTags: tags,
  });
  useEffect(() => {
    if (searchState) scroller.current?.scrollTo({ y: 0, animated: false });
  }, [searchState]);

  return (
    <View style={styles.area}>
      <View ref={copy} aria-hidden style={[styles.tags, styles.copy]}>
        {tags.map((tag) => (
          <View key={tag.id} ref={refOf(tag.id)} style={styles.tag}>
            <SelectedTag tag={tag} disabled />
          </View>
        ))}
        <View ref={moreButton} style={styles.moreCopy}>
          <MoreButton label="Еще 10" />
        </View>
      </View>
      <SheetScrollView
        ref={scroller}
        scrollEnabled={!searchState}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        onScroll={onScroll}
        onLayout={(event: LayoutChangeEvent) => setAreaWidth(getLayoutWidth(event))}
        contentContainerStyle={styles.tags}
        style={{
          flexGrow: 0,
          maxHeight: searchState
            ? calculateContainerMaxHeightByRowHeight(rowHeight)
            : MAX_SELECTED_AREA_HEIGHT,
        }}
      >
        {(searchState ? enrichedTags : tags).map((tag) =>
          isMoreTag(tag) ? (
            <MoreButton key="more" label={tag.label} onPress={onGoToMainState} style={styles.tag} />
          ) : (
            <SelectedTag key={tag.id} tag={tag} onClose={() => onDeleteTag(tag.id)} style={styles.tag} />
          ),
        )}
      </SheetScrollView>
    </View>
  );
}

const SelectedTag = ({
  tag: { label, icons },
  ...props
}: ComponentProps<typeof InputChip> & { tag: AnswerChoice }) => (
  <InputChip
    inputChipMode="WhiteMode"
    text={label}
    leading={icons.length > 0 && <VariantIcons icons={icons} />}
    {...props}
  />
);

const MoreButton = ({ label, ...props }: ComponentProps<typeof Chip> & { label: string }) => (
  <Chip
    size="s"
    chipMode="WhiteMode"
    disabledMode={props.onPress ? undefined : 'Default'}
    trailing={<Icon16ChevronDown width={16} height={16} />}
    {...props}
  >
    {label}
  </Chip>
);

const sheet = createStyleSheet(() => ({
  area: { flexShrink: 1 },
  tags: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    paddingHorizontal: CONTENT_PADDING,
    paddingBottom: CONTENT_BOTTOM,
  },
  copy: { position: 'absolute', left: 0, right: 0, top: 0, opacity: 0, pointerEvents: 'none' },
  tag: { marginHorizontal: TAGS_COLUMN_GAP, marginBottom: TAGS_ROW_GAP, maxWidth: '100%' },
  moreCopy: { position: 'absolute' },
}));
