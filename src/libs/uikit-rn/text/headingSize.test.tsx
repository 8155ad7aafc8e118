import { act, renderHook } from '@testing-library/react';
import { expect, it } from 'vitest';
import {
  calcHeadingSize,
  deprecatedPredefinedAdaptedConfigForM,
  fitWords,
  useDeprecatedAdaptedHeadingSize,
} from './headingSize';

it.each([
  ['Ремонт кухни', 300, 80, 'm', 1],
  ['Ремонт кухни и ванной под ключ', 300, 80, 'm', 2],
  ['Репетитор по английскому языку для школьника', 300, 80, 's', 2],
  ['Электромонтажные работы', 240, 200, 's', 2], // with "m", the first word would be cut
  ['Репетитор по английскому языку для школьника пятого класса, два раза в неделю', 200, 70, 'xs', 3],
])('sets "%s" in %i by %i at size "%s"', (text, width, maxHeight, size, numberOfLines) => {
  expect(calcHeadingSize(text, width, maxHeight, 'm')).toEqual({ size, numberOfLines });
});

it.each([
  ['Выравнивание стен', 141, 18],
  ['Восстановление файлов', 141, 17],
  ['Представление в суде', 60, 14], // cut anyway
])('writes "%s" in a width of %i at %i', (text, width, fontSize) => {
  expect(fitWords(text, width)).toBe(fontSize);
});

it('takes a smaller size after a layout with too many lines, and starts again with another text', () => {
  const { result } = renderHook(() => useDeprecatedAdaptedHeadingSize(deprecatedPredefinedAdaptedConfigForM));
  const layOut = (text: string, lineCount: number) => {
    act(() => result.current.adaptSize(text, lineCount));
    return result.current.size;
  };
  const { adaptSize } = result.current;
  expect([layOut('long', 3), layOut('long', 3), layOut('short', 1), layOut('short', 1)]).toEqual([
    's',
    's',
    'm',
    'm',
  ]);
  expect([layOut('longer', 5), layOut('longer', 4), layOut('longer', 4)]).toEqual(['s', 'xs', 'xs']);
  expect(result.current.adaptSize).toBe(adaptSize);
});
