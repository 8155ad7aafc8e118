import { registerEvent } from '@core/analytics';
import { useMount } from '@core/hooks';
import { logger } from '@core/logger';
import { isUselessError } from '@core/network';
import { capitalize } from '@core/russian';
import { useUserGeo } from '@entities/geo';
import type { ChosenSpec } from '@entities/profile';
import { useCreateIntercomContainer, useSupportChatData } from '@entities/support';
import { type ScreenProps, SCREENS, useVeltoRoute } from '@libs/navigation';
import { useStatusBarStyle } from '@libs/uikit-rn';
import { type Draft, type SuggestionRow, TolmWidget } from '@widgets/tolm';

export type TolmScreenParams = {
  /** The field's initial text. */
  input?: string;
  fromSection?: string;
  projectId?: string;
  chosenSpec?: ChosenSpec;
  needWhiteModeSuggest?: boolean;
};

declare module '@libs/navigation/routeParams' {
  interface RouteParams {
    [SCREENS.ROOT.TOLM_SCREEN]: TolmScreenParams | undefined;
  }
}

/** Every new order comes with a support chat, so that it is ready when needed. */
function useSupportChat() {
  const { data: chat } = useSupportChatData();
  const { mutate } = useCreateIntercomContainer({
    onError(error) {
      if (!isUselessError(error))
        logger.error({ tags: ['#chat', 'SupportChat'], error }, 'Failed to create intercom chat');
    },
  });
  return () => {
    if (!chat) mutate({});
  };
}

/** Searches for a service or a specialist. Going back from the result skips the search. */
export function TolmScreen({ navigation }: ScreenProps) {
  const { params } = useVeltoRoute<typeof SCREENS.ROOT.TOLM_SCREEN>();
  const { input = '', fromSection, projectId, chosenSpec, needWhiteModeSuggest } = params ?? {};
  const city = useUserGeo(({ geoCity }) => geoCity);
  const ensureSupportChat = useSupportChat();
  useStatusBarStyle({ barStyle: 'dark-content' });
  useMount(() =>
    registerEvent('page_service_search_shown', {
      from_section: fromSection,
      search_z_id: projectId,
      search_with_preps: false,
    }),
  );

  function open({ whiteModeSuggest, text, entity }: SuggestionRow): void {
    const order = { city, term: capitalize(text), fromSection };
    if (whiteModeSuggest) navigation.replace(SCREENS.SUMMARY.UK, order);
    else if (entity?.kind === 'service')
      navigation.replace(SCREENS.SUMMARY.UK, { ...order, pserviceId: entity.id, chosenSpec });
    else if (entity?.kind === 'profile')
      navigation.replace(SCREENS.PROFILE.MAIN, {
        profileId: entity.id,
        fromSection: 'search',
        canCreateOrder: true,
      });
    if (whiteModeSuggest || entity?.kind === 'service') ensureSupportChat();
  }
  const goOn = ({ sessionId, pserviceId, title }: Draft): void =>
    navigation.replace(SCREENS.SUMMARY.UK, {
      sessionData: { sessionId },
      fromSection,
      pserviceId,
      term: title,
      openPlayerAtOnce: false,
    });

  return (
    <TolmWidget
      needDrafts
      showSuggestionsAtStart
      initialSearchTerm={input}
      fromSection={fromSection}
      projectId={projectId}
      chosenSpec={chosenSpec}
      needWhiteModeSuggest={needWhiteModeSuggest}
      onTolmItemSelected={open}
      onDraftSelected={goOn}
    />
  );
}
