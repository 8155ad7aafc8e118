import { bottomSheetOptions, type RootNavigator, SCREENS } from '@libs/navigation';
import { ProfileGeo } from './ProfileGeo';

export const createProfileGeoStack = (Stack: RootNavigator) => (
  <Stack.Screen name={SCREENS.PROFILE.GEO} getComponent={() => ProfileGeo} options={bottomSheetOptions} />
);
