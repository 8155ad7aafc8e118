import { NavigationContext } from '@react-navigation/native';
import { renderHook } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { BackHandler } from 'react-native';
import { expect, it, vi } from 'vitest';
import { useWayBack } from './useWayBack';

type Navigation = ComponentProps<typeof NavigationContext>['value'];

it.each([
  ['goes to a sheet on the top screen', { isFocused: () => true }, true],
  ['does not go to a sheet under another screen', { isFocused: () => false }, false],
  ['goes to a sheet outside of any screen', undefined, true],
])("Android's back button %s", (_where, navigation, isHandled) => {
  const listen = vi.spyOn(BackHandler, 'addEventListener').mockReturnValue({ remove: vi.fn() });
  const onBack = vi.fn(() => true);
  renderHook(() => useWayBack({ isOpen: true, onBack }), {
    wrapper: ({ children }) => (
      <NavigationContext value={navigation as Navigation}>{children}</NavigationContext>
    ),
  });
  const [, goBack] = listen.mock.calls[0]!;
  expect((goBack as () => boolean)()).toBe(isHandled);
  expect(onBack).toHaveBeenCalledTimes(isHandled ? 1 : 0);
});
