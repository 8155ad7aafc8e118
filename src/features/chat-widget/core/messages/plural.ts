import { plural as chooseForm } from '@core/russian';

/** Chooses one of the forms for one, a few and many: "1 файл, 2 файла, 5 файлов". */
export const plural = (count: number, forms: readonly [one: string, few: string, many: string]): string =>
  chooseForm(count, ...forms);
