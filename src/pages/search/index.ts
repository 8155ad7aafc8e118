export { TolmScreen } from './TolmScreen';
