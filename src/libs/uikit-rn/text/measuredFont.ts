export type MeasuredFont = { fontSize: number; letterSpacing: number; fontWeight: string };
