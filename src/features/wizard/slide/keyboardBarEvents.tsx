import { type ComponentProps, createContext, type ReactNode, useContext, useState } from 'react';
import { StickyKeyboardBar } from '@libs/uikit-rn';

/** "Готово" was pressed, or the keyboard goes away. */
type KeyboardBarEvent = 'on-submit' | 'on-did-hide';
type Subscribe = (event: KeyboardBarEvent, callback: () => void) => () => void;

export const StickyKeyboardBarEventsListenerContext = createContext<{
  keyboardEventSubscribe: Subscribe | null;
}>({ keyboardEventSubscribe: null });

/** Nothing can be subscribed to where no wrapper is around. */
export const useStickyKeyboardBarEventsContext = () => useContext(StickyKeyboardBarEventsListenerContext);

/** Who listens, in the order in which they came. */
function makeRegistry() {
  const subscriptions = new Set<{ event: KeyboardBarEvent; callback: () => void }>();
  const keyboardEventSubscribe: Subscribe = (event, callback) => {
    const subscription = { event, callback };
    subscriptions.add(subscription);
    return () => void subscriptions.delete(subscription);
  };
  const tell = (event: KeyboardBarEvent) => {
    for (const subscription of subscriptions) if (subscription.event === event) subscription.callback();
  };
  return { context: { keyboardEventSubscribe }, tell };
}

type Props = { children: ReactNode; stickyKeyboardProps: ComponentProps<typeof StickyKeyboardBar> };

/** Shows a bar above the keyboard, and lets the questions in it hear of that bar. */
export function StickyKeyboardBarEventsListenerWrapper({ children, stickyKeyboardProps }: Props) {
  const [{ context, tell }] = useState(makeRegistry);
  const { onSubmitingEnd, ...bar } = stickyKeyboardProps;
  return (
    <StickyKeyboardBarEventsListenerContext value={context}>
      {children}
      <StickyKeyboardBar
        onSubmitingEnd={() => {
          tell('on-submit');
          onSubmitingEnd?.();
        }}
        onKeyboardDidHide={() => tell('on-did-hide')}
        {...bar}
      />
    </StickyKeyboardBarEventsListenerContext>
  );
}
