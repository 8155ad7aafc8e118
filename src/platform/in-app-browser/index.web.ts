import type { InAppBrowser } from './types';

/** A page is in a browser already: links open beside it. */
export const inAppBrowser: InAppBrowser = {
  isAvailable: () => false,
  open: async () => {
    throw new Error('There is no browser inside a page');
  },
};
