import type { Check, Question as DrawnQuestion } from '../answers.generated';
import type { Context } from '../world';

/** An answer as the app sends and receives it. Its fields depend on the type. */
export type GivenAnswer = {
  type: string;
  /** The ID of a chosen option, and the text typed next to it. */
  id?: string;
  input?: string;
  text?: string;
  number?: number;
  /** Chosen by the customer, such as "hour". */
  unit?: string;
  /** 0 or 1, for a question with two inputs. */
  index?: number;
  coords?: { lat: number; lon: number };
  /** These three tell whether the address is precise enough to go there. */
  precision?: number;
  isValidCoordinates?: boolean;
  isValidRadius?: boolean;
  /** The file's address on the phone. */
  url?: string;
  fileName?: string;
  fileType?: 'Image' | 'Document';
  /** The address is on the server. */
  isUploaded?: boolean;
  /** The label of an option found by a search. */
  label?: string;
  /** A day such as "2026-03-14", and a time such as "18:00". */
  date?: string;
  time?: string;
  from?: string;
  to?: string;
  /** A weekday and its hours. */
  day?: string;
  slots?: string[];
};

/** Returns the customer's answers to a question, given its name. */
export type Given = (question: string) => GivenAnswer[];
export type Condition = (given: Given) => boolean;

/** True if one of these options was chosen. */
export const chose =
  (question: string, ...options: string[]): Condition =>
  (given) =>
    given(question).some(({ id }) => options.includes(id ?? ''));

/** The phone checks the first three itself. All of them are checked before the customer can leave a slide. */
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
  /** Regular expressions, all of which must match. */
  patterns?: string[];
  /** The options that require a text. */
  options?: string[];
};

export type Question = {
  /**
   * The question only appears after a certain answer. It is never required, because the phone may not have received
   * it yet.
   */
  when?: Condition;
  rules: Rule[];
  /** Adds to the answer what it needs without its question. In a summary, "7" becomes "7-й класс". */
  phrase?: (answer: string) => string;
  draw: (context: Context, common: { id: number; checks: Check[] }) => DrawnQuestion;
};

export type Slide = {
  title: string;
  layout?: 'YandexGeo' | 'GeoTags';
  /** The subject of the slide, for analytics. */
  tag?: string;
  /** The title of its answer in a summary. By default, it depends on the tag, or is the slide's own title. */
  answerTitle?: string;
  /** The slide is skipped unless this is true. */
  when?: Condition;
  questions: Record<string, Question>;
  /** An address in another city changes the customer's city. */
  movesCustomer?: boolean;
  /** The reason why the slide can't be accepted, although each answer on its own is valid. */
  refuse?: (given: Given) => string | undefined;
};

export type Questionnaire = {
  /** The service being ordered. Empty if unknown. */
  serviceId: string;
  title: string;
  /** Lists that its questions can search, separated by commas. */
  lists?: Record<string, string>;
  /** The questionnaire filters a listing: each slide is opened separately, and is also the last one. */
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
