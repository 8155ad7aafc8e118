import { haptics } from '@platform/haptics';

const patterns = { single: 'tap', singleSoft: 'softTap', success: 'success', error: 'failure' } as const;

/** What the hand feels. */
export const Vibro = { play: (kind: keyof typeof patterns) => haptics[patterns[kind]]() };
