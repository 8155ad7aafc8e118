import type { InAppBrowser } from './types';

/** The page is already in a browser, so links open in a new tab. */
export const inAppBrowser: InAppBrowser = {
  isAvailable: () => false,
  open: async () => {
    throw new Error('There is no browser inside a page');
  },
};
