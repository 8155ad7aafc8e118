import { useState } from 'react';
import { useMount } from '@core/hooks';
import { getAppsFlyerUid } from '@entities/device-identifiers';
import { generatePushsenderHash, pushSenderKey } from '@entities/notifications';

/** Identifies this device to the marketing notifications service. Both are empty without an attribution ID. */
export function usePushSenderParams(): { uid: string; hash: string } {
  const [params, setParams] = useState({ uid: '', hash: '' });
  useMount(() => {
    void getAppsFlyerUid().then((uid) => {
      if (uid) setParams({ uid, hash: generatePushsenderHash(uid, pushSenderKey) });
    });
  });
  return params;
}
