import { useState } from 'react';
import type { WizardDomainsEnum } from '@contract/inputs.generated';
import { removeScreenByName, type ScreenProps, SCREENS, useVeltoRoute } from '@libs/navigation';
import { MicroBottomSheet } from '@libs/uikit-rn';
import { Player } from './player/Player';
import { useBottomSheetSettings, WizardBottomSheetSettingsContext } from './player/sheetSettings';

export type WizardPlayerRouteParams = {
  /** The slide to open. */
  nodeId: number;
  /** Can be empty: the server then finds or creates one. */
  sessionId: string;
  domain: WizardDomainsEnum;
  /** The first step. "Resume" by default. */
  method?: string;
  /**
   * Called after the sheet has closed and everything is saved, or at once if the session has ended. If saving fails,
   * it is called anyway, and again once the server has the answers.
   */
  onDataSavedAtClose?: () => void;
  /** Added to every analytics event of the session. */
  additionalAnalyticsData?: object;
};

declare module '@libs/navigation/routeParams' {
  interface RouteParams {
    [SCREENS.WIZARD.PLAYER]: WizardPlayerRouteParams;
  }
}

/** The questionnaire in a sheet. */
export function WizardScreen({ navigation }: ScreenProps<typeof SCREENS.WIZARD.PLAYER>) {
  const { nodeId, domain, ...session } = useVeltoRoute<typeof SCREENS.WIZARD.PLAYER>().params;
  const settings = useBottomSheetSettings();
  const [isOpening, setIsOpening] = useState(true);
  // Removes the screen by name. The session may end while a question's sheet above the player is still closing, and
  // going back would remove that sheet instead. If the player has already gone, going back would remove the screen
  // below.
  const close = () => navigation.dispatch(removeScreenByName(SCREENS.WIZARD.PLAYER));

  return (
    <WizardBottomSheetSettingsContext value={settings}>
      <MicroBottomSheet
        label="Вопросы о заказе"
        onClosed={close}
        onOpened={() => setIsOpening(false)}
        enableContentPanningGesture={settings.gestureProps.enableContentPanningGesture}
        handleStyle={settings.handleStyle}
        transparentHandle
      >
        <Player
          {...session}
          parameters={{ nodeId, domain }}
          needSkeleton={isOpening}
          onClose={close}
          registerBeforeRemoveAction={(listener) => navigation.addListener('beforeRemove', listener)}
        />
      </MicroBottomSheet>
    </WizardBottomSheetSettingsContext>
  );
}
