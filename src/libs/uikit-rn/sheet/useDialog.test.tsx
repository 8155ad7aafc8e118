import { fireEvent, render, screen } from '@testing-library/react';
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { expect, it } from 'vitest';
import { useDialog } from './useDialog';

function Dialog({ onBack }: { onBack: () => void }) {
  const view = useRef<View>(null);
  useDialog(view, { isOpen: true, onBack });
  return (
    <View ref={view} tabIndex={-1}>
      <input autoFocus />
    </View>
  );
}

function Page() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <button onClick={() => setIsOpen(true)}>Open</button>
      {isOpen && <Dialog onBack={() => setIsOpen(false)} />}
    </>
  );
}

it('gives the focus back to the button that opened it, even if a field took it at once', () => {
  render(<Page />);
  const button = screen.getByRole('button');
  button.focus();
  fireEvent.click(button);
  const field = screen.getByRole('textbox');
  expect(document.activeElement).toBe(field);
  fireEvent.keyDown(field, { key: 'Escape' });
  expect(document.activeElement).toBe(button);
});
