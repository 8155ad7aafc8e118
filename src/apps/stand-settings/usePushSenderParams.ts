import { useState } from 'react';
import { useMount } from '@core/hooks';
import { getAppsFlyerUid } from '@entities/device-identifiers';
import { generatePushsenderHash, pushSenderKey } from '@entities/notifications';

/** What the service of marketing notifications knows this device by: both empty without a uid. */
export function usePushSenderParams(): { uid: string; hash: string } {
  const [params, setParams] = useState({ uid: '', hash: '' });
  useMount(() => {
    void getAppsFlyerUid().then((uid) => {
      if (uid) setParams({ uid, hash: generatePushsenderHash(uid, pushSenderKey) });
    });
  });
  return params;
}
