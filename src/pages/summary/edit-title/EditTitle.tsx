import { type ComponentProps, useEffect, useState } from 'react';
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';
import Animated, { useSharedValue } from 'react-native-reanimated';
import { bindShortWords, capitalize, NBSP } from '@core/russian';
import {
  Divider,
  HeaderWithDropdown,
  Icon24ArrowLeft,
  LoaderText,
  SheetLayer,
  StickyKeyboardBar,
  TitleContainer,
  TOKENS,
} from '@libs/uikit-rn';
import { useHeaderWithDropdownSafeTop } from '@widgets/order-card';
import { ForbiddenServiceInfo, type TolmTag, useSuggestionsTags } from '@widgets/tolm';
import type { TrackSummaryEvent } from '../summaryAnalytics';
import { EDIT_TITLE_TEST_IDS } from '../testIds';
import { SuggestionTagList } from './SuggestionTagList';
import { TitleInput } from './TitleInput';
import { getTitleValidationInfo } from './titleValidation';
import type { TitleEditing } from './useEditTitle';

const { colors, spaces } = TOKENS;

type EditTitleProps = Pick<ComponentProps<typeof Animated.View>, 'entering' | 'exiting'> & {
  currentTitle: string;
  editing: TitleEditing;
  analyticsEventAction: TrackSummaryEvent;
};

/** Covers the summary with a field for a new title, in exactly the same position as the old one. */
export function EditTitle({
  currentTitle,
  editing,
  analyticsEventAction,
  entering,
  exiting,
}: EditTitleProps) {
  const { isSavingTitle, forbiddenServiceTitleError, onCloseEditingTitle, onTitleChange, onSaveTitle } =
    editing;
  const paddingTop = useHeaderWithDropdownSafeTop(); // so that the field exactly covers the title
  // Uses the same line breaks as the summary. The title may change while the editor is open.
  const [titleAtFirst] = useState(() => bindShortWords(currentTitle));
  const [text, setText] = useState(titleAtFirst);
  const title = text.replaceAll(NBSP, ' ');
  const tags = useSuggestionsTags(title) ?? [];
  const validation = getTitleValidationInfo(title);
  useEffect(onTitleChange, [onTitleChange, title]);

  const submit = () => {
    Keyboard.dismiss(); // it would cover an error message
    if (validation.charsLimitReached) return;
    if (title === titleAtFirst.replaceAll(NBSP, ' ')) onCloseEditingTitle();
    else void onSaveTitle(title);
  };
  const takeTag = (tag: TolmTag) => {
    analyticsEventAction({
      name: 'summary_title_tag_clicked',
      order_title_tag: tag.text,
      order_title: title,
    });
    setText(capitalize(tag.text));
  };

  return (
    <Animated.View
      testID={EDIT_TITLE_TEST_IDS.CONTAINER}
      entering={entering}
      exiting={exiting}
      style={styles.page}
    >
      <SheetLayer
        isOpen
        label="Название заказа"
        onBack={onCloseEditingTitle}
        opacity={useSharedValue(1)}
        style={styles.content}
      >
        {/* The refusal stands in the middle, or below the suggestions if they reach further down. */}
        <View style={[{ paddingTop }, forbiddenServiceTitleError && styles.upperHalf]}>
          <HeaderWithDropdown
            noTitleWrap
            dropdownIsOpened={useSharedValue(false)}
            style={styles.header}
            status={
              <Pressable
                role="button"
                aria-label="Назад"
                hitSlop={10}
                testID={EDIT_TITLE_TEST_IDS.ARROW_BACK_TO_SUMMARY}
                onPress={onCloseEditingTitle}
              >
                <Icon24ArrowLeft color={colors.g500} />
              </Pressable>
            }
            title={
              <TitleContainer style={styles.title}>
                <TitleInput {...validation} title={text} setTitle={setText} onSubmitEditing={submit} />
              </TitleContainer>
            }
          />
          <Divider />
          <View style={styles.tags}>
            <SuggestionTagList tags={tags} onSelectTag={takeTag} />
          </View>
        </View>
        {forbiddenServiceTitleError && (
          <ForbiddenServiceInfo error={forbiddenServiceTitleError} style={styles.refusal} />
        )}
        {isSavingTitle ? (
          <View style={styles.loader}>
            <LoaderText value="Секундочку..." />
          </View>
        ) : (
          <Pressable
            accessible={false}
            tabIndex={-1}
            testID={EDIT_TITLE_TEST_IDS.EMPTY_SPACE}
            onPress={submit}
            style={styles.emptySpace}
          />
        )}
        <StickyKeyboardBar readyButtonTestID={EDIT_TITLE_TEST_IDS.READY_BUTTON} onSubmitingEnd={submit} />
      </SheetLayer>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, backgroundColor: colors.g100 },
  content: { flex: 1 },
  // The same as in the summary.
  header: { paddingHorizontal: spaces[2] },
  title: { paddingRight: spaces[4] },
  tags: { paddingTop: spaces[4] },
  loader: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  emptySpace: { flex: 1 },
  upperHalf: { minHeight: '50%' },
  refusal: { paddingHorizontal: spaces[6] },
});
