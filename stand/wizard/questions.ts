// Functions that create each type of question for questionnaires.
import type { Variant } from '../answers.generated';
import { dayOf } from '../dates';
import { areaOf, centreOf } from '../geo/addresses';
import { cities } from '../geo/cities';
import { findCity } from '../geo/geoAnswers';
import type { Context } from '../world';
import type { Question, Rule } from './questionnaire';

/** Settings shared by all types of questions. */
type Settings = Pick<Question, 'when' | 'phrase'> & {
  title?: string;
  /** Makes the question required. This is the error message if it isn't answered. */
  required?: string;
  rules?: Rule[];
};

const rulesOf = ({ required, rules = [] }: Settings): Rule[] => [
  ...(required ? [{ type: 'Required' as const, message: required }] : []),
  ...rules,
];
const commonOf = (settings: Settings) => ({
  when: settings.when,
  phrase: settings.phrase,
  rules: rulesOf(settings),
});

/** A text without a question. */
export const info = (
  text: string,
  { color = 'gray', ...settings }: Settings & { color?: string } = {},
): Question => ({
  ...commonOf(settings),
  draw: (_context, common) => ({
    __typename: 'QuestionInfo',
    ...common,
    type: 'Info',
    title: settings.title,
    text,
    format: 'Plain',
    view: { isAdditional: Boolean(settings.when), color },
  }),
});

export const text = (
  placeholder: string,
  {
    multiline = false,
    personal = false,
    ...settings
  }: Settings & { multiline?: boolean; personal?: boolean } = {},
): Question => ({
  ...commonOf(settings),
  draw: (_context, common) => ({
    __typename: 'QuestionText',
    ...common,
    type: 'Text',
    title: settings.title,
    multiline,
    hasPersonalData: personal,
    view: { placeholder, isAdditional: Boolean(settings.when) },
  }),
});

/** A text field for an option. The phone shows it instead of the option's name. */
type FreeEntry = { placeholder: string; number?: boolean; prefix?: string; suffix?: string; max?: number };
type Option =
  | string
  | [label: string, comment: string]
  | {
      label: string;
      comment?: string;
      /** A comment that only appears once the option is chosen. */
      tip?: string;
      write?: FreeEntry;
      /** Can't be combined with other options. */
      alone?: boolean;
    };

function variantOf([id, option]: [string, Option]): Variant {
  const { label, comment, tip, write, alone } =
    typeof option === 'string'
      ? { label: option }
      : Array.isArray(option)
        ? { label: option[0], comment: option[1] }
        : option;
  return {
    id,
    label,
    comments: [
      ...(comment ? [{ text: comment, view: { tooltip: false } }] : []),
      ...(tip ? [{ text: tip, view: { tooltip: true } }] : []),
    ],
    view: {
      isFreeEntry: Boolean(write),
      placeholder: write?.placeholder,
      freeEntryType: write?.number ? 'number' : 'text',
      prefix: write?.prefix,
      suffix: write?.suffix,
      disableOtherVariants: Boolean(alone),
    },
    options: { maxFreeEntryTextLength: write?.max },
  };
}

/** A text is required if the chosen option has a field for it, and must not be too long. */
function writingRules(options: Record<string, Option>): Rule[] {
  const written = Object.entries(options).flatMap(([id, option]) =>
    typeof option === 'object' && 'write' in option && option.write ? [{ id, ...option.write }] : [],
  );
  if (written.length === 0) return [];
  return [
    { type: 'RequiredFreeInput', message: 'Напишите, что именно', options: written.map(({ id }) => id) },
    {
      type: 'MaxLength',
      limit: Math.min(...written.map(({ max = Infinity }) => max)),
      message: 'Сократите текст. Остальное обсудите со специалистом',
    },
  ];
}

type ChoiceSettings = Settings & {
  /** A single tap submits the slide. */
  atOnce?: boolean;
};
const choice =
  (arity: 'Single' | 'Multi') =>
  (options: Record<string, Option>, { atOnce = false, ...settings }: ChoiceSettings = {}): Question => ({
    ...commonOf(settings),
    rules: [...rulesOf(settings), ...writingRules(options)],
    draw: (_context, common) => ({
      __typename: 'QuestionChoice',
      ...common,
      type: 'Choice',
      title: settings.title,
      arity,
      variants: Object.entries(options).map(variantOf),
      view: { isAdditional: Boolean(settings.when), widget: 'List' },
      options: { autoSubmit: atOnce },
    }),
  });
export const one = choice('Single');
export const several = choice('Multi');

type SearchSettings = Settings & {
  /** The names of lists (see `lists.ts`): for search results, and for suggestions before anything is typed. */
  from: string;
  offers?: string;
};
/** Lets the customer choose several items from a long list that the server searches. */
export const search = (
  placeholder: string,
  { from, offers = from, ...settings }: SearchSettings,
): Question => ({
  ...commonOf(settings),
  draw: (_context, common) => ({
    __typename: 'QuestionChoice',
    ...common,
    type: 'Choice',
    title: settings.title,
    arity: 'Multi',
    source: 'Suggest',
    datasource: from,
    tagsDatasource: offers,
    variants: [],
    view: { isAdditional: Boolean(settings.when), widget: 'Suggest', placeholder },
    options: { maxTextLengthOnSourceSuggest: 60 },
  }),
});

type NumberInput = { placeholder?: string; prefix?: string; suffix?: string };
type NumberSettings = Settings & {
  /** The units to choose from. */
  units?: string[];
  /** Typical prices, each with a lower limit, an upper limit, or both. */
  prices?: { from?: number; to?: number }[];
};
const numberQuestion = (
  arity: 'Single' | 'Pair',
  inputs: NumberInput[],
  { units = [], prices = [], ...settings }: NumberSettings,
): Question => ({
  ...commonOf(settings),
  draw: (_context, common) => ({
    __typename: 'QuestionNumber',
    ...common,
    type: 'Number',
    title: settings.title,
    arity,
    units,
    view: { isAdditional: Boolean(settings.when) },
    views: inputs.map((input, index) => ({ index, ...input })),
    options: { questionCkats: prices.map((range) => ({ ...range, currency: '₽' })) },
  }),
});
export const number = (input: NumberInput, settings: NumberSettings = {}): Question =>
  numberQuestion('Single', [input], settings);
export const numberRange = (from: NumberInput, to: NumberInput, settings: NumberSettings = {}): Question =>
  numberQuestion('Pair', [from, to], settings);

const dateQuestion = (
  fields: { layout?: string; arity?: string; inputs?: string[] },
  settings: Settings,
): Question => ({
  ...commonOf(settings),
  draw: ({ world }, common) => ({
    __typename: 'QuestionDate',
    ...common,
    type: 'Date',
    title: settings.title,
    arity: fields.arity,
    view: { isAdditional: Boolean(settings.when), minDate: dayOf(world.clock.now()), layout: fields.layout },
    views: fields.inputs?.map((placeholder, index) => ({ index, placeholder })),
  }),
});
/** Today, tomorrow, this week, or days from a calendar. */
export const days = (settings: Settings = {}): Question =>
  dateQuestion({ layout: 'ChoiceWithCalendar', arity: 'Multi' }, settings);
/** A first and a last day. */
export const period = (first: string, last: string, settings: Settings = {}): Question =>
  dateQuestion({ arity: 'Pair', inputs: [first, last] }, settings);

/** The titles of the calendar and of the list of hours. */
type TimeSettings = Settings & { dayTitle?: string; timeTitle?: string };
/** A day and suitable hours. */
export const dayAndTime = ({ dayTitle, timeTitle, ...settings }: TimeSettings = {}): Question => ({
  ...commonOf(settings),
  draw: ({ world }, common) => ({
    __typename: 'QuestionDateTime',
    ...common,
    type: 'DateTime',
    title: settings.title,
    arity: 'Single',
    view: {
      isAdditional: Boolean(settings.when),
      minDate: dayOf(world.clock.now()),
      datePickText: dayTitle,
      timePickText: timeTitle,
    },
    options: { dateType: 'dateStart' },
  }),
});

const week = [
  ['mo', 'Пн', 'Понедельник'],
  ['tu', 'Вт', 'Вторник'],
  ['we', 'Ср', 'Среда'],
  ['th', 'Чт', 'Четверг'],
  ['fr', 'Пт', 'Пятница'],
  ['sa', 'Сб', 'Суббота'],
  ['su', 'Вс', 'Воскресенье'],
] as const;
const clockTime = (hour: number) => `${hour}`.padStart(2, '0') + ':00';

type ScheduleSettings = Settings & { from?: number; to?: number; hours?: number };
/** Weekdays, each with its hours. */
export const schedule = ({ from = 8, to = 22, hours = 2, ...settings }: ScheduleSettings = {}): Question => ({
  ...commonOf(settings),
  draw: (_context, common) => ({
    __typename: 'QuestionSchedule',
    ...common,
    type: 'Schedule',
    title: settings.title,
    days: week.map(([id, shortName, fullName]) => ({ id, shortName, fullName })),
    slots: Array.from({ length: Math.floor((to - from) / hours) }, (_slot, index) => {
      const start = clockTime(from + index * hours);
      const end = clockTime(from + (index + 1) * hours);
      return { start, end, text: start, fullText: `${start}-${end}` };
    }),
    options: { interval: `${hours}`, min: `${from}`, max: `${to}` },
  }),
});

type FilesSettings = Settings & { most?: number; megabytes?: number; documents?: boolean };
export const files = ({
  most = 5,
  megabytes = 10,
  documents = false,
  ...settings
}: FilesSettings = {}): Question => ({
  ...commonOf(settings),
  draw: (_context, common) => ({
    __typename: 'QuestionFile',
    ...common,
    type: 'File',
    title: settings.title,
    maxCountFiles: most,
    maxFileSizeMB: megabytes,
    maxFilesSizeMB: most * megabytes,
    allowedFormats: ['image/jpeg', 'image/png', 'image/heic', ...(documents ? ['application/pdf'] : [])],
    fileTypes: documents ? ['Image', 'Document'] : ['Image'],
  }),
});

/** The addresses of the customer's earlier orders. */
export const recentAddresses = ({ world, customer }: Context) =>
  world.orders
    .filter(({ customerId }) => customerId === customer?.id)
    .flatMap(({ address: street, cityId, coordinates }) => {
      if (!coordinates) return [];
      const city = cities.find(({ id }) => id === cityId)!;
      return { coords: coordinates, precision: 100, text: `${areaOf(city)}, ${street}` };
    });

/** An address on the map. */
export const address = (
  label: string,
  { placeholder, ...settings }: Settings & { placeholder?: string } = {},
): Question => ({
  ...commonOf(settings),
  draw: (context, common) => {
    const city = cities.find(({ id }) => id === context.customer?.cityId);
    const centre = city && centreOf(city);
    return {
      __typename: 'QuestionYandexGeo',
      ...common,
      type: 'YandexGeo',
      title: settings.title,
      text: label,
      hasPersonalData: true,
      maxAddressRadius: '300',
      boundedByCoords: centre && {
        lowerCorner: [centre.lat - 0.3, centre.lon - 0.5],
        upperCorner: [centre.lat + 0.3, centre.lon + 0.5],
      },
      view: { placeholder },
      geoCity: findCity(city?.id ?? null),
      recentAddresses: recentAddresses(context),
    };
  },
});
