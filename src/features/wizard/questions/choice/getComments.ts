import type { AnswerChoice, Variant } from '../../model';

/** The comments on an option. A tip only appears once the option is chosen. */
export function getComments({
  variant,
  answers,
}: {
  variant: Variant;
  answers: readonly AnswerChoice[];
}): string | undefined {
  const isChosen = answers.some(({ id }) => id === variant.id);
  const texts = (variant.comments ?? []).flatMap(({ text, view }) =>
    text && (isChosen || !view?.tooltip) ? [text] : [],
  );
  return texts.join('\n') || undefined;
}
