import { chose, type Questionnaire } from '../questionnaire';
import { address, dayAndTime, files, number, one, search } from '../questions';

export const manicure: Questionnaire = {
  serviceId: '61100',
  title: 'Маникюр',
  slides: [
    {
      title: 'Какой маникюр хотите?',
      questions: {
        kind: one(
          {
            gel: ['С гель-лаком', 'Держится две-три недели'],
            plain: 'Без покрытия',
            extension: ['С наращиванием', 'Если ногти ломкие или короткие'],
            other: { label: 'Другой', write: { placeholder: 'Свой вариант', max: 80 } },
          },
          { required: 'Выберите маникюр', atOnce: true },
        ),
      },
    },
    {
      title: 'Где вам удобно?',
      questions: {
        place: one(
          { home: ['У меня дома', 'Мастер всё привезёт'], master: ['У мастера', 'Обычно дешевле'] },
          { required: 'Выберите место', atOnce: true },
        ),
      },
    },
    {
      title: 'Куда приехать мастеру?',
      layout: 'YandexGeo',
      tag: 'YandexGeo',
      when: chose('place', 'home'),
      questions: { address: address('Ваш адрес', { required: 'Скажите, куда приехать' }) },
    },
    {
      title: 'Куда вам удобно добираться?',
      layout: 'GeoTags',
      tag: 'GeoSuggest',
      when: chose('place', 'master'),
      questions: {
        area: search('Метро или район', {
          from: 'geo/suggest',
          offers: 'geo/tags',
          required: 'Выберите метро или район',
        }),
      },
    },
    {
      title: 'Когда вам удобно?',
      tag: 'DateTime',
      questions: { start: dayAndTime({ title: 'День и время', required: 'Выберите день' }) },
    },
    {
      title: 'Есть фото ногтей, которые нравятся?',
      tag: 'PhotoWishes',
      questions: { photos: files({ most: 3 }) },
    },
    {
      title: 'Сколько готовы заплатить?',
      tag: 'Price',
      questions: {
        price: number(
          { placeholder: 'Сумма', suffix: '₽' },
          { prices: [{ from: 1000 }, { from: 1800, to: 2500 }, { from: 3000 }] },
        ),
      },
    },
  ],
};
