import { chose, type Questionnaire } from '../questionnaire';
import { address, days, files, number, one, text } from '../questions';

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
          { required: 'Выберите, что ближе. Если не уверены, так и скажите' },
        ),
        leak: one(
          { spout: 'Из носика', handle: 'Из-под ручки', base: 'Снизу, у раковины', hose: 'Из шланга' },
          { title: 'Откуда капает?', when: chose('trouble', 'leak') },
        ),
      },
    },
    {
      title: 'Сколько потратить на смеситель?',
      answerTitle: 'Цена смесителя',
      tag: 'Price',
      when: chose('trouble', 'buy'),
      questions: {
        budget: number(
          { placeholder: 'Сумма', suffix: '₽' },
          { prices: [{ from: 2000 }, { from: 3000, to: 6000 }, { from: 8000 }] },
        ),
      },
    },
    { title: 'Покажите смеситель', tag: 'Photo', questions: { photos: files({ documents: true }) } },
    {
      title: 'Куда приехать?',
      layout: 'YandexGeo',
      tag: 'YandexGeo',
      questions: {
        address: address('Куда приехать мастеру', { required: 'Скажите, куда приехать мастеру' }),
      },
    },
    {
      title: 'Когда удобно?',
      tag: 'DatePreset',
      questions: { days: days({ required: 'Выберите день' }) },
    },
    {
      title: 'Что ещё важно знать?',
      tag: 'Wishes',
      questions: {
        wishes: text('Например, воду в квартире не перекрыть', {
          multiline: true,
          rules: [
            { type: 'MaxLength', limit: 500, message: 'Длинновато. Остальное расскажете мастеру в чате' },
          ],
        }),
      },
    },
  ],
};
