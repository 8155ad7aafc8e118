import { registerEvent } from '@core/analytics';
import { useMount } from '@core/hooks';
import { capitalize } from '@core/russian';
import { type ScreenProps, SCREENS, useVeltoRoute } from '@libs/navigation';
import {
  BottomSheetFlatList,
  BottomSheetWrapper,
  useFullScreenBottomSheetHeightWithWindowInsets,
} from '@libs/uikit-rn';
import { type SuggestionRow, TolmWidget } from '@widgets/tolm';

export type ListingSearchParams = { projectId: string; fromSection?: string };

declare module '@libs/navigation/routeParams' {
  interface RouteParams {
    [SCREENS.ROOT.LISTING_SEARCH]: ListingSearchParams;
  }
}

/** The search on a branch's page. It opens a list of specialists, not an order. */
export function SearchScreen({ navigation }: ScreenProps) {
  const { projectId, fromSection = 'listing_project_search' } =
    useVeltoRoute<typeof SCREENS.ROOT.LISTING_SEARCH>().params;
  const height = useFullScreenBottomSheetHeightWithWindowInsets();
  useMount(() =>
    registerEvent('page_service_search_shown', {
      from_section: 'listing_project',
      search_z_id: projectId,
      search_with_preps: false,
    }),
  );

  function open({ entity, text }: SuggestionRow): void {
    if (!entity) return; // the customer's own words have no listing
    if (entity.kind === 'profile')
      navigation.replace(SCREENS.PROFILE.MAIN, {
        profileId: entity.id,
        fromSection: 'listing_project_search',
        canCreateOrder: true,
      });
    else
      navigation.replace(SCREENS.ROOT.LISTING, {
        projectId,
        serviceId: entity.id,
        serviceName: capitalize(text),
        fromSection,
      });
  }

  return (
    <BottomSheetWrapper
      label="Поиск"
      snapPoints={[height]}
      keyboardBehavior="extend"
      onClosed={() => navigation.goBack()}
    >
      <TolmWidget
        showSuggestionsAtStart
        initialSearchTerm=""
        fromSection="listing_project"
        FlatListComponent={BottomSheetFlatList}
        onTolmItemSelected={open}
        style={{ paddingTop: 0 }}
      />
    </BottomSheetWrapper>
  );
}
