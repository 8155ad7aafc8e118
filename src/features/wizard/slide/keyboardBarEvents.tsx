import { type ComponentProps, createContext, type ReactNode, useContext, useState } from 'react';
import { StickyKeyboardBar } from '@libs/uikit-rn';

/** "Готово" was pressed, or the keyboard is closing. */
type KeyboardBarEvent = 'on-submit' | 'on-did-hide';
type Subscribe = (event: KeyboardBarEvent, callback: () => void) => () => void;

export const StickyKeyboardBarEventsListenerContext = createContext<{
  keyboardEventSubscribe: Subscribe | null;
}>({ keyboardEventSubscribe: null });

/** Without a surrounding wrapper, subscribing has no effect. */
export const useStickyKeyboardBarEventsContext = () => useContext(StickyKeyboardBarEventsListenerContext);

/** The subscribers, in the order they subscribed. */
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

/** Shows a bar above the keyboard, and lets the questions inside receive its events. */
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
