import { bottomSheetOptions, type RootNavigator, rootScreenOptions, SCREENS } from '@libs/navigation';
import { ListingScreen } from './ListingScreen';
import { SearchScreen } from './SearchScreen';
import { VerticalScreen } from './VerticalScreen';

const { ROOT } = SCREENS;
/** The listing draws its own header, so that the sheet with its filters covers it. */
const listingOptions = rootScreenOptions({ headerShown: false });

export const createListingPages = (Stack: RootNavigator) => (
  <>
    <Stack.Screen name={ROOT.LISTING} getComponent={() => ListingScreen} options={listingOptions} />
    <Stack.Screen
      name={ROOT.LISTING_VERTICAL}
      getComponent={() => VerticalScreen}
      options={rootScreenOptions()}
    />
    <Stack.Screen name={ROOT.LISTING_SEARCH} getComponent={() => SearchScreen} options={bottomSheetOptions} />
  </>
);
