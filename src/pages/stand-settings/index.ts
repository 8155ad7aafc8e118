export { StandSettingsScreen } from './StandSettingsScreen';
