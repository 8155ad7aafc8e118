import { chose, type Questionnaire } from '../questionnaire';
import { days, files, info, numberRange, one, search, text } from '../questions';

export const lawyer: Questionnaire = {
  serviceId: '73000',
  title: 'Консультация юриста',
  slides: [
    {
      title: 'О чём вопрос?',
      questions: {
        subject: one(
          {
            family: ['Семья', 'Развод, алименты, наследство'],
            home: ['Жильё', 'Покупка, аренда, соседи'],
            work: ['Работа', 'Не платят, уволили, не отпускают'],
            shop: ['Покупки', 'Не возвращают деньги'],
            other: { label: 'Другое', write: { placeholder: 'Что-то другое', max: 120 } },
          },
          { required: 'Выберите тему' },
        ),
      },
    },
    {
      title: 'Расскажите, что случилось',
      answerTitle: 'Что случилось',
      tag: 'Wishes',
      questions: {
        privacy: info('Имена и адреса пока не нужны: юрист спросит сам.'),
        story: text('Что произошло и чего вы хотите добиться', {
          multiline: true,
          personal: true,
          required: 'Напишите хотя бы пару слов',
          rules: [
            {
              type: 'MinLength',
              limit: 20,
              message: 'Напишите чуть подробнее, чтобы юрист понял, чем помочь',
            },
            { type: 'MaxLength', limit: 1000, message: 'Сократите рассказ. Остальное обсудите с юристом' },
          ],
        }),
      },
    },
    {
      title: 'Есть документы?',
      tag: 'Photo',
      questions: { papers: files({ documents: true, megabytes: 20 }) },
    },
    {
      title: 'Как удобнее поговорить?',
      questions: {
        talk: one(
          { phone: 'По телефону', chat: 'В переписке', office: 'При встрече' },
          { required: 'Выберите, как поговорить' },
        ),
      },
    },
    {
      title: 'Где вам удобно встретиться?',
      layout: 'GeoTags',
      tag: 'GeoSuggest',
      when: chose('talk', 'office'),
      questions: {
        area: search('Метро или район', {
          from: 'geo/suggest',
          offers: 'geo/tags',
          required: 'Выберите метро или район',
        }),
      },
    },
    { title: 'Когда удобно?', tag: 'DatePreset', questions: { days: days({ required: 'Выберите день' }) } },
    {
      title: 'Сколько готовы заплатить?',
      tag: 'Price',
      questions: {
        price: numberRange(
          { placeholder: 'От', suffix: '₽' },
          { placeholder: 'До', suffix: '₽' },
          { rules: [{ type: 'MaxGteMin', message: 'Вторая сумма должна быть больше первой' }] },
        ),
      },
    },
  ],
};
