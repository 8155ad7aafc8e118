// Handles errors that nothing else has caught: the customer sees an apology instead of a crash, and the error is
// logged.
import { logger } from '@core/logger';
import { isUselessError } from '@core/network';
import { showFailure } from '@libs/uikit-rn';
import { catchErrors, catchRejections } from '@platform/script-errors';

export const setupGlobalErrorHandler = (): void =>
  catchErrors((error, isFatal) => {
    if (!isFatal) return;
    logger.error(
      { error, tags: ['@global'], event: { action: 'unhandledExpection' } },
      'Got unhandled expection',
    );
    showFailure();
  });

/** The app can continue normally, so the customer isn't told. */
export const setupUnhandledPromiseRejection = (): void =>
  catchRejections((error) => {
    if (isUselessError(error)) return;
    logger.error(
      { error, tags: ['@global'], event: { action: 'unhandledRejection' } },
      'Got unhandled rejection',
    );
  });
