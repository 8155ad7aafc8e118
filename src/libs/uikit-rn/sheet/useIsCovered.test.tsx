import { renderHook } from '@testing-library/react';
import { expect, it } from 'vitest';
import { useIsCovered } from './useIsCovered';

it('is true for all open dialogs but the top one', () => {
  const openDialog = () =>
    renderHook(({ isOpen }) => useIsCovered(isOpen), { initialProps: { isOpen: true } });
  const dialogs = [openDialog(), openDialog(), openDialog()] as const;
  const areCovered = () => dialogs.map(({ result }) => result.current);
  expect(areCovered()).toEqual([true, true, false]);
  dialogs[1].unmount();
  dialogs[2].rerender({ isOpen: false });
  expect(areCovered()[0]).toBe(false);
});
