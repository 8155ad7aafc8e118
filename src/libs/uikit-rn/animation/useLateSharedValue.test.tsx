import { fireEvent, render, screen } from '@testing-library/react';
import { cloneElement } from 'react';
import { expect, it } from 'vitest';
import { Button } from '../button/Button';
import { Chip } from '../chip/Chip';
import { ThemeProvider } from '../theme';
import { TouchableScale } from '../touch/TouchableScale';

const scale = (card: HTMLElement) => card.style.transform || 'scale(1)';
const backdrop = (control: HTMLElement) => (control.firstElementChild as HTMLElement).style.opacity;

it.each([
  ['card', <TouchableScale key="card" role="button" />, scale, 'scale(1)', 'scale(0.97)'],
  ['button', <Button key="button">Дальше</Button>, backdrop, '0', '1'],
  ['chip', <Chip key="chip">Завтра</Chip>, backdrop, '0', '1'],
])(
  'a %s answers a press, whatever is drawn anew meanwhile',
  async (_name, control, look, resting, pressed) => {
    const { rerender } = render(control, { wrapper: ThemeProvider });
    const pressable = screen.getByRole('button');
    expect(look(pressable)).toBe(resting);
    fireEvent.keyDown(pressable, { key: 'Enter' });
    expect(look(pressable)).toBe(resting);
    await expect.poll(() => look(pressable)).toBe(pressed);
    rerender(cloneElement(control, { hitSlop: 1 }));
    expect(look(pressable)).toBe(pressed);
    fireEvent.keyUp(pressable, { key: 'Enter' });
    await expect.poll(() => look(pressable)).toBe(resting);
  },
);
