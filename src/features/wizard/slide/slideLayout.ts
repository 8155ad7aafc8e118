import type { Question } from '../model';

/** The slide's data that every layout receives. */
export type SlideLayoutProps = { title: string; slideId: number; questions: readonly Question[] };
