import { act, render, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Platform } from 'react-native';
import { beforeEach, expect, it, vi } from 'vitest';
import { screenReader } from '@platform/screen-reader';
import { PhoneFrame } from '../../../../tests/PhoneFrame';
import { Input } from '../input/Input';
import { LoaderText } from '../loader/LoaderText';
import { Waiting } from '../loader/Waiting';
import { ActionToastWithCancel } from '../toast/ActionToastWithCancel';
import { showToast } from '../toast/toastApi';
import { ToastController } from '../toast/ToastController';
import { TryAgain } from '../unknown-error/TryAgain';

/** What VoiceOver has said by itself. */
const said: string[] = [];
beforeEach(() => {
  vi.useFakeTimers();
  const { OS } = Platform;
  Platform.OS = 'ios';
  vi.spyOn(screenReader, 'say').mockImplementation((text) => void said.push(text));
  return () => {
    Platform.OS = OS;
    said.length = 0;
  };
});

const show = (content: ReactNode) => render(content, { wrapper: PhoneFrame });
const pass = (ms: number) => act(() => void vi.advanceTimersByTime(ms));

it('says a toast, and what its button does', () => {
  show(<ToastController />);
  act(() => showToast('Город изменён'));
  act(() =>
    showToast(
      <ActionToastWithCancel cancel={() => {}} label="Вернуть заказ">
        Заказ отменен
      </ActionToastWithCancel>,
    ),
  );
  expect(said).toEqual(['Город изменён', 'Заказ отменен. Вернуть заказ']);
});

it('says the error of a field, but not its hint', () => {
  const { rerender } = show(<Input help="Как в паспорте" />);
  expect(said).toEqual([]);
  rerender(<Input invalid help="Укажите имя" />);
  expect(said).toEqual(['Укажите имя']);
});

it('says that something loads if it takes long', () => {
  const { rerender } = show(<Waiting>Уборка</Waiting>);
  expect(screen.getByRole('progressbar', { name: 'Загрузка' })).toBeTruthy();
  pass(900);
  expect(said).toEqual([]);
  pass(100);
  expect(said).toEqual(['Загрузка']);
  rerender(<Waiting isOver>Уборка</Waiting>);
  expect(screen.queryByRole('progressbar')).toBeNull();
  show(<LoaderText value="" />);
  pass(1000);
  expect(said.at(-1)).toBe('Ещё чуть-чуть...');
});

it('says that something has failed, also when it fails again', () => {
  const { rerender } = show(<TryAgain onPress={() => {}} />);
  rerender(<TryAgain isTrying onPress={() => {}} />);
  expect(said).toHaveLength(1);
  rerender(<TryAgain onPress={() => {}} />);
  expect(said).toEqual(['У нас что-то сломалось', 'У нас что-то сломалось']);
});
