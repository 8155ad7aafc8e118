import { randomUUID } from 'expo-crypto';

/** A UUID that nobody has had before. */
export const makeRandomId = (): string => randomUUID();
