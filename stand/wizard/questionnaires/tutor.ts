import { chose, type Questionnaire } from '../questionnaire';
import { number, one, schedule, search, several, text } from '../questions';

export const tutor: Questionnaire = {
  serviceId: '40100',
  title: 'Репетитор по математике',
  lists: {
    topics:
      'Счёт в уме, Дроби, Проценты, Уравнения, Задачи на движение, Геометрия, Тригонометрия, Производная, Логарифмы, Вероятность, Таблица умножения, Степени и корни, Графики функций, Неравенства, Системы уравнений, Векторы, Стереометрия, Интегралы, Матрицы, Комбинаторика, Подготовка к ОГЭ, Подготовка к ЕГЭ, Олимпиады',
  },
  slides: [
    {
      title: 'Кому нужен репетитор?',
      questions: {
        pupil: one(
          {
            child: 'Дошкольнику',
            school: 'Школьнику',
            student: 'Студенту',
            adult: ['Взрослому', 'Для работы или для себя'],
          },
          { required: 'Скажите, кто будет заниматься' },
        ),
        grade: number(
          { placeholder: 'От 1 до 11' },
          {
            title: 'В каком классе?',
            phrase: (grade) => `${grade}-й класс`,
            when: chose('pupil', 'school'),
            rules: [
              { type: 'Min', limit: 1, message: 'Классы начинаются с первого' },
              { type: 'Max', limit: 11, message: 'Классов всего одиннадцать' },
            ],
          },
        ),
      },
    },
    {
      title: 'С чем помочь?',
      layout: 'GeoTags',
      questions: {
        topics: search('Тема или экзамен', {
          from: 'topics',
          required: 'Выберите хотя бы одну тему',
          rules: [
            {
              type: 'MaxCount',
              limit: 12,
              message: 'Начните с двенадцати тем, остальное обсудите на занятии',
            },
          ],
        }),
      },
    },
    {
      title: 'Где заниматься?',
      questions: {
        place: several(
          { remote: ['Онлайн', 'По видеосвязи'], home: 'У меня дома', tutor: 'У репетитора' },
          { required: 'Выберите хотя бы один вариант' },
        ),
      },
    },
    {
      title: 'Где вам удобно встретиться?',
      layout: 'GeoTags',
      tag: 'GeoSuggest',
      when: chose('place', 'home', 'tutor'),
      questions: {
        area: search('Метро или район', {
          from: 'geo/suggest',
          offers: 'geo/tags',
          required: 'Выберите метро или район',
        }),
      },
    },
    {
      title: 'В какие дни заниматься?',
      tag: 'Schedule',
      questions: { lessons: schedule({ from: 8, to: 22, hours: 2, required: 'Отметьте хотя бы один день' }) },
    },
    {
      title: 'Время и оплата',
      tag: 'Price',
      questions: {
        length: number(
          { placeholder: 'Например, 1' },
          {
            title: 'Сколько длится занятие?',
            phrase: (length) => `занятие ${length}`,
            units: ['hour', 'minute'],
            rules: [{ type: 'Max', limit: 180, message: 'Больше трёх часов подряд заниматься тяжело' }],
          },
        ),
        price: number(
          { placeholder: 'Сумма', suffix: '₽' },
          {
            title: 'Сколько готовы платить за час?',
            phrase: (price) => `${price} в час`,
            prices: [{ from: 700 }, { from: 1000, to: 1500 }, { from: 2000 }],
          },
        ),
      },
    },
    {
      title: 'Что ещё важно знать?',
      tag: 'Wishes',
      questions: { wishes: text('Например, скоро контрольная', { multiline: true }) },
    },
  ],
};
