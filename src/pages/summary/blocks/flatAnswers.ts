import type { SummaryAnswer, SummaryContent, SummaryValidationError } from '../data/summary';

/** Errors in the answers, keyed by slide. */
export type ErrorsBySlide = ReadonlyMap<number, readonly SummaryValidationError[]>;

/** An answer with information about its slide. */
export type FlatAnswer = {
  /** Unique among the answers of a block. */
  key: string;
  answer: SummaryAnswer;
  slideId: number | null;
  title: string | null;
  errors: readonly SummaryValidationError[];
  last: boolean;
  actionMethod: string | null;
  editingEnabled: boolean | null;
};

const noErrors: readonly never[] = [];

/** A block's answers as a flat list. */
export function makeFlatAnswersWithExtraInfo(
  contents: readonly SummaryContent[],
  errors: ErrorsBySlide,
): FlatAnswer[] {
  const answers = contents.flatMap(({ answers: own, ...slide }) =>
    (own ?? []).map((answer) => ({ answer, ...slide })),
  );
  const seen = new Map<string, number>();
  return answers.map(({ answer, slideId, title, actionMethod, editingEnabled }, index) => {
    const name = `shake_${slideId || index}_${answer.questionRole ?? ''}`;
    const repeats = seen.get(name) ?? 0;
    seen.set(name, repeats + 1);
    return {
      key: repeats ? `${name}_${repeats}` : name,
      answer,
      slideId,
      title,
      errors: (slideId && errors.get(slideId)) || noErrors,
      last: index === answers.length - 1,
      actionMethod,
      editingEnabled,
    };
  });
}
