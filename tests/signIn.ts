// The steps of signing in and out, for tests that start or end with them.
import type { Page } from 'playwright-core';
import { expect } from 'vitest';
import type { Stand } from '../stand/start';
import { tap } from './phone';

/** `phone` has no country code, because the field already contains it. */
export async function typePhone(page: Page, phone: string) {
  await expect.poll(() => page.getByTestId('auth_phone').inputValue()).toBe('+7');
  await page.keyboard.type(phone);
}

/** Omit `phone` if the number has already been typed. */
export async function askForCode(page: Page, phone?: string) {
  if (phone) await typePhone(page, phone);
  await tap(page.getByRole('button', { name: 'Подтвердить', exact: true }));
  await page.locator('[data-testid=auth_pin_input]:focus').waitFor();
}

export async function openProfile(page: Page) {
  await tap(page.getByTestId('main_avatar'));
  await tap(page.getByRole('button', { name: 'Профиль' }));
}

export async function signOut(page: Page) {
  await openProfile(page);
  await tap(page.getByTestId('logout_profile_button'));
  await page.getByText('Выйти из профиля?').waitFor();
  await tap(page.getByRole('button', { name: 'Выйти' }).last());
}

export const typeCode = (page: Page, { world }: Stand) => page.keyboard.type(world.codes.at(-1)!.code);
