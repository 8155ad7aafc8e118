import { useState } from 'react';
import type { WizardDomainsEnum } from '@contract/inputs.generated';
import { removeScreenByName, type ScreenProps, SCREENS, useVeltoRoute } from '@libs/navigation';
import { MicroBottomSheet } from '@libs/uikit-rn';
import { Player } from './player/Player';
import { useBottomSheetSettings, WizardBottomSheetSettingsContext } from './player/sheetSettings';

export type WizardPlayerRouteParams = {
  /** The slide to open. */
  nodeId: number;
  /** May be empty: the server then finds or makes one. */
  sessionId: string;
  domain: WizardDomainsEnum;
  /** The first step; "Resume" when absent. */
  method?: string;
  /** Called once after the sheet has gone and everything is saved, or at once where the session has ended. */
  onDataSavedAtClose?: () => void;
  /** Goes into every analytics event of the session. */
  additionalAnalyticsData?: object;
};

declare module '@libs/navigation/routeParams' {
  interface RouteParams {
    [SCREENS.WIZARD.PLAYER]: WizardPlayerRouteParams;
  }
}

/** The questionnaire in its sheet. */
export function WizardScreen({ navigation }: ScreenProps<typeof SCREENS.WIZARD.PLAYER>) {
  const { nodeId, domain, ...session } = useVeltoRoute<typeof SCREENS.WIZARD.PLAYER>().params;
  const settings = useBottomSheetSettings();
  const [isOpening, setIsOpening] = useState(true);
  // By its name. The session may end while a question's sheet is still closing above the player, and going back would then
  // remove that sheet. When the player has gone already, it would take the screen below with it.
  const close = () => navigation.dispatch(removeScreenByName(SCREENS.WIZARD.PLAYER));

  return (
    <WizardBottomSheetSettingsContext value={settings}>
      <MicroBottomSheet
        label="Вопросы о заказе"
        onClosed={close}
        onOpened={() => setIsOpening(false)}
        enableContentPanningGesture={settings.gestureProps.enableContentPanningGesture}
        handleStyle={settings.handleStyle}
        transparentHandle={settings.transparentHandle}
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
