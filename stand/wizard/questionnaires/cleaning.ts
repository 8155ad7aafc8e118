import { NBSP, plural } from '@core/russian';
import { chose, type Questionnaire } from '../questionnaire';
import { address, dayAndTime, info, number, one, several, text } from '../questions';

/** Adds the form for 1, 2 or 5. */
const counted =
  (...forms: [string, string, string]) =>
  (count: string) =>
    count + NBSP + plural(Number(count), ...forms);

export const cleaning: Questionnaire = {
  serviceId: '31000',
  title: 'Уборка квартиры',
  slides: [
    {
      title: 'Какая нужна уборка?',
      questions: {
        kind: one(
          {
            usual: ['Обычная уборка', 'Пыль, полы, кухня и ванная'],
            general: ['Генеральная уборка', 'Ещё шкафы, плитка и труднодоступные места'],
            repair: ['Уборка после ремонта', 'Строительная пыль, следы краски и клея'],
          },
          { required: 'Выберите, какая уборка нужна' },
        ),
      },
    },
    {
      title: 'Какая у вас квартира?',
      questions: {
        area: number(
          { placeholder: 'Можно примерно', suffix: 'м²' },
          {
            title: 'Площадь',
            required: 'Укажите площадь, хотя бы примерно',
            rules: [
              { type: 'Min', limit: 8, message: 'Это меньше самой маленькой комнаты. Проверьте число' },
              { type: 'Max', limit: 400, message: 'Один человек столько не уберёт. Укажите часть квартиры' },
            ],
          },
        ),
        bathrooms: number(
          { placeholder: 'Например, 1' },
          { title: 'Сколько санузлов?', phrase: counted('санузел', 'санузла', 'санузлов') },
        ),
      },
    },
    {
      title: 'Что ещё сделать?',
      questions: {
        extras: several({
          windows: 'Помыть окна',
          fridge: { label: 'Помыть холодильник внутри', tip: 'Разморозьте его накануне' },
          ironing: 'Погладить бельё',
          other: { label: 'Другое', write: { placeholder: 'Что-то ещё', max: 100 } },
          nothing: { label: 'Больше ничего', alone: true },
        }),
        windows: number(
          { placeholder: 'Например, 3' },
          {
            title: 'Сколько окон?',
            phrase: counted('окно', 'окна', 'окон'),
            when: chose('extras', 'windows'),
          },
        ),
      },
    },
    {
      title: 'Куда приехать?',
      layout: 'YandexGeo',
      tag: 'YandexGeo',
      questions: { address: address('Где убрать', { required: 'Скажите, куда приехать' }) },
    },
    {
      title: 'Когда начать?',
      tag: 'DateTime',
      questions: {
        start: dayAndTime({
          title: 'День и время',
          dayTitle: 'В какой день убрать?',
          timeTitle: 'В котором часу начать?',
          required: 'Выберите день',
        }),
      },
    },
    {
      title: 'Что ещё важно знать?',
      tag: 'Wishes',
      questions: {
        supplies: info('Средства и тряпки специалист привезёт с собой.'),
        wishes: text('Например, дома кошка', { multiline: true }),
      },
    },
  ],
};
