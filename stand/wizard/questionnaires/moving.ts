import { chose, type Questionnaire } from '../questionnaire';
import { address, dayAndTime, files, info, number, numberRange, one, several } from '../questions';

const isHeavy = chose('things', 'piano');
const byThemselves = chose('helpers', 'nobody');

export const moving: Questionnaire = {
  serviceId: '52000',
  title: 'Квартирный переезд',
  slides: [
    {
      title: 'Что перевозим?',
      questions: {
        things: several(
          {
            boxes: {
              label: 'Коробки',
              write: { prefix: 'Коробки', placeholder: 'сколько?', suffix: 'шт.', number: true },
            },
            furniture: ['Мебель', 'Диван, кровать, шкафы'],
            appliances: ['Технику', 'Холодильник, стиральную машину'],
            piano: 'Пианино',
            other: { label: 'Другое', write: { placeholder: 'Что-то ещё', max: 100 } },
          },
          { required: 'Отметьте, что поедет' },
        ),
      },
    },
    {
      title: 'Откуда забрать вещи?',
      answerTitle: 'Откуда забрать',
      layout: 'YandexGeo',
      tag: 'YandexGeo',
      movesCustomer: true,
      questions: { from: address('Откуда забрать вещи', { required: 'Скажите, откуда забрать вещи' }) },
    },
    {
      title: 'Куда их привезти?',
      layout: 'YandexGeo',
      tag: 'YandexGeoDelivery',
      questions: { to: address('Куда привезти вещи', { required: 'Скажите, куда привезти вещи' }) },
    },
    {
      title: 'Как выносить вещи?',
      questions: {
        floor: number(
          { placeholder: 'Например, 5' },
          { title: 'Какой этаж?', phrase: (floor) => `${floor}-й этаж`, required: 'Укажите этаж' },
        ),
        lift: one(
          { big: 'Грузовой лифт', small: 'Только пассажирский лифт', none: 'Лифта нет' },
          { title: 'Есть ли лифт?', required: 'Скажите, есть ли лифт' },
        ),
        stairs: info('Без лифта выйдет дольше и дороже: за этаж обычно доплачивают.', {
          when: chose('lift', 'none'),
          color: 'black',
        }),
      },
    },
    {
      title: 'Кто понесёт вещи?',
      questions: {
        helpers: one(
          {
            two: 'Два грузчика',
            four: ['Четыре грузчика', 'Если много мебели'],
            nobody: ['Справимся сами', 'Нужна только машина'],
          },
          { required: 'Выберите, кто понесёт вещи' },
        ),
      },
      refuse: (given) =>
        isHeavy(given) && byThemselves(given)
          ? 'Пианино весит больше двухсот килограммов. Возьмите хотя бы двух грузчиков'
          : undefined,
    },
    {
      title: 'Когда переезжаете?',
      tag: 'DateTime',
      questions: {
        start: dayAndTime({ title: 'Когда подать машину?', required: 'Выберите день' }),
      },
    },
    {
      title: 'Покажите вещи',
      tag: 'Photo',
      questions: { photos: files({ most: 10 }) },
    },
    {
      title: 'Сколько готовы заплатить?',
      tag: 'Price',
      questions: {
        price: numberRange(
          { placeholder: 'От', suffix: '₽' },
          { placeholder: 'До', suffix: '₽' },
          {
            prices: [{ from: 5000 }, { from: 8000, to: 12000 }, { from: 15000 }],
            rules: [{ type: 'MaxGteMin', message: 'Вторая сумма должна быть больше первой' }],
          },
        ),
      },
    },
  ],
};
