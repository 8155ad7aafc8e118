// The texts that specialists write to customers.
import { NBSP, prettyNumber } from '@core/russian';
import { pick } from '../chance';
import type { Order } from '../order/orders';
import { inForm } from '../profile/people';
import { servicesOf, type Specialist } from '../profile/specialists';

/** Braces contain the forms of a word for a man, a woman and a company. The dollar sign stands for the price. */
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
  photos: [
    'Спасибо за фото, теперь всё понятно. Цена остаётся $.',
    'Вижу. Ничего страшного, такое делаю часто. Всё нужное привезу с собой.',
  ],
  price: [
    'Выйдет $. Это за всё вместе, доплачивать не придётся.',
    'Беру $. Если на месте окажется проще, будет дешевле.',
  ],
  time: [
    'Могу завтра после шести или в субботу с утра. Как вам удобнее?',
    'Сегодня уже не успею, а завтра приеду к десяти.',
  ],
  works: ['Вот несколько последних работ.', 'Конечно, смотрите.'],
  details: [
    'Рассказываю по порядку. Сначала приезжаю и смотрю, что есть: это полчаса, и это бесплатно. Потом называю точную цену и срок, и вы решаете, начинать ли. Если да, в тот же день привожу материалы и чеки на них, работаю аккуратно и после себя всё убираю.\n\nДеньги беру в конце, когда вы всё проверили. Если в течение года что-то пойдёт не так, приеду и исправлю, за это платить не нужно. Так что не волнуйтесь и спрашивайте, отвечаю до девяти вечера.',
  ],
  agreed: ['Отлично, договорились!', 'Хорошо, тогда записываю вас.'],
  phone: ['Давайте созвонимся, так быстрее.', 'Да, лучше обсудить по телефону.'],
  thanks: [
    'Спасибо, что выбрали меня! Буду вовремя, перед выездом напишу.',
    'Отлично, записал{|а|и} вас. До встречи!',
  ],
  regret: ['Жаль. Если передумаете, напишите, буду рад{|а|ы} помочь.', 'Понимаю. Удачи с заказом!'],
  done: ['Всё готово, проверьте, пожалуйста. Буду благодар{ен|на|ны} за отзыв!'],
};

export type Occasion = keyof typeof words;

/**
 * The same specialist always writes the same about an order, but never repeats themselves. `count` is the number of
 * messages written before.
 */
export function wordsOf(occasion: Occasion, specialist: Specialist, order: Order, count = 0): string {
  const { id, gender } = specialist;
  const service = servicesOf(specialist).find((each) => each.id === order.serviceId);
  const price = service?.from ?? service?.to ?? 1000;
  const text = pick(words[occasion], order.id, id, count);
  return inForm(text, gender).replace('$', `${prettyNumber(price)}${NBSP}₽`);
}
