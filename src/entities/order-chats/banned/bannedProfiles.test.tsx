import { act, renderHook, waitFor } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { keyValue } from '@platform/storage';
import { changeSpecialist } from '../../../../stand/profile/changeSpecialist';
import { withStand } from '../../../../tests/withStand';
import { useReplies } from '../useMessengerChats';
import { type BannedProfileInfo, useBannedProfileObserver } from './useBannedProfileObserver';

const key = 'SHOWN_BANNED_PROFILE_IDS';
const profileIds = ['1001', '1002', '1003'];

/** Restarts the app, with only its stored data. Two screens watch the same specialists. */
async function openOrder({ isReady = true, marked }: { isReady?: boolean; marked?: string } = {}) {
  const { stand, world, wrapper } = withStand();
  const warned: string[] = [];
  const warn = ({ profile }: BannedProfileInfo) => warned.push(profile.id);
  const reported = vi.fn<(info: BannedProfileInfo) => void>();
  const { result, rerender, unmount } = renderHook(
    ({ readyToOpenBannedProfile }) => {
      const options = { profileIds, readyToOpenBannedProfile, onNavigateToBannedProfileCallback: warn };
      return {
        replies: useReplies('812'),
        observer: useBannedProfileObserver({ orderId: '812', ...options }),
        above: useBannedProfileObserver({ orderId: '812', ...options }),
        profile: useBannedProfileObserver({
          profileIds: ['1002'],
          readyToCallProfileBannedCallback: true,
          onProfileBannedCallback: reported,
        }),
      };
    },
    { wrapper, initialProps: { readyToOpenBannedProfile: isReady } },
  );
  if (marked) result.current.observer.setShownBannedProfile(marked); // before the list has been read
  await waitFor(() => expect(result.current.replies.data).toBeDefined());
  await expect.poll(() => stand.received.subscriptions).toHaveLength(2);
  const block = (id: string, isBanned = true) =>
    act(async () => {
      changeSpecialist(world, { id, isBanned });
      await new Promise((resume) => setTimeout(resume, 20)); // nothing else may happen
    });
  const setReady = (readyToOpenBannedProfile: boolean) => rerender({ readyToOpenBannedProfile });
  return { world, warned, reported, block, setReady, close: unmount };
}

it('warns of a blocked specialist once, over a restart too, until they were unblocked', async () => {
  const first = await openOrder();
  await first.block('1001');
  await first.block('1004'); // no screen watches this specialist
  expect(first.warned).toEqual(['1001']);
  first.close();

  const second = await openOrder({ marked: '1003' });
  await second.block('1001');
  await second.block('1003');
  expect(second.warned).toEqual([]);
  expect(await keyValue.get(key)).toBe('["1001","1003"]');
  await second.block('1001', false);
  await second.block('1001');
  expect(second.warned).toEqual(['1001']);
});

it('waits with the warning until the screen is ready, and tells the specialist’s own page at once', async () => {
  await keyValue.set(key, '{"broken');
  const { warned, reported, block, setReady } = await openOrder({ isReady: false });
  await block('1002');
  await block('1002');
  expect([warned, reported.mock.calls.length]).toEqual([[], 1]);
  setReady(true);
  expect(warned).toEqual(['1002']);
  expect(await keyValue.get(key)).toBe('["1002"]');
});
