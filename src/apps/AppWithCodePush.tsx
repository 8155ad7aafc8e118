import { IS_APP_STORE_VERSION } from '@core/app-info';
import { useMount } from '@core/hooks';
import { logger } from '@core/logger';
import { MINIMUM_BACKGROUND } from '@pages/start';
import { updates } from '@platform/updates';
import App from './App';

/** Store builds look for updates on their first screen. All others do it here, in the background. */
async function updateInBackground(): Promise<void> {
  try {
    if (!(await updates.check())) return;
    await updates.download(() => {});
    updates.installOnResume(MINIMUM_BACKGROUND);
  } catch (error) {
    logger.warn({ error, tags: ['#CodePush'] }, 'Failed to install CodePush');
  }
}

export function AppWithCodePush() {
  useMount(() => {
    if (!IS_APP_STORE_VERSION) void updateInBackground();
  });
  return <App />;
}
