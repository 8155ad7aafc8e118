/** Where a tile has not come yet. */
export const ground = '#f4f4f6';
