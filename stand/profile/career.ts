// A specialist's education, experience and other background.
import { chance, pickSome } from '../chance';
import { dayOf } from '../dates';
import type { Specialist } from './specialists';
import { trades } from './trades';

const merits = [
  'Победа в городском конкурсе профессий',
  'Благодарность благотворительного фонда',
  'Выступление на профессиональной выставке',
  'Звание «Наставник года»',
];
const extras = [
  'Своя машина',
  'Свободный английский',
  'Чек после оплаты',
  'Договор до начала работы',
  'Без выходных',
  'Оплата картой или наличными',
];

type Row = [title: string, year?: string];

/** Some rows may be missing. If the specialist is verified, their diplomas are confirmed. */
export function careerOf({ id, trade, gender, experienceYears, isVerified }: Specialist, now: number) {
  if (experienceYears === 0) return [];
  const { school, job } = trades[trade];
  const thisYear = Number(dayOf(now).slice(0, 4));
  const start = thisYear - experienceYears;
  const alone = start + Math.floor(chance(id, 'alone') * 0.6 * experienceYears);
  const some = (items: string[]) => pickSome(items, Math.floor(chance(id, items[0]!) * 4), id, 'career');
  const tables: Record<string, Row[]> = {
    Образование:
      gender === 'ANY' || chance(id, 'school') < 0.2
        ? []
        : [
            [school, `${start}`],
            ...(alone > start ? [['Курсы повышения квалификации', `${alone}`] satisfies Row] : []),
          ],
    Опыт:
      gender === 'ANY'
        ? [['Свой коллектив', `с ${start}`]]
        : [
            ['Частная практика', `с ${alone}`],
            ...(alone > start ? [[job, `${start}–${alone}`] satisfies Row] : []),
          ],
    Достижения: (experienceYears < 5 ? [] : some(merits)).map((title) => [
      title,
      `${alone + Math.floor(chance(id, title) * (thisYear - alone))}`,
    ]),
    'Дополнительная информация': some(extras).map((title) => [title]),
  };
  return Object.entries(tables).map(([title, rows]) => ({
    title,
    data: rows.map(([entry, year], index) => ({
      id: `${id}-${title}-${index}`,
      title: entry,
      year,
      verification:
        title === 'Образование' && index === 0 && isVerified
          ? { isVerified, comment: 'Диплом проверен' }
          : null,
    })),
  }));
}
