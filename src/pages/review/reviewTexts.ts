import type { RateMark } from '@libs/uikit-rn';

export function getHeaderTitle(rating?: RateMark): string {
  switch (rating) {
    case '5+':
      return 'Хотите похвалить специалиста? Это выделит его профиль';
    case '4':
      return 'Расскажите, что могло бы быть лучше';
    case '3':
    case '2':
    case '1':
      return 'Расскажите,\nчто пошло не так';
    default:
      return 'Расскажите, что понравилось';
  }
}

export function getReviewTextPlaceholder(rating?: RateMark): string {
  switch (rating) {
    case '5+':
    case '5':
      return 'Поделитесь вашими впечатлениями. Это поможет специалисту находить клиентов';
    case '4':
      return 'Что специалисту стоит учесть\nв следующий раз?';
    case '3':
      return 'Специалист опоздал? Результат работы не оправдал ожиданий? Ваш отзыв поможет другим клиентам';
    case '2':
    case '1':
      return 'Специалист опоздал? Не справился с задачей? Ваш отзыв поможет другим клиентам';
    default:
      return 'Что специалисту стоит учесть в следующий раз?';
  }
}
