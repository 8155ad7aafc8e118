import { chose, type Questionnaire } from '../questionnaire';
import { address, days, files, info, one, several, text } from '../questions';

export const electricity: Questionnaire = {
  serviceId: '22202',
  title: 'Найти короткое замыкание',
  slides: [
    {
      title: 'Что с электричеством?',
      questions: {
        trouble: one(
          {
            breaker: ['Выбивает автомат', 'Включаешь, а он снова щёлкает'],
            spark: 'Искрит или греется розетка',
            dark: 'Нет света',
            other: { label: 'Другое', write: { placeholder: 'Что-то другое', max: 120 } },
          },
          { required: 'Выберите, что случилось' },
        ),
        danger: info('Выключите автомат в щитке и не трогайте розетку, пока не приедет электрик.', {
          when: chose('trouble', 'spark'),
          color: 'black',
        }),
      },
    },
    {
      title: 'Где это случилось?',
      questions: {
        rooms: several(
          {
            kitchen: 'На кухне',
            bathroom: 'В ванной',
            room: 'В комнате',
            hall: 'В коридоре',
            everywhere: { label: 'Во всей квартире', alone: true },
          },
          { required: 'Отметьте хотя бы одно место' },
        ),
      },
    },
    { title: 'Покажите розетку или щиток', tag: 'Photo', questions: { photos: files() } },
    {
      title: 'Куда приехать?',
      layout: 'YandexGeo',
      tag: 'YandexGeo',
      questions: { address: address('Куда приехать электрику', { required: 'Скажите, куда приехать' }) },
    },
    {
      title: 'Как войти в дом?',
      questions: {
        code: text('Например, 24к1985', {
          title: 'Код домофона',
          phrase: (code) => `код домофона ${code}`,
          personal: true,
          rules: [
            {
              type: 'Regexp',
              patterns: ['^[\\dкКвВ#*]*$'],
              message: 'В коде бывают только цифры, буквы «к» и «в», решётка и звёздочка',
            },
          ],
        }),
      },
    },
    { title: 'Когда приехать?', tag: 'DatePreset', questions: { days: days({ required: 'Выберите день' }) } },
  ],
};
