import { type RootNavigator, SCREENS, subScreenOptions } from '@libs/navigation';
import { BackInZozScreen } from './BackInZozScreen';

export const createBackInZozStack = (Stack: RootNavigator) => (
  <Stack.Screen
    name={SCREENS.ROOT.BACK_IN_ZOZ}
    getComponent={() => BackInZozScreen}
    options={subScreenOptions({ scaleInterpolationOptions: { isPreviousStackable: true } })}
  />
);
