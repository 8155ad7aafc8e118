import { type AnswerNumber, getPluralUnit } from '../../model';

/** Used when a unit has been chosen but no number entered yet. */
const NO_NUMBER_YET = -1;

export const isPair = (arity: string | null): boolean => arity === 'Pair';

export const numberAt = (answers: readonly AnswerNumber[], index: number): number | undefined =>
  answers.find((answer) => answer.index === index)?.number;

const answer = (number: number, index: number, unit: string | undefined): AnswerNumber => ({
  type: 'AnswerNumber',
  number,
  index,
  ...(unit ? { unit } : {}),
});

type Entry = { index: number; number: number | undefined; unit: string | undefined; arity: string | null };

/** Updates the answers after the customer types into a field. */
export function enterNumber(
  answers: readonly AnswerNumber[],
  { index, number, unit, arity }: Entry,
): AnswerNumber[] {
  // A single field can't show the upper bound of a price range, so it is dropped.
  const others = isPair(arity) ? answers.filter((each) => each.index !== index) : [];
  return number === undefined ? others : [...others, answer(number, index, unit)];
}

export const changeUnit = (answers: readonly AnswerNumber[], unit: string): AnswerNumber[] =>
  answers.length > 0 ? answers.map((each) => ({ ...each, unit })) : [answer(NO_NUMBER_YET, 0, unit)];

/** A typical price. A bound of 0 means there is none. */
export type PriceRange = { from: number | null; to: number | null };

export const answersOfRange = ({ from, to }: PriceRange, unit: string | undefined): AnswerNumber[] =>
  [from, to].flatMap((number, index) => (number ? [answer(number, index, unit)] : []));

export const isRangeChosen = (answers: readonly AnswerNumber[], range: PriceRange): boolean =>
  [range.from, range.to].every((bound, index) => numberAt(answers, index) === (bound || undefined));

export const printCKat = ({ from, to }: PriceRange): string =>
  [from && `от ${from}`, to && `до ${to}`].filter(Boolean).join(' ');

/** The unit's name in the form that matches the number, or in the plural if there is none. */
export const unitLabel = (unit: string, num: number | undefined): string =>
  getPluralUnit(num === undefined ? { unit, plural: 'five' } : { unit, num });
