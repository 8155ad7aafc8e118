import { bottomSheetOptions, type RootNavigator, SCREENS } from '@libs/navigation';
import { GeoplacesScreen } from './GeoplacesScreen';

export const createGeoplacesStack = (Stack: RootNavigator) => (
  <Stack.Screen
    name={SCREENS.GEO.GEOPLACES}
    getComponent={() => GeoplacesScreen}
    options={bottomSheetOptions}
  />
);
