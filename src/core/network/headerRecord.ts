export type HeaderRecord = Record<string, string>;
