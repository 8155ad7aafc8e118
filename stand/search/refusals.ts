// Services that can't be ordered.
import type { TolmSubmitValidation } from '../answers.generated';
import { plain } from '../geo/search';

const longest = 100;

/** The code of each reason, and the texts refused for it. One reason has no code. */
const refused: [code: string | null, texts: RegExp][] = [
  ['SPECIAL_GAS_LICENCE', /газов/],
  ['SPECIAL_CASHBOX_LICENCE', /кассов/],
  ['SPECIAL_REPAIR_COUNTER_LICENCE', /(?:ремонт|почин).* счетчик/],
  ['SPECIAL_SETUP_COUNTER_LICENCE', /счетчик/],
  ['DANGEROUS_GOODS', /бензин|взрывчат/],
  ['SPECIAL_LICENCE', /лифт/],
  ['DEFAULT_SERVICE_FORBIDDEN_ERROR', /гадани|гадалк/],
  ['PSYCHOLOGY', /психиатр/],
  ['TRY_ANOTHER_SERVICE', /стоматолог/],
  ['BABY_SITTERS', /^нян[яюи]$/],
  [null, /^неизвестная услуга$/],
];

export function validate(term: string): TolmSubmitValidation {
  if (term.length > longest)
    return { success: false, errors: ['Слишком длинный запрос'], errorCode: 'TEXT_TOO_LONG' };
  const text = plain(term);
  const refusal = refused.find(([, texts]) => texts.test(text));
  if (!refusal) return { success: true, errors: [], errorCode: null };
  const [errorCode] = refusal;
  return { success: false, errors: errorCode ? ['Такую услугу нельзя заказать'] : [], errorCode };
}
