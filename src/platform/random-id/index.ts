// The module that the package's door hands out too, which also brings ciphers and half of Expo.
import type { randomUUID } from 'expo-crypto';
import ExpoCrypto from 'expo-crypto/build/ExpoCrypto';

const native = ExpoCrypto as { randomUUID: typeof randomUUID };

/** A UUID that nobody has had before. */
export const makeRandomId = (): string => native.randomUUID();
