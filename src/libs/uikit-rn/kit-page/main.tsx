// Not the app: an entry of its own, which `npm run kit` starts. It shows every control in its states.
import '@platform/start';
import './screenOfFrame';
import { AppRegistry } from 'react-native';
import { KitPage } from './KitPage';

AppRegistry.registerComponent('kit', () => KitPage);
AppRegistry.runApplication('kit', { rootTag: document.getElementById('root') });
