/** The map's colour where a tile has not loaded yet. */
export const ground = '#f4f4f6';
