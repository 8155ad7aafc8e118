import { bottomSheetOptions, type RootNavigator, SCREENS } from '@libs/navigation';
import { WizardScreen } from './WizardScreen';

export const createWizardStack = (Stack: RootNavigator) => (
  <Stack.Screen
    key={SCREENS.WIZARD.PLAYER}
    name={SCREENS.WIZARD.PLAYER}
    getComponent={() => WizardScreen}
    options={bottomSheetOptions}
  />
);
