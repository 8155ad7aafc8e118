import { useEffect, useRef, useState } from 'react';
import { FlatList, Keyboard, Platform, Pressable, type TextInput } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useDeferredTrue, usePersistCallback } from '@core/hooks';
import { useKeyboard } from '@libs/keyboard';
import {
  AutoSuggestView,
  createMicroBottomSheetScrollableComponent,
  Divider,
  Icon24ArrowLeft,
  Icon24Search,
  LoaderText,
  useTheme,
} from '@libs/uikit-rn';
import { answersOf } from '../../model';
import { useWizardBottomSheetSettingsContext } from '../../player/sheetSettings';
import { useJoinedErrorsMessageExceptRequired } from '../../player/wizardData';
import { useStickyKeyboardBarEventsContext } from '../../slide/keyboardBarEvents';
import type { ChoiceProps } from '../choice/Choice';
import { ListEmptyComponent } from './ListEmptyComponent';
import { OverlayLikeScreen } from './OverlayLikeScreen';
import { SelectedTags } from './SelectedTags';
import { ShakableInput } from './ShakableInput';
import { SuggestItem } from './SuggestItem';
import { SuggestTagsList } from './SuggestTagsList';
import { useHandlersForChangeData } from './useHandlersForChangeData';
import { useShadowWhenSelectedTagsCanBeScrolled } from './useShadowWhenSelectedTagsCanBeScrolled';
import { useSuggestions, useSuggestionsTags } from './useSuggestions';

const NO_FOUND = 'no found';
/** In milliseconds. Faster responses don't need a loader. */
const LOADER_DELAY = 2000;

const SheetFlatList = createMicroBottomSheetScrollableComponent('FlatList', FlatList);

/** Lets the customer select items from a long list on the server. Selected items appear above it. */
export function Suggest({
  id,
  values,
  errors,
  datasource,
  tagsDatasource,
  sessionId,
  view,
  options,
  hasPersonalData,
  onFocus,
  changeAnswers,
  presubmitAction,
  analyticsAction,
  setErrors,
  onChangeTitleVisibility,
}: ChoiceProps) {
  const { colors } = useTheme();
  const input = useRef<TextInput>(null);
  const [term, setTerm] = useState('');
  const [searchState, setSearchState] = useState(false);
  const answers = answersOf(values, 'AnswerChoice');
  const { suggestions, isNothingFound, isFetching } = useSuggestions({
    term,
    values: answers,
    maxTextLengthOnSourceSuggest: options?.maxTextLengthOnSourceSuggest,
    datasource,
    sessionId,
  });
  const tags = useSuggestionsTags({ values: answers, tagsDatasource, sessionId });
  const { handleSelectSuggestion, handleSelectSuggestTag, handleDeleteSelectedTag } =
    useHandlersForChangeData({
      id,
      values: answers,
      analyticsAction,
      presubmitAction,
      changeAnswers,
      setTerm,
    });
  const whyRefused = useJoinedErrorsMessageExceptRequired(
    errors.filter(({ message }) => message !== NO_FOUND),
  );
  const { onScroll, shadow } = useShadowWhenSelectedTagsCanBeScrolled();
  const isSlow = useDeferredTrue(isFetching, { ms: LOADER_DELAY });
  const { keyboardHeight } = useKeyboard();
  const aboveKeyboard = useAnimatedStyle(() => ({ marginBottom: keyboardHeight.get() }));

  const { disableContentPanningGesture, resetGestureSettings } = useWizardBottomSheetSettingsContext();
  useEffect(() => {
    if (!searchState) return undefined;
    disableContentPanningGesture();
    return resetGestureSettings;
  }, [searchState, disableContentPanningGesture, resetGestureSettings]);

  const goToSearchState = () => {
    onFocus();
    setSearchState(true);
    onChangeTitleVisibility?.(false);
  };
  const goToMainState = () => {
    setTerm('');
    setSearchState(false);
    onChangeTitleVisibility?.(true);
  };
  const goToMainStateWithBlur = () => {
    analyticsAction({
      name: 'wizard_tag_clicked',
      wizard_tag: 'Еще',
      from_section: 'geo',
      wizard_slide_tag: 'MoreGeo',
    });
    input.current?.blur();
    goToMainState();
  };
  const submit = () => {
    if (!term || suggestions.length > 0) goToMainState();
    else setErrors([{ message: NO_FOUND, questionId: id, level: 'Error' }]);
  };

  const { keyboardEventSubscribe } = useStickyKeyboardBarEventsContext();
  const submitLatest = usePersistCallback(submit);
  useEffect(() => {
    const stopSubmit = keyboardEventSubscribe?.('on-submit', submitLatest);
    const stopHide = keyboardEventSubscribe?.('on-did-hide', () => input.current?.blur());
    return () => {
      stopSubmit?.();
      stopHide?.();
    };
  }, [keyboardEventSubscribe, submitLatest]);

  return (
    <OverlayLikeScreen
      hasPersonalData={Boolean(hasPersonalData)}
      shadow={shadow && !searchState}
      outOfContent={
        answers.length > 0 && (
          <SelectedTags
            tags={answers}
            onDeleteTag={handleDeleteSelectedTag}
            searchState={searchState}
            onGoToMainState={goToMainStateWithBlur}
            onScroll={onScroll}
          />
        )
      }
    >
      <AutoSuggestView
        InputComponent={ShakableInput}
        inputProps={{
          ref: input,
          placeholder: view?.placeholder ?? '',
          value: term,
          onChangeText: setTerm,
          onFocus: goToSearchState,
          invalid: errors.length > 0,
          help: whyRefused,
          returnKeyType: 'done',
          onSubmitEditing: submit,
          trailing: null,
          leading: searchState ? (
            <Pressable
              role="button"
              aria-label="Закончить поиск"
              hitSlop={12}
              onPress={goToMainStateWithBlur}
            >
              <Icon24ArrowLeft color={colors.g500} />
            </Pressable>
          ) : (
            <Icon24Search color={colors.g500} />
          ),
        }}
        inputContainerStyle={{ paddingTop: 0, paddingHorizontal: 16 }}
        suggestions={suggestions}
        onSuggestionSelected={handleSelectSuggestion}
        ItemComponent={SuggestItem}
        ItemSeparatorComponent={Divider}
        ListHeaderComponent={
          suggestions.length === 0 ? (
            <SuggestTagsList tags={tags} onSelectTag={handleSelectSuggestTag} />
          ) : null
        }
        ListEmptyComponent={isNothingFound ? ListEmptyComponent : null}
        isLoading={isSlow}
        LoaderComponent={
          <Animated.View style={aboveKeyboard}>
            <LoaderText value="Секундочку..." />
          </Animated.View>
        }
        FlatListComponent={SheetFlatList}
        scrollableProps={{
          keyboardDismissMode: 'on-drag',
          // For a list that is too short to scroll.
          onTouchMove: Platform.OS === 'android' ? Keyboard.dismiss : undefined,
          style: { paddingHorizontal: 24 },
        }}
        style={{ flex: 1, minHeight: 0 }}
      />
    </OverlayLikeScreen>
  );
}
