import { NavigationContext } from '@react-navigation/native';
import { renderHook } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { expect, it, vi } from 'vitest';
import { pressBack } from '@platform/back-button/browserBack';
import { useWayBack } from './useWayBack';

type Navigation = ComponentProps<typeof NavigationContext>['value'];

it.each([
  ['goes to a sheet on the top screen', { isFocused: () => true }, true],
  ['does not go to a sheet under another screen', { isFocused: () => false }, false],
  ['goes to a sheet outside of any screen', undefined, true],
])('the back button %s', (_where, navigation, isHandled) => {
  const onBack = vi.fn();
  renderHook(() => useWayBack({ isOpen: true, onBack }), {
    wrapper: ({ children }) => (
      <NavigationContext value={navigation as Navigation}>{children}</NavigationContext>
    ),
  });
  expect(pressBack()).toBe(isHandled);
  expect(onBack).toHaveBeenCalledTimes(isHandled ? 1 : 0);
});

it('the back button closes what was opened last, and nothing else', () => {
  const closeSheet = vi.fn();
  const closeMenu = vi.fn();
  renderHook(() => useWayBack({ isOpen: true, onBack: closeSheet }));
  const menu = renderHook(() => useWayBack({ isOpen: true, onBack: closeMenu }));
  pressBack();
  expect([closeMenu.mock.calls.length, closeSheet.mock.calls.length]).toEqual([1, 0]);
  menu.unmount();
  pressBack();
  expect([closeMenu.mock.calls.length, closeSheet.mock.calls.length]).toEqual([1, 1]);
});
