import { CommonActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import * as analytics from '@core/analytics';
import { bottomSheetOptions, SCREENS } from '@libs/navigation';
import { openScreen } from '../../../../tests/openScreen';
import { BannedProfileOrderBottomSheet } from './BannedProfileOrderBottomSheet';

const { BAN_PROFILE } = SCREENS.ORDER;
const { EMPTY, SUPPORT_CHAT_SCREEN } = SCREENS.ROOT;

it('leads to the support in place of a blocked specialist, and tells what the customer chose', async () => {
  const event = vi.spyOn(analytics, 'registerEvent');
  const { navigation, openNames } = openScreen(() => null, {
    others: (Stack) => (
      <>
        <Stack.Screen
          name={BAN_PROFILE}
          getComponent={() => BannedProfileOrderBottomSheet}
          options={bottomSheetOptions}
        />
        <Stack.Screen name={SUPPORT_CHAT_SCREEN} getComponent={() => () => null} />
      </>
    ),
  });
  const params = {
    orderId: '',
    profile: { id: '1003', name: 'Тимур Н.', avatar: null, reviewsCount: 73 },
    onlineStatusText: null,
    fromSection: 'chatlist',
  };
  act(() => navigation.dispatch(CommonActions.navigate(BAN_PROFILE, params)));
  fireEvent.click(await screen.findByText('Выбрать другого специалиста'));
  fireEvent.click(screen.getByText('Написать в поддержку'));
  await waitFor(() => expect(openNames()).toEqual([EMPTY, SUPPORT_CHAT_SCREEN]));
  expect(navigation.getCurrentRoute()?.params).toEqual({
    intercomOrderId: null,
    fromSection: 'banned_prep',
  });
  const about = { prep_id: '1003', prep_has_photo: false, prep_online_status: '', from_section: 'chatlist' };
  expect(event.mock.calls).toMatchObject([
    ['banned_prep_shown', about],
    ['banned_prep_action_clicked', { ...about, action_id: 'want_another_prep' }],
    ['banned_prep_action_clicked', { ...about, action_id: 'admin_chat' }],
  ]);
});
