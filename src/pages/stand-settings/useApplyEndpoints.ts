import { useRef } from 'react';
import { type ApiEndpoints, useApiConfig, useSetApiEndpoints } from '@core/endpoints';
import { deleteToken, isGateway } from '@core/network';
import { wait } from '@core/waiting';
import { useLogout } from '@entities/client';
import { clearIntercomChatData } from '@entities/support';
import { showFailure, showToast } from '@libs/uikit-rn';
import { checkEndpoints } from './checkEndpoints';

const createDelay = () => wait(2000);

function createNotificationBeforeApiChange(): Promise<void> {
  showToast('We will now log you out. Please wait...', { design: 'default' });
  return createDelay();
}

/**
 * Connects the app to another server. Calls are ignored while one is running, and rejected if the endpoints are
 * unusable.
 */
export function useApplyEndpoints(): (given: Partial<ApiEndpoints>) => Promise<void> {
  const { refetch } = useApiConfig();
  const { mutateAsync: store } = useSetApiEndpoints();
  const logOut = useLogout(clearIntercomChatData);
  const isChanging = useRef(false);

  async function change(endpoints: ApiEndpoints): Promise<void> {
    const [isThere] = await Promise.all([
      isGateway(endpoints.gateEndpoint),
      createNotificationBeforeApiChange(),
    ]);
    // Otherwise, the app could never start far enough to return to this screen.
    if (!isThere) {
      showFailure('The new gateway does not answer. Nothing was changed');
      return;
    }
    // The token must be deleted before the address changes, because the new server must not receive it.
    await deleteToken();
    const config = await store(endpoints);
    if (!config) showFailure('Failed to save the endpoints');
    await refetch();
    void logOut(); // reloads everything from the new server, without waiting for it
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
