// Elements that screens repeat, such as a list's cards, with sample data. run.ts lists them and sets the limit for
// each.
import '@platform/start';
import { type ReactNode, useState } from 'react';
import { AppRegistry, Text, View } from 'react-native';
import { ListingCard } from '@entities/profile';
import { aListedProfile } from '@entities/profile/widgets/samples';
import { aLongChat } from '@features/chat-widget/list/chatSamples';
import { SampleProviders } from '@features/chat-widget/list/SampleChat';
import { MessageItem } from '@features/chat-widget/message/MessageItem';
import { ThemeProvider } from '@libs/uikit-rn';
import { OrderCard } from '@widgets/order-card';
import { anOrderCard } from '@widgets/order-card/samples';

const nothing = () => {};

/** Each draws the requested number of copies. */
const parts: Record<string, (count: number) => ReactNode> = {
  'specialist card': several((index) => <ListingCard key={index} item={aListedProfile()} />),
  'order card': several((index) => <OrderCard key={index} {...anOrderCard(String(index))} />),
  message: (count) => (
    <SampleProviders>
      {aLongChat(count).map((message) => (
        <MessageItem
          key={message._id}
          message={message}
          isFirstInGroup
          isLastInGroup
          onFailedPress={nothing}
        />
      ))}
    </SampleProviders>
  ),
};

function several(draw: (index: number) => ReactNode) {
  return (count: number) => Array.from({ length: count }, (_, index) => draw(index));
}

type PartsProps = { part: string; count: number };

function Parts({ part, count }: PartsProps) {
  // The cost includes work done after layout, such as showing that a picture is loading.
  const [isLaidOut, setLaidOut] = useState(false);
  return (
    <ThemeProvider>
      <View onLayout={() => setLaidOut(true)}>{parts[part]!(count)}</View>
      {isLaidOut && <Text>ready</Text>}
    </ThemeProvider>
  );
}

AppRegistry.registerComponent('bench', () => Parts);
