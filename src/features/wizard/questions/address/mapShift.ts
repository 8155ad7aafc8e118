export const LOCATION_MARGIN_FROM_PANEL = 24;

/**
 * The map is as high as the sheet, with the pin's tip at its centre. Returns how far to move it up so that no panel
 * covers the tip.
 */
export const getMapShift = (mapHeight: number, panelHeight: number): number =>
  Math.max(0, panelHeight + LOCATION_MARGIN_FROM_PANEL - mapHeight / 2);
