import { haptics } from '@platform/haptics';

const patterns = { single: 'tap', singleSoft: 'softTap', success: 'success', error: 'failure' } as const;

/** Short vibrations. */
export const Vibro = { play: (kind: keyof typeof patterns) => haptics[patterns[kind]]() };
