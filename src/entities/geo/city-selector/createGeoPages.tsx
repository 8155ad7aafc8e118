import { bottomSheetOptions, type RootNavigator, rootScreenOptions, SCREENS } from '@libs/navigation';
import { GeoSelectorBottomSheet } from './GeoSelectorBottomSheet';
import { GeoSelectorFullScreen } from './GeoSelectorFullScreen';

export type GeoSelectorRouteParams = {
  /** The customer whose city is being changed. */
  clientId: string;
  /** Only called by the full screen, once the customer has chosen. */
  onFinish?: () => void;
};

declare module '@libs/navigation/routeParams' {
  interface RouteParams {
    [SCREENS.GEO.SELECTOR_FULL_SCREEN]: GeoSelectorRouteParams;
    [SCREENS.GEO.SELECTOR_BOTTOM_SHEET]: GeoSelectorRouteParams;
  }
}

/** The screens in which the customer chooses a city. */
export const createGeoPages = (Stack: RootNavigator) => (
  <>
    <Stack.Screen
      name={SCREENS.GEO.SELECTOR_FULL_SCREEN}
      getComponent={() => GeoSelectorFullScreen}
      options={rootScreenOptions({ transition: 'horizontal', gestureEnabled: false })}
    />
    <Stack.Screen
      name={SCREENS.GEO.SELECTOR_BOTTOM_SHEET}
      getComponent={() => GeoSelectorBottomSheet}
      options={bottomSheetOptions}
    />
  </>
);
