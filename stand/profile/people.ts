// The names of fictional people.
import { chance, pick } from '../chance';
import type { TradeName } from './trades';

/** ANY is a company, which consists of several people. */
export type Gender = 'MALE' | 'FEMALE' | 'ANY';
const genders: Gender[] = ['MALE', 'FEMALE', 'ANY'];

/** Chooses a form of a word. Braces contain the forms in the order of the genders: "рад{|а|ы}". */
export const inForm = (text: string, gender: Gender): string =>
  text.replace(/\{(.*?)\}/g, (_, forms: string) => forms.split('|')[genders.indexOf(gender)] ?? '');

const words = (text: string) => text.split(' ');

/** First names are combined with surnames and patronymics of the same origin. */
const slavic = {
  MALE: words(
    'Александр Алексей Андрей Антон Артём Борис Вадим Василий Виктор Владимир Геннадий Глеб Григорий Денис Дмитрий Евгений Егор Иван Игорь Илья Кирилл Константин Леонид Максим Матвей Михаил Никита Николай Олег Павел Пётр Роман Семён Сергей Станислав Степан Юрий Ярослав',
  ),
  FEMALE: words(
    'Александра Алина Алла Анастасия Ангелина Валентина Валерия Вера Вероника Виктория Галина Дарья Евгения Екатерина Елена Елизавета Жанна Зоя Инна Ирина Кристина Ксения Лариса Лидия Людмила Маргарита Марина Мария Надежда Наталья Нина Оксана Ольга Полина Светлана София Тамара Татьяна Юлия Яна',
  ),
  surnames: words(
    'Авдеев Белов Бобров Воронин Голубев Громов Данилов Ершов Жуков Зимин Зуев Калинин Киселёв Ковальчук Комаров Котов Кравец Крылов Лаптев Лебедев Лунин Мартынов Мельник Носов Панин Платонов Рогов Рябинин Савельев Седов Синицын Соболев Сорока Тарасов Тихонов Ткаченко Уваров Фомин Чайкин Шевчук Щукин Яковлев',
  ),
  fathers: words(
    'Александров Алексеев Андреев Борисов Викторов Иванов Михайлов Николаев Олегов Павлов Петров Романов Сергеев Степанов',
  ),
};
const other: typeof slavic = {
  MALE: words('Азат Алишер Арсен Артур Давид Ильдар Карен Марат Рамиль Руслан Рустам Тигран Тимур'),
  FEMALE: words('Айгуль Алсу Гузель Диана Динара Диляра Зарина Камила Лейла Мадина Нана Сабина Эльмира'),
  surnames: words(
    'Абрамян Ахметов Валеев Галеев Гогуа Исмаилов Каримов Мамедов Мирзоян Назаров Рахимов Саркисян Умаров Хасанов Юсупов',
  ),
  fathers: [],
};

/** The same ID always gives the same person. */
export function nameOf(id: string, gender: 'MALE' | 'FEMALE') {
  const { surnames, fathers, ...names } = chance(id, 'origin') < 0.85 ? slavic : other;
  const name = pick(names[gender], id, 'name');
  const isOfficial = fathers.length > 0 && chance(id, 'father') < 0.3;
  return {
    name: isOfficial ? inForm(`${name} ${pick(fathers, id)}{ич|на}`, gender) : name,
    surname: pick(surnames, id, 'surname').replace(/([оеё]в|[иы]н)$/, gender === 'MALE' ? '$1' : '$1а'),
  };
}

export const companies: [TradeName, string][] = [
  ['cleaner', 'Служба уборки «Солнечный дом»'],
  ['plumber', 'Аварийная сантехническая служба «Сухо и тепло» на севере Москвы'],
  ['mover', 'Переезд без забот'],
  ['lawyer', 'Юридическое бюро «Громов, Лаптева и партнёры»'],
  ['appliances', 'Мастерская «Вторая жизнь»'],
  ['teacher', 'Центр подготовки к школе и экзаменам «Пятёрка с плюсом»'],
  ['translator', 'Бюро переводов «Между строк»'],
  ['vet', 'Ветеринарная помощь на дому «Хвост трубой»'],
  ['finisher', 'Ремонт семьи Тихоновых'],
  ['photographer', 'Фотостудия «Северный свет»'],
  ['electrician', 'Городские электрики'],
  ['driver', 'Школа спокойного вождения'],
];
