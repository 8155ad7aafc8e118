/** The label of a unit: a single string for every number, or its plural forms. */
export type WizardUnitLabels =
  | string
  | {
      /** For 1, 21, 31… */
      one: string;
      /** For 2 to 4, 22 to 24… */
      two: string;
      /** For 0, 5 to 20, 25 to 30… */
      five: string;
      /** The accusative form: "за минуту". */
      for?: string;
      /** The full word, if the other forms are abbreviated. */
      long?: string;
    };
type PluralForm = 'one' | 'two' | 'five' | 'for' | 'long';

export const UNITS = {
  SRV: 'srv',
  PC: 'pc',
  MINUTE: 'minute',
  METER: 'meter',
  RUNNINGMETER: 'runningMeter',
  SQUAREMETER: 'squareMeter',
  KG: 'kg',
  MONTH: 'month',
  DAY: 'day',
  WEEK: 'week',
  HOUR: 'hour',
  TON: 'ton',
  PERSON: 'person',
  ARE: 'are',
  MILLILITER: 'milliliter',
  CUBICMETER: 'cubicMeter',
  MILLIMETER: 'millimeter',
  YEARSOLD: 'yearsOld',
  LITER: 'liter',
  KVT: 'kvt',
  SQUARESM: 'squareSm',
  SM: 'sm',
  KM: 'km',
  G: 'g',
  FLOOR: 'floor',
  SEC: 'sec',
  SCREEN: 'screen',
  SIGN: 'sign',
  PAGE: 'page',
  RUB: 'rub',
} as const;

export const WIZARD_UNITS: Readonly<Record<string, WizardUnitLabels>> = {
  srv: { one: 'усл', two: 'усл', five: 'усл', long: 'услугу' },
  pc: { one: 'шт', two: 'шт', five: 'шт', long: 'штуку' },
  minute: { one: 'минута', two: 'минуты', five: 'минут', for: 'минуту' },
  meter: 'м',
  runningMeter: { one: 'пог.м', two: 'пог.м', five: 'пог.м', long: 'погонный метр' },
  squareMeter: 'м²',
  kg: 'кг',
  month: { one: 'месяц', two: 'месяца', five: 'месяцев' },
  day: { one: 'день', two: 'дня', five: 'дней' },
  week: { one: 'неделя', two: 'недели', five: 'недель', for: 'неделю' },
  hour: { one: 'час', two: 'часа', five: 'часов', for: 'час' },
  ton: 'т',
  person: { one: 'человек', two: 'человека', five: 'человек', for: 'человека' },
  are: { one: 'сотка', two: 'сотки', five: 'соток', for: 'сотку' },
  milliliter: 'мл',
  cubicMeter: 'м³',
  millimeter: 'мм',
  yearsOld: { one: 'год', two: 'года', five: 'лет' },
  liter: { one: 'литр', two: 'литра', five: 'литров' },
  kvt: 'кВт',
  squareSm: 'см²',
  sm: 'см',
  km: 'км',
  g: 'г',
  floor: { one: 'этаж', two: 'этажа', five: 'этажей' },
  sec: { one: 'секунда', two: 'секунды', five: 'секунд', for: 'секунду' },
  screen: { one: 'экран', two: 'экрана', five: 'экранов' },
  sign: { one: 'знак', two: 'знака', five: 'знаков' },
  page: { one: 'страница', two: 'страницы', five: 'страниц', for: 'страницу' },
  rub: 'руб.',
};

/** Units that a customer can switch to. */
export const WIZARD_UNITS_ENUMS: readonly string[] = Object.values(UNITS).filter(
  (unit) => unit !== UNITS.SRV,
);

/** Labels with a superscript, as encoded in HTML. */
export const UNITS_RAW_FORMAT = { 'см²': 'см&#178;', 'м²': 'м&#178;', 'м³': 'м&#179;' } as const;

/**
 * Chooses the plural form for a number. Unlike everywhere else in the app, a fraction is treated like the whole
 * numbers around it, because that is how the server writes an order's summary.
 */
export function plural(n: number, one: string, two: string, five: string): string {
  const lastTwo = Math.abs(n) % 100;
  if (lastTwo >= 5 && lastTwo <= 20) return five;
  const last = lastTwo % 10;
  if (last === 1) return one;
  return last >= 2 && last <= 4 ? two : five;
}

const labelsOf = (unit: string): WizardUnitLabels | undefined =>
  Object.hasOwn(WIZARD_UNITS, unit) ? WIZARD_UNITS[unit] : undefined;

export function getPluralUnit({
  unit,
  num = 1,
  plural: form,
}: {
  unit: string;
  num?: number;
  plural?: PluralForm;
}): string {
  const labels = labelsOf(unit);
  if (labels === undefined || typeof labels === 'string') return labels ?? '';
  return form ? (labels[form] ?? '') : plural(num, labels.one, labels.two, labels.five);
}

/** The label in the first of these forms that exists for the unit. */
function getLabel(unit: string, ...forms: PluralForm[]): string {
  for (const form of forms) {
    const label = getPluralUnit({ unit, plural: form });
    if (label) return label;
  }
  return '';
}

export const getUnitFirstLabel = (unit: string): string => getLabel(unit, 'one');
export const getUnitForLabel = (unit: string): string => getLabel(unit, 'for', 'one');
export const getUnitLongLabel = (unit: string): string => getLabel(unit, 'long', 'for');
