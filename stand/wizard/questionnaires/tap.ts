import type { Questionnaire } from '../questionnaire';
import { address, days, files, one, text } from '../questions';

export const tap: Questionnaire = {
  serviceId: '22101',
  title: 'Починить смеситель',
  slides: [
    {
      title: 'Что случилось со смесителем?',
      questions: {
        trouble: one(
          {
            leak: ['Течёт кран', 'Капает из носика или из-под ручки'],
            weak: ['Нет напора', 'Вода идёт слабой струёй'],
            replace: ['Нужно заменить целиком', 'Новый смеситель уже есть'],
            buy: ['Купить и установить новый', 'Специалист привезёт сам'],
            unsure: 'Пока не знаю',
          },
          { required: 'Выберите, что ближе. Подробности можно дописать потом' },
        ),
      },
    },
    {
      title: 'Покажите смеситель',
      tag: 'Photo',
      questions: { photos: files({ documents: true }) },
    },
    {
      title: 'Куда приехать?',
      layout: 'YandexGeo',
      tag: 'YandexGeo',
      questions: { address: address('Куда приехать мастеру', { required: 'Укажите адрес' }) },
    },
    {
      title: 'Когда удобно?',
      tag: 'DatePreset',
      questions: { days: days({ required: 'Выберите день' }) },
    },
    {
      title: 'Что ещё важно знать?',
      tag: 'Wishes',
      questions: { wishes: text('Например, в доме нет лифта', { multiline: true }) },
    },
  ],
};
