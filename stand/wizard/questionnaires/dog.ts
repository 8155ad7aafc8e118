import { chose, type Questionnaire } from '../questionnaire';
import { address, number, one, period, schedule, search, several, text } from '../questions';

export const dog: Questionnaire = {
  serviceId: '81101',
  title: 'Присмотреть за собакой',
  slides: [
    {
      title: 'Расскажите о собаке',
      answerTitle: 'Собака',
      questions: {
        name: text('Например, Буся', {
          title: 'Как её зовут?',
          required: 'Напишите кличку',
          rules: [{ type: 'Regexp', patterns: ['^\\D+$'], message: 'В кличке цифр не бывает. Проверьте её' }],
        }),
        weight: number(
          { placeholder: 'Можно примерно', suffix: 'кг' },
          {
            title: 'Сколько весит?',
            rules: [{ type: 'Max', limit: 110, message: 'Таких больших собак не бывает. Проверьте вес' }],
          },
        ),
      },
    },
    {
      title: 'Когда вас не будет?',
      tag: 'Calendar',
      questions: { away: period('Уезжаю', 'Возвращаюсь', { required: 'Укажите, когда уезжаете' }) },
    },
    {
      title: 'Какой у неё характер?',
      questions: {
        temper: several({
          friendly: { label: 'Дружит со всеми', alone: true },
          dogs: 'Не любит других собак',
          cats: 'Гоняет кошек',
          alone: 'Скучает одна',
          other: { label: 'Другое', write: { placeholder: 'Что ещё важно', max: 200 } },
        }),
        calm: text('Например, любимая игрушка', {
          title: 'Что её успокаивает?',
          phrase: (thing) => `успокаивает: ${thing}`,
          when: chose('temper', 'alone'),
        }),
      },
    },
    {
      title: 'Где ей будет лучше?',
      questions: {
        place: one(
          {
            home: ['У себя дома', 'Специалист будет приходить'],
            sitter: ['В гостях у специалиста', 'Собака поживёт у него'],
          },
          { required: 'Выберите, где останется собака' },
        ),
      },
    },
    {
      title: 'Куда приходить?',
      layout: 'YandexGeo',
      tag: 'YandexGeo',
      when: chose('place', 'home'),
      questions: { address: address('Где живёт собака', { required: 'Скажите, куда приходить' }) },
    },
    {
      title: 'Когда с ней гулять?',
      tag: 'Schedule',
      when: chose('place', 'home'),
      questions: { walks: schedule({ from: 7, to: 23, hours: 1, required: 'Отметьте хотя бы один день' }) },
    },
    {
      title: 'Куда вам удобно её привезти?',
      layout: 'GeoTags',
      tag: 'GeoSuggest',
      when: chose('place', 'sitter'),
      questions: {
        area: search('Метро или район', {
          from: 'geo/suggest',
          offers: 'geo/tags',
          required: 'Выберите метро или район',
        }),
      },
    },
  ],
};
