import { useQueryClient } from '@tanstack/react-query';
import { memo, useMemo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';
import type { WizardDomainsEnum } from '@contract/inputs.generated';
import { usePersistCallback, useWhenOnline } from '@core/hooks';
import { SUMMARY_BLOCK_TYPES } from '@features/wizard';
import { useChatSupportRouter } from '@libs/navigation';
import {
  Button,
  ButtonsGroup,
  Coverable,
  createStyleSheet,
  showToast,
  UnknownError,
  useStyleSheet,
  useWindowInsets,
  Waiting,
} from '@libs/uikit-rn';
import type { ErrorsBySlide } from './blocks/flatAnswers';
import { SkeletonContext } from './blocks/skeleton';
import { type QuestionClick, SummaryBlock } from './blocks/SummaryBlock';
import type { ToggleBlockChange } from './blocks/ToggleBlock';
import { FIELD_EDITING_DISALLOWED, SKELETON_DATA } from './constants';
import { isNkDomain, type SummaryBlock as Block, type SummaryValidationError } from './data';
import type { SummaryKey } from './data/useCachedSummaryData';
import { ContainerWithDropdownActions } from './header/ContainerWithDropdownActions';
import { useFlickTitle } from './header/useFlickTitle';
import type { SummaryMenuAction } from './menu/SummaryMenuAction';
import { useSummaryCommonParams } from './Provider';
import type { titleThemes } from './titleThemes';
import { useOpenWizard } from './useOpenWizard';
import { useScrollToInvalidAnswers } from './useScrollToInvalidAnswers';

type SummaryContainerProps = {
  /** The screen's opening transition has finished. */
  hasOpened: boolean;
  title: string;
  titleTheme?: keyof typeof titleThemes;
  menuActions: readonly SummaryMenuAction[];
  blocks: readonly Block[];
  /** A reminder covers the summary. */
  anyPopupOpened?: boolean;
  /** Empty until it is known. */
  sessionId: string;
  domainForWizard: WizardDomainsEnum;
  errors: readonly SummaryValidationError[];
  /** Highlights missing answers. */
  errorsShown: boolean;
  onHideErrors: () => void;
  /** Shows skeletons instead of the answers. */
  nonInteractive: boolean;
  queryKey: SummaryKey;
  blockStyle?: StyleProp<ViewStyle>;
  onToggleBlockChanged?: (change: ToggleBlockChange) => void;
  onOpenEditingTitle: () => void;
  onMenuActionsShow: () => void;
  setContentHeight?: (height: number) => void;
  onWizardOpened: () => void;
  onAllDataSaved: () => void;
  onRetrySummaryUpdate: () => void;
};

const noErrors: ErrorsBySlide = new Map();

/** A summary's title, menu and answers. */
export const SummaryContainer = memo(function SummaryContainer({
  hasOpened,
  title,
  titleTheme,
  menuActions,
  blocks,
  anyPopupOpened = false,
  sessionId,
  domainForWizard,
  errors,
  errorsShown,
  onHideErrors,
  nonInteractive,
  queryKey,
  blockStyle,
  onToggleBlockChanged,
  onOpenEditingTitle,
  onMenuActionsShow,
  setContentHeight,
  onWizardOpened,
  onAllDataSaved,
  onRetrySummaryUpdate,
}: SummaryContainerProps) {
  const styles = useStyleSheet(sheet);
  const queryClient = useQueryClient();
  const openWizard = useOpenWizard({ sessionId, domain: domainForWizard, onWizardOpened, onAllDataSaved });
  const { canEdit, editingDisabledErrorText, unknownErrorOccuredAtSummaryUpdate } = useSummaryCommonParams();
  const titleRef = useFlickTitle({
    hasOpened,
    enabled: !anyPopupOpened && title !== '' && !unknownErrorOccuredAtSummaryUpdate,
  });
  const {
    scrollRef,
    firstInvalidAnswerVisible,
    registerAnswerRef,
    measureScroll,
    handleScroll,
    handleMomentumEnd,
  } = useScrollToInvalidAnswers({ errors, errorsShown, domain: domainForWizard });

  const errorsBySlide: ErrorsBySlide = useMemo(
    () => new Map(errors.flatMap((error) => (error.slideId ? [[error.slideId, [error]]] : []))),
    [errors],
  );
  const shownErrors = errorsShown && firstInvalidAnswerVisible ? errorsBySlide : noErrors;
  const shownBlocks = nonInteractive && blocks.length === 0 ? SKELETON_DATA : blocks;

  const openQuestion = usePersistCallback(({ slideId, fieldDisabled, method }: QuestionClick) => {
    if (!canEdit) {
      if (editingDisabledErrorText) showToast(editingDisabledErrorText, { design: 'danger' });
      return;
    }
    if (fieldDisabled) {
      showToast(FIELD_EDITING_DISALLOWED, { design: 'danger' });
      return;
    }
    if (errorsShown) onHideErrors();
    // Reads the current state, because the rendered one may be outdated.
    const isFetching = queryClient.getQueryState(queryKey)?.fetchStatus === 'fetching';
    if (!sessionId || !slideId || isFetching || anyPopupOpened) return;
    openWizard(slideId, method);
  });

  return (
    <SkeletonContext value={nonInteractive}>
      <ContainerWithDropdownActions
        ref={titleRef}
        {...{ title, titleTheme, sessionId, setContentHeight, onMenuActionsShow }}
        actions={menuActions}
        onTitlePress={onOpenEditingTitle}
      >
        {unknownErrorOccuredAtSummaryUpdate ? (
          <FailedSummary
            isOfOrder={isNkDomain(domainForWizard)}
            style={blockStyle}
            onRetry={onRetrySummaryUpdate}
          />
        ) : (
          <ScrollView
            ref={scrollRef}
            showsVerticalScrollIndicator={false}
            scrollEventThrottle={16}
            onLayout={measureScroll}
            onScroll={handleScroll}
            onMomentumScrollEnd={handleMomentumEnd}
            onScrollAnimationEnd={handleMomentumEnd}
            style={[styles.list, blockStyle]}
            contentContainerStyle={styles.blocks}
          >
            <Waiting isOver={!nonInteractive}>
              <Coverable isCovered={nonInteractive}>
                {shownBlocks.map((block, index) => (
                  <SummaryBlock
                    // oxlint-disable-next-line react/no-array-index-key -- blocks have no other key
                    key={`block_${index}-${sessionId}`}
                    block={block}
                    nextBlockToggle={shownBlocks[index + 1]?.type === SUMMARY_BLOCK_TYPES.TOGGLE}
                    errors={shownErrors}
                    onQuestionClick={openQuestion}
                    hideErrors={onHideErrors}
                    registerAnswerRef={registerAnswerRef}
                    onToggleChanged={onToggleBlockChanged}
                  />
                ))}
              </Coverable>
            </Waiting>
          </ScrollView>
        )}
      </ContainerWithDropdownActions>
    </SkeletonContext>
  );
});

type FailedSummaryProps = { isOfOrder: boolean; style: StyleProp<ViewStyle>; onRetry: () => void };

function FailedSummary({ isOfOrder, style, onRetry }: FailedSummaryProps) {
  const styles = useStyleSheet(sheet);
  const { bottom } = useWindowInsets();
  const { goToChatSupportScreen } = useChatSupportRouter();
  useWhenOnline(onRetry);
  return (
    // On small screens, the bar below would cover a button.
    <ScrollView
      style={[styles.list, style]}
      contentContainerStyle={[styles.failure, !isOfOrder && { paddingBottom: bottom }]}
    >
      {isOfOrder && <View style={styles.space} />}
      <UnknownError image="brokenVase" centered={!isOfOrder} style={styles.message}>
        <ButtonsGroup flexDirection="column">
          <Button
            size="s"
            color="g200"
            onPress={() => goToChatSupportScreen({ intercomOrderId: null, fromSection: 'summary' })}
          >
            Написать в поддержку
          </Button>
          <Button size="s" color="g500" onPress={onRetry}>
            Попробовать ещё раз
          </Button>
        </ButtonsGroup>
      </UnknownError>
    </ScrollView>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  list: { flex: 1 },
  blocks: { paddingTop: spaces[8], paddingBottom: 26 },
  failure: { flexGrow: 1 },
  /** As far as there is room. */
  space: { flexGrow: 1, maxHeight: spaces[16] },
  message: { marginBottom: spaces[2] },
}));
