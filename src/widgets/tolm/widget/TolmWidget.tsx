import { type ComponentProps, memo, useMemo, useRef, useState } from 'react';
import { Keyboard, type StyleProp, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { useUserGeo } from '@entities/geo';
import { type ChosenSpec, ProfileHead } from '@entities/profile';
import { useVeltoNavigation } from '@libs/navigation';
import {
  AutoSuggestView,
  createStyleSheet,
  DeprecatedHeading,
  getLayoutHeight,
  showFailure,
  SmallTextRow,
  TryAgain,
  useStyleSheet,
} from '@libs/uikit-rn';
import { VR } from '../projects';
import { useCheckForbiddenServices } from '../useCheckForbiddenServices';
import { useGetSuggestByTerm } from '../useFetchTolmData';
import { DraftList } from './DraftList';
import { EmptyState } from './EmptyState';
import { InputWrapper } from './InputWrapper';
import { useCalculateStyleForContainer } from './keyboardStyles';
import { SuggestionItem } from './SuggestionItem';
import { getRowKey, getSuggestionsListTitle, type SuggestionRow } from './suggestions';
import { TolmShareableContext } from './TolmShareableContext';
import { useAnalytics } from './useAnalytics';
import { type Draft, useDrafts } from './useDrafts';
import { useSubmit } from './useSubmit';
import { useSuggestions } from './useSuggestions';
import { useTitleTransition } from './useTitleTransition';

const INPUT_PADDING_BOTTOM_INPUT = 8;
const noRows: SuggestionRow[] = [];

export type TolmWidgetProps = {
  title?: string;
  initialSearchTerm: string;
  /** Limits the search to one branch. */
  projectId?: string;
  /** Where the customer came from, for analytics. */
  fromSection?: string;
  chosenSpec?: ChosenSpec;
  style?: StyleProp<ViewStyle>;
  /** Called with the chosen row or the typed text. The caller decides what to open. */
  onTolmItemSelected: (suggestion: SuggestionRow) => void;
  onDraftSelected?: (draft: Draft) => void;
  /** The type of list to use, for example one for a sheet. */
  FlatListComponent?: ComponentProps<typeof AutoSuggestView<SuggestionRow>>['FlatListComponent'];
  /** Also offers the typed text itself. */
  needWhiteModeSuggest?: boolean;
  needDrafts?: boolean;
  showSuggestionsAtStart?: boolean;
};

/** Searches for services and specialists while the customer types. */
export const TolmWidget = memo(function TolmWidget({
  title,
  initialSearchTerm,
  projectId,
  fromSection,
  chosenSpec,
  style,
  onTolmItemSelected,
  onDraftSelected,
  FlatListComponent,
  needWhiteModeSuggest,
  needDrafts = false,
  showSuggestionsAtStart = false,
}: TolmWidgetProps) {
  const styles = useStyleSheet(sheet);
  const [text, setText] = useState(initialSearchTerm);
  const city = useUserGeo(({ geoCity }) => geoCity);
  const { rows, loading, suggestionsHaveBeenShown, failure, onTextChanged } = useSuggestions({
    text,
    city,
    projectId,
    chosenSpec,
    needWhiteModeSuggest,
    showSuggestionsAtStart,
  });
  const { forbiddenServiceError, getIsForbiddenService, onResetForbiddenError } = useCheckForbiddenServices();
  const { isFocused } = useVeltoNavigation();
  const { submit, forget } = useSubmit(
    { getIsForbiddenService, ...useGetSuggestByTerm({ city, projectId }) },
    (found) => {
      // When the customer leaves, the search is still mounted while it closes, and must not replace the screen
      // below.
      if (isFocused()) onTolmItemSelected(found);
    },
  );
  const analytics = useAnalytics({ term: text, suggestions: rows, projectId, fromSection });
  const { drafts, draftsMap } = useDrafts(needDrafts);
  const { setTitleHeight, hideTitle, titleStyle, autoSuggestStyle } = useTitleTransition({
    isTitleHiddenDefault: Boolean(chosenSpec),
  });
  const aboveKeyboard = useCalculateStyleForContainer(INPUT_PADDING_BOTTOM_INPUT);

  // Only the first choice counts. The second of two quick taps arrives before anything renders.
  const hasChosen = useRef(false);
  const [isChosen, setIsChosen] = useState(false);
  const choose = (row: SuggestionRow, index: number) => {
    if (hasChosen.current) return;
    hasChosen.current = true;
    setIsChosen(true);
    forget();
    const suggest = { ...row, text: row.inputValue ?? row.text };
    Keyboard.dismiss();
    onTolmItemSelected(suggest);
    analytics.onSuggestionSelected({ positionInList: index + 1, suggest });
  };
  const change = (newText: string) => {
    hideTitle();
    forget();
    onResetForbiddenError();
    setText(newText);
    onTextChanged(newText);
  };
  const search = () => {
    analytics.onSearchKeyboardButtonPressed();
    if (text.trim()) submit(text);
    else showFailure('Введите название услуги');
  };

  const listTitle = getSuggestionsListTitle({
    chosenSpecId: chosenSpec?.id,
    inputValue: text,
    suggestionsCount: rows.length,
    isTutors: projectId === VR,
    suggestionsHaveBeenShown,
    loading,
    hasFailed: failure !== undefined,
    forbiddenServiceError,
  });
  const shared = useMemo(
    () => ({ loading, suggestionsHaveBeenShown, forbiddenServiceError, draftsMap }),
    [loading, suggestionsHaveBeenShown, forbiddenServiceError, draftsMap],
  );
  return (
    <TolmShareableContext value={shared}>
      <Animated.View testID="tolmWidget" style={[styles.widget, aboveKeyboard, style]}>
        {chosenSpec && (
          <ProfileHead
            avatarCircled
            avatarUrl={chosenSpec.avatarUrl}
            avatarSize="xs"
            name={`Выполнит ${chosenSpec.name ?? ''}`}
            nameSemibold={false}
            nameSize="m"
            style={styles.specialist}
          />
        )}
        {title && (
          <Animated.View
            onLayout={(event) => setTitleHeight(getLayoutHeight(event))}
            style={[styles.title, titleStyle]}
          >
            <DeprecatedHeading color="g500" testID="tolm_title">
              {title}
            </DeprecatedHeading>
          </Animated.View>
        )}
        <Animated.View
          pointerEvents={isChosen ? 'box-only' : 'auto'}
          style={[styles.fieldAndList, autoSuggestStyle]}
        >
          <AutoSuggestView
            inputProps={{
              placeholder: chosenSpec && 'Название услуги',
              value: text,
              onChangeText: change,
              onSubmitEditing: search,
              onClear: analytics.onSearchCleared,
              returnKeyType: 'search',
              delayedAutoFocus: true,
            }}
            InputComponent={InputWrapper}
            inputContainerStyle={styles.field}
            style={styles.suggestions}
            isLoading={loading && text !== ''}
            suggestions={forbiddenServiceError ? noRows : rows}
            keyExtractor={getRowKey}
            onSuggestionSelected={(_key, row, index) => choose(row, index)}
            ItemComponent={SuggestionItem}
            ListEmptyComponent={EmptyState}
            AdditionalItemComponent={
              failure && !forbiddenServiceError ? <TryAgain {...failure} /> : undefined
            }
            ListHeaderComponent={
              listTitle ? (
                <SmallTextRow size="s" color="g400" testID="tolm_suggest_list_title" style={styles.listTitle}>
                  {listTitle}
                </SmallTextRow>
              ) : undefined
            }
            alwaysShowDivider={suggestionsHaveBeenShown}
            FlatListComponent={FlatListComponent}
            scrollableProps={{ style: styles.list, ListFooterComponentStyle: styles.failure }}
            listContainerStyle={styles.listContent}
          />
        </Animated.View>
        {onDraftSelected && !suggestionsHaveBeenShown && !showSuggestionsAtStart && (
          <DraftList drafts={drafts} onDraftPressed={onDraftSelected} />
        )}
      </Animated.View>
    </TolmShareableContext>
  );
});

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  widget: { flex: 1, paddingTop: spaces[8] },
  // The row is taller than its content.
  specialist: {
    marginTop: -spaces[3],
    paddingVertical: 0,
    paddingBottom: spaces[2],
    paddingHorizontal: spaces[6],
    borderBottomWidth: 0,
  },
  title: { paddingHorizontal: spaces[6], paddingBottom: spaces[4] },
  fieldAndList: { flex: 1 },
  suggestions: { flex: 1, minHeight: 0 },
  field: { paddingTop: 0, paddingHorizontal: spaces[6], paddingBottom: INPUT_PADDING_BOTTOM_INPUT },
  list: { paddingHorizontal: spaces[6] },
  failure: { flexGrow: 1 },
  listTitle: { paddingTop: spaces[4], paddingBottom: spaces[1] },
  listContent: { paddingBottom: spaces[6] },
}));
