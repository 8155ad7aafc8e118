import { useEffect, useState } from 'react';
import type { MachineryItemInfo } from './machinery';
import { useOnViewing, VIEWING_LASTS } from './orderEvents';

type Viewing = { profileId: string; /** Milliseconds. */ lastViewedTime: number };
type Machinery = Readonly<Record<string, MachineryItemInfo>>;

type Views = ReadonlyMap<string, Viewing>;

function withViewers(views: Views, profileIds: readonly string[]): Views {
  const lastViewedTime = Date.now();
  if (profileIds.length === 0) return views;
  return new Map([
    ...views,
    ...profileIds.map((profileId) => [profileId, { profileId, lastViewedTime }] as const),
  ]);
}

/** The specialists who have viewed the order since `before`. */
const findNewViewers = (before: Machinery, machineryItems: Machinery): string[] =>
  Object.values(machineryItems)
    .filter(({ profileId, status }) => {
      const earlier = before[profileId];
      return status === 'viewed' && (!earlier || earlier.status === 'sent');
    })
    .map(({ profileId }) => profileId);

/** The IDs of specialists who are viewing the order right now. For screens without an order's store. */
export function useViewingPreps(orderId: string, machineryItems: Machinery, enabled: boolean): Views {
  const [viewing, setViewing] = useState<Views>(new Map());
  // Specialists who viewed the order before this screen opened aren't viewing it now.
  const [seen, setSeen] = useState(enabled ? machineryItems : undefined);
  if (enabled && seen !== machineryItems) {
    setSeen(machineryItems);
    if (seen) setViewing(withViewers(viewing, findNewViewers(seen, machineryItems)));
  }

  useOnViewing(orderId, (profileId) => setViewing((views) => withViewers(views, [profileId])));

  useEffect(() => {
    if (viewing.size === 0) return undefined;
    const first = Math.min(...[...viewing.values()].map(({ lastViewedTime }) => lastViewedTime));
    const dropOld = () => {
      const isOver = ({ lastViewedTime }: Viewing) => Date.now() - lastViewedTime >= VIEWING_LASTS;
      setViewing((views) => new Map([...views].filter(([, each]) => !isOver(each))));
    };
    const timer = setTimeout(dropOld, first + VIEWING_LASTS - Date.now());
    return () => clearTimeout(timer);
  }, [viewing]);

  return viewing;
}
