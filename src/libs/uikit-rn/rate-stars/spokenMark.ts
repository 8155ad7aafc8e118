import type { RateMark } from './marks';

/** The descriptions of a row and of each star for screen readers. */
export const spokenRow = (value?: RateMark | '', canChange = false) =>
  canChange
    ? ({ role: 'radiogroup', 'aria-label': 'Оценка' } as const)
    : ({
        role: 'img',
        accessible: true,
        'aria-label': value ? `Оценка ${value} из 5` : 'Без оценки',
      } as const);

export const spokenStar = (mark: string, value?: string) =>
  ({
    role: 'radio',
    'aria-label': `${mark} из 5`,
    'aria-checked': Number.parseInt(value ?? '', 10) === Number(mark),
  }) as const;
