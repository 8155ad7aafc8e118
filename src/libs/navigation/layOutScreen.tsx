import type { ReactElement } from 'react';

/** Phones leave a covered screen out by themselves. */
export const layOutScreen: ((props: { children: ReactElement }) => ReactElement) | undefined = undefined;
