import { bottomSheetOptions, type RootNavigator, rootScreenOptions, SCREENS } from '@libs/navigation';
import { SearchScreen } from './SearchScreen';
import { VerticalScreen } from './VerticalScreen';

const { ROOT } = SCREENS;

export const createListingPages = (Stack: RootNavigator) => (
  <>
    <Stack.Screen
      name={ROOT.LISTING_VERTICAL}
      getComponent={() => VerticalScreen}
      options={rootScreenOptions()}
    />
    <Stack.Screen name={ROOT.LISTING_SEARCH} getComponent={() => SearchScreen} options={bottomSheetOptions} />
  </>
);
