export { Text as LaidOutText } from 'react-native';
