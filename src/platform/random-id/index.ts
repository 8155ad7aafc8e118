// The native module behind expo-crypto. The package itself would also load ciphers and half of Expo.
import type { randomUUID } from 'expo-crypto';
import ExpoCrypto from 'expo-crypto/build/ExpoCrypto';

const native = ExpoCrypto as { randomUUID: typeof randomUUID };

/** Returns a new UUID. */
export const makeRandomId = (): string => native.randomUUID();
