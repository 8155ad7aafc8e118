export const LOCATION_MARGIN_FROM_PANEL = 24;

/**
 * The map is as high as the sheet, with the pin's point in its middle. It moves up so far that no panel covers the point.
 */
export const getMapShift = (mapHeight: number, panelHeight: number): number =>
  Math.max(0, panelHeight + LOCATION_MARGIN_FROM_PANEL - mapHeight / 2);
