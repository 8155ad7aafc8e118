import { useEffect, useRef, useState } from 'react';
import { useDeferredTrue } from '@core/hooks';
import { type GeoFacts, getDefaultCityId } from './geoRules';
import { useWriteUserGeo } from './useSetUserGeo';

const PATIENCE = 10_000;

/**
 * Gives a customer without a city that of the network address, once in a run of the app: a server that does not take it
 * is asked again at the next start. Says whether there is anything left to wait for.
 */
export function useSetDefaultClientGeo(facts: GeoFacts): boolean {
  const write = useWriteUserGeo();
  const [ended, setEnded] = useState<readonly string[]>([]);
  const begun = useRef(new Set<string>());
  const clientId = facts.client?.id;
  const cityId = getDefaultCityId(facts);
  const attempt = cityId && `${clientId}: ${cityId}`;

  useEffect(() => {
    if (!clientId || !cityId || !attempt || begun.current.has(attempt)) return;
    begun.current.add(attempt);
    // The customer did not ask for it, so a failure is only logged, as that of any mutation.
    const end = () => setEnded((attempts) => [...attempts, attempt]);
    write({ geoCityId: cityId }, clientId).then(end, end);
  }, [clientId, cityId, attempt, write]);

  const hasTakenTooLong = useDeferredTrue(Boolean(attempt), { ms: PATIENCE });
  return Boolean(attempt) && !hasTakenTooLong && !ended.includes(attempt ?? '');
}
