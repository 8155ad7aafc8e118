import { fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, it, vi } from 'vitest';
import { ThemeProvider } from '@libs/uikit-rn';
import { ListingCard } from './ListingCard';
import { ProfileHead } from './ProfileHead';
import { aNewcomer } from './samples';

const unverifiedBadge = { type: 'unverified', text: 'Паспорт не проверен' };

it('a card tells who was pressed, where in the list, and what was shown', () => {
  const onPress = vi.fn();
  render(<ListingCard item={aNewcomer({ badges: ['unverified'] })} onPress={onPress} />, {
    wrapper: ThemeProvider,
  });
  fireEvent.click(screen.getByRole('link', { name: 'Сергей Павлович' }));
  expect(onPress).toHaveBeenCalledExactlyOnceWith(
    '1001',
    24,
    {
      listingPrepPosition: 5,
      page: 2,
      hasPhoto: false,
      onlineStatus: 'Онлайн',
      badges: ['unverified'],
      reviewsCount: 0,
    },
    { avatarUrl: '', name: 'Сергей Павлович', isVerified: false },
  );
});

it('shows when somebody was online only of those who are verified', () => {
  const { rerender } = render(<ListingCard item={aNewcomer({ unverifiedBadge })} />, {
    wrapper: ThemeProvider,
  });
  expect(screen.queryByText('Онлайн')).toBeNull();
  expect(screen.queryByText('Паспорт не проверен')).not.toBeNull();
  rerender(<ListingCard item={aNewcomer({ unverifiedBadge, isVerified: true })} />);
  expect(screen.queryByText('Онлайн')).not.toBeNull();
  expect(screen.queryByText('Паспорт не проверен')).toBeNull();
});

it('a head has a way back, and a way to the profile, only where they lead somewhere', () => {
  const [goBack, goToProfile] = [vi.fn(), vi.fn()];
  const head = {
    name: 'Сергей Павлович',
    leading: <Text>3</Text>,
    backLabel: 'Назад, 3 новых сообщения',
    description: <Text>Нет отзывов</Text>,
  };
  const { container, rerender } = render(<ProfileHead {...head} />, { wrapper: ThemeProvider });
  expect(container.textContent).toBe('Сергей ПавловичНет отзывов');
  expect(screen.queryByRole('link')).toBeNull();

  rerender(<ProfileHead {...head} isTyping onPressBack={goBack} onGoToProfile={goToProfile} />);
  expect(container.textContent).toBe('3Сергей ПавловичПечатает...');
  fireEvent.click(screen.getByRole('button', { name: head.backLabel }));
  fireEvent.click(screen.getByRole('link'));
  expect([goBack, goToProfile].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});
