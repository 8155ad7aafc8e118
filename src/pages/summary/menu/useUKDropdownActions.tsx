import type { ChosenSpec } from '@entities/profile';
import { useSetSessionHideForMobileAppBlocksMutation } from '@features/wizard';
import { SCREENS, useVeltoNavigation } from '@libs/navigation';
import { Icon24FiFileText, Icon24Trash, showFailure, TOKENS } from '@libs/uikit-rn';
import { summaryHasAnswers, type SummaryBlock } from '../data';
import type { TrackSummaryEvent } from '../summaryAnalytics';
import { useTellMainScreen } from '../useTellMainScreen';
import type { SummaryMenuAction } from './SummaryMenuAction';
import { useSharedDropdownActions } from './useSharedDropdownActions';

const { error300, g400 } = TOKENS.colors;

type Options = {
  blocks: readonly SummaryBlock[];
  chosenSpec?: ChosenSpec;
  sessionId: string;
  onEditTitleMenuClicked: () => void;
  trackAnalyticsEventAction: TrackSummaryEvent;
};

/** The menu of a new order's summary. Without any answers, there is no draft to save or delete. */
export function useUKDropdownActions({
  blocks,
  chosenSpec,
  sessionId,
  onEditTitleMenuClicked,
  trackAnalyticsEventAction,
}: Options): SummaryMenuAction[] {
  const { goBack, navigate } = useVeltoNavigation();
  const tellMainScreen = useTellMainScreen();
  const { mutate: hide } = useSetSessionHideForMobileAppBlocksMutation({
    onSuccess() {
      tellMainScreen();
      goBack();
    },
    onError: () => showFailure(),
  });
  const shared = useSharedDropdownActions({
    chosenSpec,
    onEditTitleMenuClicked,
    canEditTitle: true,
    sessionId,
  });
  const isDraft = summaryHasAnswers(blocks);
  return [
    isDraft && {
      label: 'Сохранить как черновик',
      icon: <Icon24FiFileText color={g400} />,
      handler: () => {
        navigate(SCREENS.ROOT.MAIN_SCREEN);
        trackAnalyticsEventAction({ name: 'summary_menu_save_draft_clicked' });
      },
    },
    shared.editTitle,
    shared.chosenSpec,
    isDraft && {
      label: 'Удалить черновик',
      icon: <Icon24Trash color={error300} />,
      textColor: 'error300' as const,
      handler: () => {
        hide({ input: { sessionId } });
        trackAnalyticsEventAction({ name: 'summary_menu_cancel_draft_clicked' });
      },
    },
  ].filter((action) => !!action);
}
