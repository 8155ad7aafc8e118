import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { tracking } from '@platform/tracking';

type Status = Awaited<ReturnType<typeof tracking.getPermission>>;

/** The longest time the system takes to show a dialog over the app. */
const DIALOG_SHOWN_BY = 2000;

function makePendingResult() {
  let resolve: (status: Status | Promise<Status>) => void = () => {};
  const promise = new Promise<Status>((settle) => (resolve = settle));
  return { promise, resolve };
}

async function askOnce(): Promise<Status> {
  const status = await tracking.getPermission();
  return status === 'denied' ? tracking.askPermission() : status;
}

/**
 * Asks for permission to track the customer. The system only shows this dialog while the app is active, and its
 * dialog about notifications may still be open, so this waits until the app is active again.
 */
export function useRequestTrackingIOS(): [isRequesting: boolean, request: () => Promise<Status>] {
  const [isRequesting, setRequesting] = useState(false);
  const [result] = useState(makePendingResult);

  useEffect(() => {
    if (!isRequesting) return undefined;
    let hasChanged = false;
    const subscription = AppState.addEventListener('change', (state) => {
      hasChanged = true;
      if (state === 'active') result.resolve(askOnce());
    });
    const timer = setTimeout(() => {
      if (!hasChanged) result.resolve('denied');
    }, DIALOG_SHOWN_BY);
    return () => {
      subscription.remove();
      clearTimeout(timer);
    };
  }, [isRequesting, result]);

  function request() {
    setRequesting(true);
    return result.promise;
  }
  return [isRequesting, request];
}
