import { vi } from 'vitest';

/** For tests whose result would depend on the time of day. Time stands still from then on. */
export const beginAtNoon = () => vi.useFakeTimers({ toFake: ['Date'], now: new Date().setHours(12) });
