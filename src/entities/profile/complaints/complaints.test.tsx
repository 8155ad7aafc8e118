import { act, renderHook, waitFor } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { logger } from '@core/logger';
import { keyValue } from '@platform/storage';
import { addProfileIdWithComplain, getProfileIdsWithComplain } from './complainedProfiles';
import { useFilterProfilesWithComplain } from './useFilterProfilesWithComplain';

const KEY = 'velto-x-profile-entity/complain-list';

it('hides whom the customer complains about, at once and for good', async () => {
  const list = [{ id: '1' }, { id: '2' }, { id: '3' }];
  const nobody: typeof list = [];
  const mount = (given: typeof list) =>
    renderHook(() => useFilterProfilesWithComplain(given, ({ id }) => id));
  const open = mount(list);
  const empty = mount(nobody);
  expect(open.result.current).toEqual(list);

  await act(async () => {
    await Promise.all([addProfileIdWithComplain('3'), addProfileIdWithComplain('1')]);
    await addProfileIdWithComplain('3');
  });
  await waitFor(() => expect(open.result.current).toEqual([{ id: '2' }]));
  expect(empty.result.current).toBe(nobody);
  expect(await keyValue.get(KEY)).toBe('["3","1"]');

  const shown = open.result.current;
  open.rerender(); // with another getter
  expect(open.result.current).toBe(shown);
  const later = mount(list);
  await waitFor(() => expect(later.result.current).toEqual([{ id: '2' }]));
});

it.each(['{', '"1"', 'null'])('starts anew over a record like %s', async (broken) => {
  await keyValue.set(KEY, broken);
  expect(await getProfileIdsWithComplain()).toEqual([]);
  await addProfileIdWithComplain('1');
  expect(await getProfileIdsWithComplain()).toEqual(['1']);
});

it('tells when the complaint could not be kept, and keeps the next one', async () => {
  vi.spyOn(keyValue, 'set').mockRejectedValueOnce(new Error('full'));
  await expect(addProfileIdWithComplain('1')).rejects.toThrow('full');
  await addProfileIdWithComplain('2');
  expect(await getProfileIdsWithComplain()).toEqual(['2']);
});

it('shows a list whole while the record cannot be read', async () => {
  const logged = vi.spyOn(logger, 'error').mockReturnValue();
  vi.spyOn(keyValue, 'get').mockRejectedValueOnce(new Error('locked'));
  const { result } = renderHook(() => useFilterProfilesWithComplain(['1'], (id) => id));
  await waitFor(() => expect(logged).toHaveBeenCalledOnce());
  expect(result.current).toEqual(['1']);
});
