import { render } from '@testing-library/react';
import { makeMutable } from 'react-native-reanimated';
import { expect, it } from 'vitest';
import { OrderFlatListContextWrapper, type OrderFlatListSettings } from './OrderFlatListContext';

it('leaves the header open when a failure takes the place of a list that was scrolled', () => {
  const scrollOffset = makeMutable(300);
  const settings = { scrollOffset } as unknown as OrderFlatListSettings;
  const { unmount } = render(<OrderFlatListContextWrapper {...settings}>{null}</OrderFlatListContextWrapper>);
  expect(scrollOffset.get()).toBe(300);
  unmount();
  expect(scrollOffset.get()).toBe(0);
});
