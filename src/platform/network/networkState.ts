// The package must be configured before it is used, so only this file calls it.
import NetInfo, { type NetInfoChangeHandler, NetInfoStateType } from '@react-native-community/netinfo';

// The system knows whether there is a network. By default, the package would also ask a third-party server.
NetInfo.configure({ reachabilityShouldRun: () => false });

/** In milliseconds. Android needs a moment to find out when it is first asked. */
const timeToFindOut = 250;

export async function readNetworkState() {
  const state = await NetInfo.fetch();
  if (state.type !== NetInfoStateType.unknown) return state;
  await new Promise((done) => void setTimeout(done, timeToFindOut));
  return NetInfo.refresh();
}

/** Calls `listener` with the current state, and then with each new one. */
export const watchNetworkState = (listener: NetInfoChangeHandler) => NetInfo.addEventListener(listener);
