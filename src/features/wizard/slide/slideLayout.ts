import type { Question } from '../model';

/** What every layout gets of its slide. */
export type SlideLayoutProps = { title: string; slideId: number; questions: readonly Question[] };
