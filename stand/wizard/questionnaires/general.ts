import { chose, type Questionnaire } from '../questionnaire';
import { address, days, files, number, one, text } from '../questions';

/** Used for all services without their own questions. */
export const general: Omit<Questionnaire, 'serviceId' | 'title'> = {
  slides: [
    {
      title: 'Что нужно сделать?',
      questions: {
        task: text('Расскажите своими словами', {
          multiline: true,
          required: 'Напишите хотя бы пару слов',
        }),
      },
    },
    {
      title: 'Где удобно встретиться?',
      questions: {
        place: one(
          { client: 'У меня', specialist: 'У специалиста', remote: 'Дистанционно' },
          { required: 'Выберите, где удобно' },
        ),
      },
    },
    {
      title: 'Куда приехать?',
      layout: 'YandexGeo',
      tag: 'YandexGeo',
      when: chose('place', 'client'),
      questions: { address: address('Куда приехать', { required: 'Скажите, куда приехать' }) },
    },
    { title: 'Когда удобно?', tag: 'DatePreset', questions: { days: days({ required: 'Выберите день' }) } },
    {
      title: 'Сколько готовы заплатить?',
      tag: 'Price',
      questions: { budget: number({ placeholder: 'Сумма', suffix: '₽' }) },
    },
    { title: 'Есть что показать?', tag: 'Photo', questions: { photos: files({ documents: true }) } },
  ],
};
