// An open chat with `held` messages, which receives `news` more, one after another.
import '@platform/start';
import { useEffect, useState } from 'react';
import { AppRegistry, Text } from 'react-native';
import { aLongChat } from '@features/chat-widget/list/chatSamples';
import { SampleChat } from '@features/chat-widget/list/SampleChat';
import { ThemeProvider } from '@libs/uikit-rn';

function Chat({ held, news }: { held: number; news: number }) {
  const [messages] = useState(() => aLongChat(held + news));
  const [shown, setShown] = useState(held);
  const isDone = shown === held + news;
  useEffect(() => {
    // The list has come to rest by then.
    if (!isDone) setTimeout(() => setShown(shown + 1), 900);
  });
  return (
    <ThemeProvider>
      <SampleChat messages={messages.slice(0, shown)} />
      {isDone && <Text>ready</Text>}
    </ThemeProvider>
  );
}

AppRegistry.registerComponent('bench', () => Chat);
