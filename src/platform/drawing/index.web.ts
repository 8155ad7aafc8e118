/** Browsers take a drawing as it is. */
export const drawOnce = <Draw>(draw: Draw): Draw => draw;
