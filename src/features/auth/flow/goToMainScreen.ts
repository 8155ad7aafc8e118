import { type ScreenProps, SCREENS } from '@libs/navigation';
import { clearAuthFlowState } from './savedAuthFlow';

type Navigation = Pick<ScreenProps['navigation'], 'popToTop' | 'replace'>;

/** Ends the sign-in: no way leads back into it, and no later start resumes it. */
export function goToMainScreen(navigation: Navigation): void {
  void clearAuthFlowState();
  navigation.popToTop();
  navigation.replace(SCREENS.ROOT.MAIN_SCREEN);
}
