import NetInfo from '@react-native-community/netinfo';

// Whether the device has a network is for the system to say. By itself the package also asks a stranger's server.
NetInfo.configure({ reachabilityShouldRun: () => false });

export const readNetworkState = () => NetInfo.fetch();
