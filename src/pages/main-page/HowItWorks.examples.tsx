import { SCREENS } from '@libs/navigation';
import { ExampleScreens } from '@libs/navigation/ExampleScreens';
import { HowVeltoWorkBottomSheet } from './how-it-works/HowVeltoWorkBottomSheet';

const Sheet = () => <HowVeltoWorkBottomSheet onClose={() => {}} />;

export const HowItWorks = () => (
  <ExampleScreens>
    {(Stack) => <Stack.Screen name={SCREENS.ROOT.MAIN_SCREEN} component={Sheet} />}
  </ExampleScreens>
);
