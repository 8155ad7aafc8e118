import type { ChosenSpec } from '@entities/profile';
import { SCREENS, useVeltoNavigation } from '@libs/navigation';
import { type ColorToken, Icon24Edit, Icon24FiProfile, TOKENS } from '@libs/uikit-rn';
import { SUMMARY_COMPONENTS_TEST_IDS } from '../testIds';
import type { SummaryMenuAction } from './SummaryMenuAction';

type Options = {
  chosenSpec?: ChosenSpec;
  iconColor?: string;
  textColor?: ColorToken;
  onEditTitleMenuClicked: () => void;
  canEditTitle: boolean;
  sessionId: string;
};

/** The rows that the menus of both summaries share. */
export function useSharedDropdownActions({
  chosenSpec,
  iconColor = TOKENS.colors.g400,
  textColor = 'g500',
  onEditTitleMenuClicked,
  canEditTitle,
  sessionId,
}: Options): { editTitle?: SummaryMenuAction; chosenSpec?: SummaryMenuAction } {
  const navigation = useVeltoNavigation();
  return {
    editTitle: canEditTitle
      ? {
          label: 'Переименовать заказ',
          icon: <Icon24Edit color={iconColor} />,
          textColor,
          testID: SUMMARY_COMPONENTS_TEST_IDS.SUMMARY_EDIT_TITLE_ACTION,
          handler: onEditTitleMenuClicked,
        }
      : undefined,
    chosenSpec: chosenSpec && {
      label: 'Профиль специалиста',
      icon: <Icon24FiProfile color={iconColor} />,
      textColor,
      testID: SUMMARY_COMPONENTS_TEST_IDS.SUMMARY_GO_TO_PROFILE_ACTION,
      handler: () =>
        navigation.removeScreenAndNavigate(SCREENS.PROFILE.MAIN, {
          profileId: chosenSpec.id,
          fromSection: 'summary',
          wizardSessionId: sessionId,
          onCreateOrder: ({ goBack }) => goBack(),
          canCreateOrder: true,
        }),
    },
  };
}
