import NetInfo, { NetInfoStateType } from '@react-native-community/netinfo';

// The system knows whether there is a network. By default the package also asks a server of somebody else.
NetInfo.configure({ reachabilityShouldRun: () => false });

/** Milliseconds. When it is asked for the first time, Android has yet to find out. */
const timeToFindOut = 250;

export async function readNetworkState() {
  const state = await NetInfo.fetch();
  if (state.type !== NetInfoStateType.unknown) return state;
  await new Promise((done) => void setTimeout(done, timeToFindOut));
  return NetInfo.refresh();
}
