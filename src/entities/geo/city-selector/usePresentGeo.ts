import { useState } from 'react';
import type { GeoChoice } from '../geo';
import { useUserGeo } from '../provider/GeoProvider';
import { useGeoByIp } from '../useGeoByIp';

/** The customer's current place, and their place when the list opened: a choice must not rearrange the list. */
export function usePresentGeo() {
  const geoCity = useUserGeo((geo) => geo.geoCity);
  const geoplace = useUserGeo((geo) => geo.geoplace);
  const { data: network } = useGeoByIp({ staleTime: Infinity });
  const present: GeoChoice | undefined = geoCity && {
    geoCityId: geoCity.id,
    geoplaceId: geoplace?.geoplaceId,
  };
  const [initial] = useState({ country: geoCity?.uId, choice: present });
  return {
    present,
    currentCountry: initial.country ?? network?.geoIp.country ?? undefined,
    initialSelectedGeo: initial.choice,
  };
}
