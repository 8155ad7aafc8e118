/** What the simulated phone has stored: strings keyed by "name of the store/key", and its keychain. */
export type PhoneContent = { stored: Record<string, string>; keychain: Record<string, string> };

const encode = (part: object) => Buffer.from(JSON.stringify(part)).toString('base64url');
/** Never expires, so that every run sends the same requests. */
const claims = { sub: '42', roles: { customer: '42' }, iat: 1, exp: 4e9 };

/** The stand's first customer, signed in. */
export const signedIn: PhoneContent = {
  stored: { 'secure/STORAGE_TOKEN': 'ours' },
  keychain: { STORAGE_TOKEN: `${encode({ alg: 'none', typ: 'JWT' })}.${encode(claims)}.unsigned` },
};
