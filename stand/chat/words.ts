// What specialists write to a customer.
import { NBSP, prettyNumber } from '@core/russian';
import { pick } from '../chance';
import type { Order } from '../order/orders';
import { inForm } from '../profile/people';
import { servicesOf, type Specialist } from '../profile/specialists';

/** The braces hold a word's forms for him, her and a company; the dollar stands for the price. */
const words = {
  offer: [
    'Здравствуйте! Сделаю за $, материалы и инструмент привезу.',
    'Добрый день! Готов{|а|ы} взяться, цена $. Когда вам удобно?',
    'Здравствуйте, мне подходит ваш заказ. Возьму $, могу начать завтра.',
    '$ за всю работу. Опыт большой, отзывы в профиле.',
  ],
  question: [
    'Здравствуйте! Подскажите, пожалуйста, когда нужно начать?',
    'Добрый день! Можете прислать фото? Тогда сразу назову точную цену.',
    'Здравствуйте! Это новая работа или после кого-то переделать?',
  ],
  answer: [
    'Понял{|а|и}, спасибо. Тогда цена будет $.',
    'Да, всё так. Могу подъехать завтра и посмотреть на месте.',
    'Хорошо, договорились. Если что-то изменится, напишите.',
    'Спасибо за подробности! Это несложно, справлюсь за один раз.',
  ],
  thanks: [
    'Спасибо, что выбрали меня! Буду вовремя, перед выездом напишу.',
    'Отлично, записал{|а|и} вас. До встречи!',
  ],
  regret: ['Жаль. Если передумаете, напишите, буду рад{|а|ы} помочь.', 'Понимаю. Удачи с заказом!'],
  done: ['Всё готово, проверьте, пожалуйста. Буду благодар{ен|на|ны} за отзыв!'],
};

export type Occasion = keyof typeof words;

/** The same specialist writes the same about an order, but not twice: `count` tells how much was written before. */
export function wordsOf(occasion: Occasion, specialist: Specialist, order: Order, count = 0): string {
  const { id, gender } = specialist;
  const service = servicesOf(specialist).find((each) => each.id === order.serviceId);
  const price = service?.from ?? service?.to ?? 1000;
  const text = pick(words[occasion], order.id, id, count);
  return inForm(text, gender).replace('$', `${prettyNumber(price)}${NBSP}₽`);
}
