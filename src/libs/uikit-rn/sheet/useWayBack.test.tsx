import { NavigationContext } from '@react-navigation/native';
import { renderHook } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { BackHandler } from 'react-native';
import { expect, it, vi } from 'vitest';
import { useWayBack } from './useWayBack';

type Navigation = ComponentProps<typeof NavigationContext>['value'];

it.each([
  ['ends at a sheet in the screen on top', { isFocused: () => true }, true],
  ['is not for a sheet under another screen', { isFocused: () => false }, false],
  ['ends at a sheet outside of any screen', undefined, true],
])("Android's way back %s", (_where, navigation, endsHere) => {
  const listen = vi.spyOn(BackHandler, 'addEventListener').mockReturnValue({ remove: vi.fn() });
  const onBack = vi.fn(() => true);
  renderHook(() => useWayBack({ isOpen: true, onBack }), {
    wrapper: ({ children }) => (
      <NavigationContext value={navigation as Navigation}>{children}</NavigationContext>
    ),
  });
  const [, goBack] = listen.mock.calls[0]!;
  expect((goBack as () => boolean)()).toBe(endsHere);
  expect(onBack).toHaveBeenCalledTimes(endsHere ? 1 : 0);
});
