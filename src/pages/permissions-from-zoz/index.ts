export { PermissionsFromZozScreen } from './PermissionsFromZozScreen';
