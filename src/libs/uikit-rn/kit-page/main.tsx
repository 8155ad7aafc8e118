// A separate entry, started by `npm run kit`. It shows every control in all its states.
import '@platform/start';
import './screenOfFrame';
import { AppRegistry } from 'react-native';
import { KitPage } from './KitPage';

AppRegistry.registerComponent('kit', () => KitPage);
AppRegistry.runApplication('kit', { rootTag: document.getElementById('root') });
