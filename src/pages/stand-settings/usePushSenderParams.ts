import { useState } from 'react';
import { useMount } from '@core/hooks';
import { getAppsFlyerUid } from '@entities/device-identifiers';
import { generatePushsenderHash, pushSenderKey } from '@entities/notifications';

/** How the service for marketing notifications knows this device. Both are empty if the device has no uid. */
export function usePushSenderParams(): { uid: string; hash: string } {
  const [params, setParams] = useState({ uid: '', hash: '' });
  useMount(() => {
    void getAppsFlyerUid().then((uid) => {
      if (uid) setParams({ uid, hash: generatePushsenderHash(uid, pushSenderKey) });
    });
  });
  return params;
}
