import type { ReactElement } from 'react';

/** On phones, screen readers skip covered screens without our help. */
export const layOutScreen: ((props: { children: ReactElement }) => ReactElement) | undefined = undefined;
