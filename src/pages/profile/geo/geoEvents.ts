import { registerEvent } from '@core/analytics';
import { useUserGeo } from '@entities/geo';
import { useProfileContext } from '../ProfileContext';
import type { GeoBlockType } from './GeoProfile';
import type { Places } from './places';

/** How far the specialist's clock is ahead of the customer's. Both time zones are in hours from Moscow time. */
export const getTimeZoneDeltaMinutes = (delta?: number, tmzone?: number): number | undefined =>
  delta === undefined || tmzone === undefined ? undefined : (delta - tmzone) * 60;

/** Analytics events for the places. */
export function useGeoEvents() {
  const { profile, analyticsFetchers } = useProfileContext();
  const customerZone = useUserGeo(({ geoCity }) => geoCity?.tmzone);
  const track = (name: string, blockType: GeoBlockType, fields: object) =>
    registerEvent(
      name,
      { from_section: 'page_prep', prep_geo_type: blockType, ...fields },
      analyticsFetchers,
    );
  return {
    trackShown: (blockType: GeoBlockType, itemsLength: number | null) =>
      track('prep_geo_shown', blockType, {
        ...(itemsLength !== null && { [`geo_${blockType}_cnt`]: itemsLength }),
        ...(blockType === 'remote' && {
          timezone_delta_minutes: getTimeZoneDeltaMinutes(profile?.deltaTimeZoneFromMoscow, customerZone),
        }),
      }),
    trackExpanded: (blockType: GeoBlockType, items: Places) =>
      track('prep_geo_clicked', blockType, {
        prep_geo_list: items.map((item) => item?.text),
        [blockType === 'at_home' ? 'geo_at_home_cnt' : 'geo_departure_cnt']: items.length,
      }),
  };
}
