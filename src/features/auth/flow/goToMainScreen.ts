import { type ScreenProps, SCREENS } from '@libs/navigation';
import { clearAuthFlowState } from './savedAuthFlow';

type Navigation = Pick<ScreenProps['navigation'], 'popToTop' | 'replace'>;

/** Ends the sign-in. The customer can't go back to it, and later launches don't resume it. */
export function goToMainScreen(navigation: Navigation): void {
  void clearAuthFlowState();
  navigation.popToTop();
  navigation.replace(SCREENS.ROOT.MAIN_SCREEN);
}
