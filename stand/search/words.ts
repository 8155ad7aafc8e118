// Matches the words people type with those used in the catalogue.
import { plain } from '../geo/search';

/** Each line contains synonyms. */
const sameThings = [
  'кран смеситель',
  'засор чистка прочистить труба',
  'туалет унитаз',
  'умывальник раковина',
  'душ душевая',
  'бойлер водонагреватель',
  'протечка течет капает потоп',
  'батарея радиатор',
  'стиралка стиральная',
  'посудомойка посудомоечная',
  'свет проводка розетка',
  'лампа светильник люстра',
  'починить починка ремонт сломался сломалась сломалось работает греется',
  'поменять починить сломался замена',
  'повесить навес',
  'полка полок',
  'замок замка',
  'повесить поставить установка',
  'собрать сборка',
  'диван шкаф кровать мебель',
  'покрасить покраска',
  'обои поклейка',
  'кафель плитка',
  'клининг убраться уборка прибраться',
  'помыть мытье',
  'окно окон',
  'сиделка няня',
  'учитель преподаватель репетитор',
  'егэ огэ экзамен',
  'алгебра геометрия математика',
  'разговорный online онлайн',
  'пение петь вокал',
  'пианино рояль фортепиано',
  'телефон зарядка',
  'такси поездка трансфер',
  'автоинструктор вождение',
  'грузоперевозки газель перевозка переезд',
  'ногти маникюр',
  'фотограф фото фотосессия съемка',
  'компьютер ноутбук комп',
  'wi fi вайфай интернет',
  'сайт лендинг',
  'адвокат юрист',
  'развод раздел',
  'пес щенок собака',
  'кот котенок кошка кошек',
  'погулять выгул прогулка',
  'фитнес тренировка',
];

/** Removed if at least three letters remain, so that "репетитора" and "репетитору" count as the same word. */
const endings =
  /(?<=...)(?:иями|ями|ами|ого|его|ому|ему|ыми|ими|ешь|ить|ать|ов|ев|ей|ой|ий|ый|ая|яя|ое|ее|ые|ие|ую|юю|ом|ем|ам|ям|ах|ях|ых|их|[аеиоуыэюяйь])$/;
export const stemOf = (word: string) => word.replace(endings, '');

export const wordsOf = (text: string): string[] =>
  plain(text)
    .split(/[^\p{L}\d]+/u)
    .filter(Boolean);

/** Without short words such as prepositions, unless there are no others. */
export const typedWords = (text: string): string[] => {
  const all = wordsOf(text);
  const long = all.filter((word) => word.length > 2);
  return long.length > 0 ? long : all;
};

const groups = sameThings.map((line) => wordsOf(line).map(stemOf));

/** The stems of a word's synonyms. */
export const synonymsOf = (word: string): string[] => {
  const stem = stemOf(word);
  return groups.filter((group) => group.includes(stem)).flat();
};
