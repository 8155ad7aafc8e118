import { fireEvent, screen } from '@testing-library/react';
import { expect, it } from 'vitest';
import { SCREENS } from '@libs/navigation';
import { openScreen } from '../../../../tests/openScreen';
import { MainScreenHeader } from './MainScreenHeader';

const { SELECTOR_BOTTOM_SHEET } = SCREENS.GEO;

it('lets a customer choose a city of whom none is known', async () => {
  const { openNames } = openScreen(MainScreenHeader, {
    world: 'nocity',
    others: (Stack) => <Stack.Screen name={SELECTOR_BOTTOM_SHEET} getComponent={() => () => null} />,
  });
  fireEvent.click(await screen.findByText('Где искать специалистов'));
  expect(openNames()).toContain(SELECTOR_BOTTOM_SHEET);
});
