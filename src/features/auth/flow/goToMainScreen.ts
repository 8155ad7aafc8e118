import type { ParamListBase } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { SCREENS } from '@libs/navigation';
import { clearAuthFlowState } from './savedAuthFlow';

type Navigation = Pick<StackNavigationProp<ParamListBase>, 'popToTop' | 'replace'>;

/** The end of the sign-in: no way leads back into it, and no start resumes it. */
export function goToMainScreen(navigation: Navigation): void {
  void clearAuthFlowState();
  navigation.popToTop();
  navigation.replace(SCREENS.ROOT.MAIN_SCREEN);
}
