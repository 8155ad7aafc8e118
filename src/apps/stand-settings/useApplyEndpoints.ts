import { useRef } from 'react';
import { type ApiEndpoints, useApiConfig, useSetApiEndpoints } from '@core/endpoints';
import { deleteToken } from '@core/network';
import { clearIntercomChatData, useLogout } from '@entities/client';
import { showToast } from '@libs/uikit-rn';
import { checkEndpoints } from './checkEndpoints';

const createDelay = () => new Promise((resolve) => setTimeout(resolve, 2000));

function createNotificationBeforeApiChange(): Promise<unknown> {
  showToast('We will now log you out. Please wait...', { design: 'default' });
  return createDelay();
}

/** Moves the app to another stand. A call is ignored while an earlier one is at work, and fails for unfit endpoints. */
export function useApplyEndpoints(): (given: Partial<ApiEndpoints>) => Promise<void> {
  const { refetch } = useApiConfig();
  const { mutateAsync: store } = useSetApiEndpoints();
  const logOut = useLogout(clearIntercomChatData);
  const isChanging = useRef(false);

  async function change(endpoints: ApiEndpoints): Promise<void> {
    await createNotificationBeforeApiChange();
    // Requests take their address and the token anew each time: no other stand may get this one's token.
    await deleteToken();
    const config = await store(endpoints);
    if (!config) showToast('Failed to save the endpoints', { design: 'danger' });
    await refetch();
    void logOut(); // loads everything anew, from the new stand: nobody waits for that
  }

  return async (given) => {
    if (isChanging.current) return;
    const endpoints = checkEndpoints(given, { allowPlain: __DEV__ });
    if (!endpoints) throw new Error('Gate and RTP endpoints must be full https addresses');
    isChanging.current = true;
    try {
      await change(endpoints);
    } finally {
      isChanging.current = false;
    }
  };
}
