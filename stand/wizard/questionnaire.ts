import type { Check, Question as DrawnQuestion } from '../answers.generated';
import type { Context } from '../world';

/** An answer as the app sends it, and gets it back. Which fields there are depends on the type. */
export type GivenAnswer = {
  type: string;
  /** Of a chosen option, and what was written beside it. */
  id?: string;
  input?: string;
  text?: string;
  number?: number;
  /** From 0, where a question has two inputs. */
  index?: number;
  coords?: { lat: number; lon: number };
  /** The address is known well enough to go there. */
  precision?: number;
  isValidCoordinates?: boolean;
  isValidRadius?: boolean;
  /** A file's address on the phone. */
  url?: string;
  fileName?: string;
  fileType?: 'Image' | 'Document';
  /** The address is the server's. */
  isUploaded?: boolean;
  /** Of an option that a search has found. */
  label?: string;
  /** A day like "2026-03-14", and hours like "18:00". */
  date?: string;
  time?: string;
  from?: string;
  to?: string;
  /** A day of the week, and its hours. */
  day?: string;
  slots?: string[];
};

/** What a customer has answered, by the questions' names. */
export type Given = (question: string) => GivenAnswer[];
export type Condition = (given: Given) => boolean;

/** That one of the options was chosen. */
export const chose =
  (question: string, ...options: string[]): Condition =>
  (given) =>
    given(question).some(({ id }) => options.includes(id ?? ''));

/** The phone checks the first three itself; all of them are checked before a slide is left. */
export type Rule = {
  type:
    | 'Required'
    | 'RequiredFreeInput'
    | 'Regexp'
    | 'Min'
    | 'Max'
    | 'MinLength'
    | 'MaxLength'
    | 'MaxCount'
    | 'MaxGteMin';
  message: string;
  limit?: number;
  /** Regular expressions that all have to match. */
  patterns?: string[];
  /** Those beside which something has to be written. */
  options?: string[];
};

export type Question = {
  /** Joins the slide because of an answer. Such a question is never required: the phone may not have got it yet. */
  when?: Condition;
  rules: Rule[];
  draw: (context: Context, common: { id: number; checks: Check[] }) => DrawnQuestion;
};

export type Slide = {
  title: string;
  layout?: 'YandexGeo' | 'GeoTags';
  /** What the slide is about, for statistics. */
  tag?: string;
  /** Skipped unless this holds. */
  when?: Condition;
  questions: Record<string, Question>;
  /** In place of the way back. */
  back?: { label: string; type: string };
  /** An address in another city makes that one the customer's. */
  movesCustomer?: boolean;
  /** Why the slide can't be accepted as it is, although each answer is fine. */
  refuse?: (given: Given) => string | undefined;
};

export type Questionnaire = {
  /** The service that is ordered. Empty when nobody knows which. */
  serviceId: string;
  title: string;
  /** What its questions let one search, separated by commas. */
  lists?: Record<string, string>;
  /** It narrows a listing: each slide is opened on its own, and ends it. */
  isFilter?: boolean;
  slides: Slide[];
};

/** Slides are numbered 10, 20, 30…, and the questions of slide 20 are 21, 22, 23… */
export const slideIdAt = (index: number) => (index + 1) * 10;
export const slideWith = ({ slides }: Questionnaire, id: number | null | undefined): Slide | undefined =>
  slides.find((_slide, index) => slideIdAt(index) === id);
export const questionsOf = ({ questions }: Slide, slideId: number) =>
  Object.entries(questions).map(([name, question], index) => ({ id: slideId + index + 1, name, question }));

export const questionId = ({ slides }: Questionnaire, name: string): number => {
  const index = slides.findIndex(({ questions }) => name in questions);
  const slide = slides[index];
  if (!slide) throw new Error(`No question is called ${name}`);
  return slideIdAt(index) + 1 + Object.keys(slide.questions).indexOf(name);
};
