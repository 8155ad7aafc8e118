import { fireEvent, screen } from '@testing-library/react';
import { Linking } from 'react-native';
import { expect, it, vi } from 'vitest';
import { SCREENS } from '@libs/navigation';
import * as webPage from '@platform/web-page';
import { openScreen } from '../../../tests/openScreen';
import { WebViewScreen } from './WebViewScreen';

it('lets the customer write to an address on our page', () => {
  // A page with one link, simulating a phone: browsers don't report where a page leads.
  vi.spyOn(webPage, 'WebPage').mockImplementation(({ onLeave }) => (
    <button onClick={() => onLeave?.('mailto:help@velto.example')}>Написать нам</button>
  ));
  const openURL = vi.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  openScreen(WebViewScreen, { name: SCREENS.ROOT.WEBVIEW, params: { url: window.location.origin } });
  fireEvent.click(screen.getByText('Написать нам'));
  expect(openURL).toHaveBeenCalledExactlyOnceWith('mailto:help@velto.example');
});
