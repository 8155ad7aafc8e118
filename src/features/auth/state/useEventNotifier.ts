import { useInsertionEffect, useMemo, useState } from 'react';
import type { StrategyNotifications } from '../strategy/types';
import { EventTranslation } from './EventTranslation';
import { Notifier } from './Notifier';
import { allowedEvents, type AuthWidgetEvents, type AuthWidgetSubscribers } from './widgetEvents';

function makeEventNotifier(subscribers: AuthWidgetSubscribers): Notifier<AuthWidgetEvents> {
  const notifier = new Notifier<AuthWidgetEvents>();
  for (const name of allowedEvents)
    for (const handler of [subscribers[name] ?? []].flat()) notifier.on(name, handler as never);
  return notifier;
}

/** Passes the widget's events to the app's handlers. It stays the same until the handlers object changes. */
export function useEventNotifier(
  strategyNotifier: Notifier<StrategyNotifications>,
  subscribers: AuthWidgetSubscribers,
  { eventSection }: { eventSection?: string },
  additionalAnalyticInfo?: object,
): Notifier<AuthWidgetEvents> {
  const [translation] = useState(() => new EventTranslation());
  const eventNotifier = useMemo(() => makeEventNotifier(subscribers), [subscribers]);
  // Insertion effects run before all others, in which the widget's components send their first events.
  useInsertionEffect(() => translation.listenTo(strategyNotifier), [translation, strategyNotifier]);
  useInsertionEffect(() => translation.speakThrough(eventNotifier), [translation, eventNotifier]);
  useInsertionEffect(
    () => translation.describe({ from_section: eventSection }, additionalAnalyticInfo ?? {}),
    [translation, eventSection, additionalAnalyticInfo],
  );
  return eventNotifier;
}
