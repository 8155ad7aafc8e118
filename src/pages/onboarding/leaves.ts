/** The two leaves of the logo, in a box of 38. */
export const shortLeaf = 'M17.5 35.5C7.6 32.8 1.6 25 1.5 13.8c10.4 1 16.3 8.8 16 21.7Z';
export const longLeaf = 'M19.6 35.6c-1.7-16.9 4.2-28.7 16.9-33.1 2.6 15.5-3.6 28.2-16.9 33.1Z';
