// Measures how much an unopened route costs at the start.
import '@platform/start';
import { NavigationContainer } from '@react-navigation/native';
import { AppRegistry, Text } from 'react-native';
import {
  bottomSheetOptions,
  createNavigatorWithErrorBoundary,
  ErrorBoundaryContextProvider,
  SCREENS,
} from '@libs/navigation';

const Stack = createNavigatorWithErrorBoundary();
const names = Object.values(SCREENS).flatMap((group) => Object.values(group));
const Page = () => <Text>ready</Text>;

AppRegistry.registerComponent('bench', () => ({ routes }: { routes: 'one' | 'all' }) => (
  <ErrorBoundaryContextProvider
    nativeModuleReloadApp={() => {}}
    versionInfo={{ app: null, build: null }}
    onError={() => {}}
  >
    <NavigationContainer>
      <Stack.Navigator>
        {(routes === 'all' ? names : names.slice(0, 1)).map((name) => (
          <Stack.Screen key={name} name={name} getComponent={() => Page} options={bottomSheetOptions} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  </ErrorBoundaryContextProvider>
));
