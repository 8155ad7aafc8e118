import { act, fireEvent, render, screen } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { Linking } from 'react-native';
import { expect, it, vi } from 'vitest';
import { pressBack } from '@platform/back-button/browserBack';
import { inAppBrowser } from '@platform/in-app-browser';
import { KeyboardProvider } from '@platform/keyboard';
import { smsReader } from '@platform/sms';
import { PhoneFrame } from '../../../../tests/PhoneFrame';
import { spyOnToasts } from '../../../../tests/toasts';
import type { AnswerError } from '../strategy/types';
import { SettingsProvider } from './SettingsProvider';
import { TermsOfUse } from './TermsOfUse';
import { Finish, PinStep, StrategySelector, WidgetWrapper } from '.';

const showToast = spyOnToasts();

const wrapper = ({ children }: PropsWithChildren) => (
  <PhoneFrame>
    <KeyboardProvider>{children}</KeyboardProvider>
  </PhoneFrame>
);
const never = () => new Promise<void>(() => {});
const anError = (fields: Partial<AnswerError>): AnswerError => ({ code: 'X', message: 'X', ...fields });

function openPinStep() {
  const props = {
    errors: [] as AnswerError[],
    resendDelay: 0,
    phoneNumber: '+7 901 234-56-78',
    isLoading: false,
    onSubmit: vi.fn(never),
    onResend: vi.fn(never),
  };
  const { rerender } = render(<PinStep {...props} />, { wrapper });
  return {
    ...props,
    change: (changed: Partial<typeof props>) => rerender(<PinStep {...props} {...changed} />),
    type: (value: string) => fireEvent.change(screen.getByTestId('auth_pin_input'), { target: { value } }),
    code: () => screen.getByTestId<HTMLInputElement>('auth_pin_input').value,
  };
}

it('sends the code once, when its last digit is there, and is deaf until the answer', () => {
  const { type, code, change, onSubmit } = openPinStep();
  type('12a');
  expect(code()).toBe('12');
  type('123');
  expect(onSubmit).not.toHaveBeenCalled();
  type('1234');
  change({ isLoading: true });
  type('123');
  expect(code()).toBe('1234');
  expect(onSubmit.mock.calls).toEqual([['1234']]);
});

it.each([
  ['Код 4711', '', '4711'],
  ['Велто, 12:30. Код 471109', '', '4711'],
  ['0000', '5', '5'],
  ['0000', 'Код 4711', '4711'],
])('with %j in the field, %j makes it %j', (first, next, shown) => {
  const { type, code, onSubmit } = openPinStep();
  type(first);
  type(code() + next);
  expect(code()).toBe(shown);
  expect(onSubmit).toHaveBeenLastCalledWith(shown === '5' ? first : shown);
});

it('says in words only what the red digits do not say', () => {
  const { change } = openPinStep();
  const wrongCode = anError({ code: 'BAD_PINCODE', param: 'pincode', message: 'Неверный код' });
  change({ errors: [wrongCode] });
  expect(showToast).not.toHaveBeenCalled();
  change({ errors: [wrongCode, anError({ message: 'Нет связи' })] });
  expect(showToast).toHaveBeenCalledExactlyOnceWith('Неверный код\nНет связи', expect.anything());
});

it('takes the first four digits of a message, and listens again for the next code', () => {
  const stop = vi.fn();
  const listen = vi.spyOn(smsReader, 'listen').mockReturnValue(stop);
  const { onSubmit, onResend, code, change } = openPinStep();
  act(() => listen.mock.calls[0]![0]('Велто: код 471109, до 12:30 2026'));
  expect(onSubmit.mock.calls).toEqual([['4711']]);
  expect(stop).toHaveBeenCalledOnce();
  fireEvent.click(screen.getByText('Отправить код ещё раз'));
  expect([onResend.mock.calls.length, listen.mock.calls.length, code()]).toEqual([1, 2, '']);

  change({ isLoading: true }); // the code was typed before its message was read
  act(() => listen.mock.lastCall![0]('Велто: код 5822'));
  expect(onSubmit).toHaveBeenCalledOnce();
});

it('takes a whole new number in place of the current one, whatever the two look like', () => {
  const startStrategy = vi.fn(never);
  render(
    <SettingsProvider value={{ defaultPhone: '79161234567' }}>
      <StrategySelector
        availableStrategies={['changePhone']}
        errors={[]}
        isLoading={false}
        startStrategy={startStrategy}
      />
    </SettingsProvider>,
    { wrapper },
  );
  const field = screen.getByTestId<HTMLInputElement>('auth_phone');
  expect(field.value).toBe('+7 916 123 45 67');
  fireEvent.focus(field);
  const submit = screen.getByTestId('auth_submit');
  const isOff = (value: string) => {
    fireEvent.change(field, { target: { value } });
    return submit.getAttribute('aria-disabled') === 'true';
  };
  expect([isOff('+7 916 123 45 6'), isOff('+7 916 123 45 67'), isOff('+7 916 123 45 68')]).toEqual([
    true,
    true,
    false,
  ]);
  fireEvent.click(submit);
  expect(startStrategy).toHaveBeenCalledExactlyOnceWith({
    type: 'changePhone',
    initialState: { phoneNumber: '+7 916 123 45 68' },
  });
});

it('opens the terms outside of the app where they cannot be shown in it', async () => {
  vi.spyOn(inAppBrowser, 'isAvailable').mockReturnValue(true);
  vi.spyOn(inAppBrowser, 'open').mockRejectedValue(new Error('No matching activity'));
  const openURL = vi.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  render(<TermsOfUse isLoading={false} />, { wrapper });
  fireEvent.click(screen.getByText('условия сервиса'));
  await expect
    .poll(() => openURL)
    .toHaveBeenCalledExactlyOnceWith(expect.stringContaining('/documents/legal/'));
});

it('leads the back button out, one step back at a time, and nowhere after the end', () => {
  const goBack = vi.fn(never);
  const onExit = vi.fn();
  const widget = (showType: 'start' | 'step' | 'finish') => (
    <WidgetWrapper showType={showType} goBack={goBack} templateSettings={{ isFocused: () => true, onExit }}>
      {showType === 'finish' && <Finish />}
    </WidgetWrapper>
  );
  const { rerender } = render(widget('start'), { wrapper });
  pressBack();
  expect([onExit.mock.calls.length, goBack.mock.calls.length]).toEqual([1, 0]);
  rerender(widget('finish'));
  expect(pressBack()).toBe(true);
  expect(goBack).not.toHaveBeenCalled();
  rerender(widget('step'));
  pressBack();
  pressBack();
  expect([onExit.mock.calls.length, goBack.mock.calls.length]).toEqual([1, 1]);
});

it('apologises for a finish that takes long, but not while another screen covers it', () => {
  vi.useFakeTimers();
  const goToMain = vi.fn();
  const isFocused = vi.fn(() => false);
  render(
    <SettingsProvider value={{ isFocused, goToMain }}>
      <Finish />
    </SettingsProvider>,
    { wrapper },
  );
  const wait = (ms = 3000) => act(() => void vi.advanceTimersByTime(ms));
  expect(screen.queryByText('Секундочку...')).toBeNull(); // most sign-ins continue immediately
  wait(300);
  screen.getByText('Секундочку...');
  wait();
  expect(screen.queryByText('Перезагрузить')).toBeNull();
  isFocused.mockReturnValue(true);
  wait();
  fireEvent.click(screen.getByText('Перезагрузить'));
  expect(goToMain).toHaveBeenCalledOnce();
  expect(screen.queryByText('Перезагрузить')).toBeNull();
  vi.useRealTimers();
});
