import NetInfo from '@react-native-community/netinfo';

// The system knows whether there is a network. By default the package also asks a server of somebody else.
NetInfo.configure({ reachabilityShouldRun: () => false });

export const readNetworkState = () => NetInfo.fetch();
