import { useState } from 'react';
import type { GeoChoice } from '../geo';
import { useUserGeo } from '../provider/GeoProvider';
import { useGeoByIp } from '../useGeoByIp';

/**
 * Where the customer was when the list of cities opened. It stays the same, so that a choice does not rearrange the
 * list.
 */
export function useFormerGeo() {
  const geoCity = useUserGeo((geo) => geo.geoCity);
  const geoplace = useUserGeo((geo) => geo.geoplace);
  const { data: network } = useGeoByIp({ staleTime: Infinity });
  const [former, setFormer] = useState<{ country: string; choice: GeoChoice }>();
  if (!former && geoCity) {
    const choice = { geoCityId: geoCity.id, geoplaceId: geoplace?.geoplaceId };
    setFormer({ country: geoCity.uId, choice });
  }
  return {
    currentCountry: former?.country ?? network?.geoIp.country ?? undefined,
    initialSelectedGeo: former?.choice,
  };
}
