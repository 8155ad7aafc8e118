/** The map's colour until a tile has loaded. */
export const ground = '#f4f4f6';
