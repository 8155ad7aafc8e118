import BottomSheet from '@gorhom/bottom-sheet';
import { render } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { PhoneFrame } from '../../../../tests/PhoneFrame';
import { BottomSheetWrapper } from './BottomSheetWrapper';

it('tells whoever listens by the time it has closed', () => {
  const { type: sheet } = BottomSheet as unknown as { type: { render: (props: object) => null } };
  const draw = vi.spyOn(sheet, 'render').mockReturnValue(null);
  const sheetWith = (onClosed: () => void) => (
    <BottomSheetWrapper snapPoints={['50%']} onClosed={onClosed}>
      <></>
    </BottomSheetWrapper>
  );
  const [early, late] = [vi.fn(), vi.fn()];
  const { rerender } = render(sheetWith(early), { wrapper: PhoneFrame });
  const { onClose } = draw.mock.calls[0]![0] as { onClose: () => void };
  rerender(sheetWith(late));
  onClose();
  expect([early, late].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
});
