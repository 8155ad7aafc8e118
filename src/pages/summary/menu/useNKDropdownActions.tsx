import type { ChosenSpec } from '@entities/profile';
import { Icon24Mails, TOKENS } from '@libs/uikit-rn';
import type { SummaryMenuAction } from './SummaryMenuAction';
import { useSharedDropdownActions } from './useSharedDropdownActions';

const { g100 } = TOKENS.colors;

type Options = {
  onEditTitleMenuClicked: () => void;
  onGoToOffers: () => void;
  sessionId: string;
  chosenSpec?: ChosenSpec;
  canEditTitle: boolean;
};

/** The menu of an existing order's summary. */
export function useNKDropdownActions({ onGoToOffers, ...options }: Options): SummaryMenuAction[] {
  const shared = useSharedDropdownActions({ ...options, iconColor: g100, textColor: 'g100' });
  return [
    shared.editTitle,
    {
      label: 'Вернуться к предложениям',
      icon: <Icon24Mails color={g100} />,
      textColor: 'g100' as const,
      handler: onGoToOffers,
    },
    shared.chosenSpec,
  ].filter((action) => !!action);
}
