/** Browsers need no preparation. */
export function prepareLayoutAnimations(): void {}
