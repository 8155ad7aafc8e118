import type { Variant } from './slide';

type Comments = readonly { text: string | null; view: object | null }[] | null;

/** A chosen option. Two of them are the same option if their IDs are equal. */
export type AnswerChoice = {
  id: string;
  label: string | null;
  type: 'AnswerChoice';
  comments: Comments;
  icon?: Variant['icon'];
  /** What the customer typed next to the option. */
  input?: string;
  unit: null;
  icons: readonly { icon: string | null; geoType: string | null }[];
  variantRole: string | null;
};
export type AnswerText = { type: 'AnswerText'; text: string; unit: null };
/**
 * `index` is 1 for the upper bound of a range. If a unit was chosen before a number was entered, the number is -1.
 */
export type AnswerNumber = { type: 'AnswerNumber'; number: number; index: number; unit?: string };
export type AnswerYandexGeo = {
  type: 'AnswerYandexGeo';
  text: string;
  coords: { lat: number; lon: number };
  precision: number;
  isValidCoordinates: boolean;
  isValidRadius: boolean;
  /** Typed manually, after both the search and the map had failed. */
  useForFallback?: true;
};
/** A day such as "2025-05-01", or an empty string if any day suits. `index` is 1 for the end of a range. */
export type AnswerDate = { type: 'AnswerDate'; date: string; index?: number; isAnyDate?: true };
export type AnswerTime = { type: 'AnswerTime'; time: string; index: number };
/** For example from "08:00" to "10:00". */
export type AnswerTimeRange = { type: 'AnswerTimeRange'; from: string; to: string };
/** A weekday with its time slots. An empty list means any time. */
export type AnswerSchedule = { type: 'AnswerSchedule'; day: string; slots: readonly string[] };
/** `url` is the file's address on the device, which identifies it everywhere else. */
export type AnswerFile = {
  type: 'AnswerFile';
  url: string;
  fileName: string;
  fileType: 'Image' | 'Document';
  isUploaded?: boolean;
};
export type AnswerEmail = { type: 'AnswerEmail'; email: string };
export type AnswerPhone = { type: 'AnswerPhone'; phone: string };

/** Sent to the server, which returns it unchanged. */
export type Answer =
  | AnswerChoice
  | AnswerText
  | AnswerNumber
  | AnswerYandexGeo
  | AnswerDate
  | AnswerTime
  | AnswerTimeRange
  | AnswerSchedule
  | AnswerFile
  | AnswerEmail
  | AnswerPhone;
export type AnswerOf<Type extends Answer['type']> = Extract<Answer, { type: Type }>;

/** All answers to a question. An empty list removes its answer. */
export type QuestionAnswers = { questionId: number; answers: readonly Answer[] };

/** The answers on a slide, keyed by question ID. */
export type AnswersByQuestionId = Readonly<Record<string, readonly Answer[]>>;

export const bindAnswers = (questionId: number, answers: readonly Answer[]): QuestionAnswers => ({
  questionId,
  answers,
});

/** Anything that can be chosen: an option of the question, or a suggestion. */
export type ChoiceSource = Pick<Variant, 'id' | 'label' | 'role'> &
  Partial<Pick<Variant, 'icon'>> & { comments: Comments; icons?: AnswerChoice['icons'] | null };

export const answerFromVariant = (variant: ChoiceSource, input?: string): AnswerChoice => ({
  id: variant.id,
  label: variant.label,
  type: 'AnswerChoice',
  comments: variant.comments,
  icon: variant.icon,
  ...(input ? { input } : {}),
  unit: null,
  icons: variant.icons ?? [],
  variantRole: variant.role,
});

export const answersOf = <Type extends Answer['type']>(
  answers: readonly Answer[],
  type: Type,
): AnswerOf<Type>[] => answers.filter((answer): answer is AnswerOf<Type> => answer.type === type);
