import type { ImageSourcePropType } from 'react-native';
import picture from '../pictures/howItWorks.png';

export type HowItWorksButton = { label: string; action: 'next' | 'back'; showIcon: boolean };
export type HowItWorksPage = { title: string; description: string; buttons: HowItWorksButton[] };

const next: HowItWorksButton = { label: 'Дальше', action: 'next', showIcon: false };

export const hardCodeScreenData: { image: ImageSourcePropType; pages: HowItWorksPage[] } = {
  image: picture,
  pages: [
    {
      title: 'Как работает велто?',
      description:
        'Велто — это маркетплейс услуг. Клиенты создают заказы, которые мы рассылаем самым подходящим специалистам',
      buttons: [next],
    },
    {
      title: 'Это бесплатно',
      description:
        'Подбор специалистов для клиента полностью бесплатен. Чтобы получить ваш заказ специалисту нужно отправить отклик или заплатить комиссию уже после того, как выполнит заказ ',
      buttons: [{ label: 'Назад', action: 'back', showIcon: false }, next],
    },
    {
      title: 'Создайте свой первый заказ',
      description:
        'Подбор специалистов для клиента полностью бесплатен. Чтобы получить ваш заказ специалисту.',
      buttons: [{ label: 'Создать заказ', action: 'next', showIcon: true }],
    },
  ],
};
