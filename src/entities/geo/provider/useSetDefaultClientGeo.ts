import { useEffect, useRef, useState } from 'react';
import { type GeoFacts, getDefaultCityId } from './geoRules';
import { useWriteUserGeo } from './useSetUserGeo';

/**
 * Gives a customer without a city that of their IP address. This is only tried once per launch. Returns whether the
 * attempt has finished.
 */
export function useSetDefaultClientGeo(facts: GeoFacts): boolean {
  const write = useWriteUserGeo();
  const begun = useRef(new Set<string>());
  const [ended, setEnded] = useState<readonly string[]>([]);
  const clientId = facts.client?.id ?? '';
  const cityId = getDefaultCityId(facts);
  const attempt = `${clientId}: ${cityId}`;

  useEffect(() => {
    if (!cityId || begun.current.has(attempt)) return;
    begun.current.add(attempt);
    // The customer didn't ask for this, so a failure is only logged, like that of any mutation.
    const end = () => setEnded((attempts) => [...attempts, attempt]);
    write({ geoCityId: cityId }, clientId).then(end, end);
  }, [clientId, cityId, attempt, write]);

  return ended.includes(attempt);
}
