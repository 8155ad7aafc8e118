import { type ReactNode, useState, useSyncExternalStore } from 'react';
import { ScrollView, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { WindowAdditionalInsetsProvider } from '../insets/WindowAdditionalInsets';
import { Typography } from '../text/Typography';
import { createStyleSheet, ThemeProvider, useStyleSheet } from '../theme';
import { ToastController } from '../toast/ToastController';
import { controls, examplesOf } from './examples';

/** The widths of a large and a small phone, for which the kit uses different sizes. */
const phones = [390, 360];

/** Browsers have no system bars. */
const noInsets = {
  insetAndroidWithNavigationBar: 0,
  insetAndroidWithGestureBar: 0,
  insetAndroidWithoutBars: 0,
  insetIOSWithBottomBar: 0,
  insetIOSWithoutBars: 0,
};

function useAddress(): URL {
  const address = useSyncExternalStore(
    (onMove) => {
      window.addEventListener('popstate', onMove);
      return () => window.removeEventListener('popstate', onMove);
    },
    () => window.location.href,
  );
  return new URL(address);
}

/**
 * `/` lists the controls and shows the selected one as on two phones. `/?show=Button` only shows that control's
 * examples.
 */
export function KitPage() {
  const shown = useAddress().searchParams.get('show');
  return <KitContexts>{shown ? <Examples shown={shown} /> : <Overview />}</KitContexts>;
}

/** What the examples need around them. */
export const KitContexts = ({ children }: { children: ReactNode }) => (
  <GestureHandlerRootView style={{ flex: 1 }}>
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <ThemeProvider>
        <WindowAdditionalInsetsProvider {...noInsets}>
          {children}
          <ToastController />
        </WindowAdditionalInsetsProvider>
      </ThemeProvider>
    </SafeAreaProvider>
  </GestureHandlerRootView>
);

function Examples({ shown }: { shown: string }) {
  const styles = useStyleSheet(sheet);
  const [control = '', only] = shown.split('.');
  const examples = examplesOf(control).filter(([name]) => !only || name === only);
  return (
    <ScrollView tabIndex={0} style={styles.paper} contentContainerStyle={styles.examples}>
      {examples.map(([name, Example]) => (
        <View key={name} style={styles.example}>
          {!only && (
            <Typography font="BodyS" color="g400">
              {name}
            </Typography>
          )}
          <Example />
        </View>
      ))}
    </ScrollView>
  );
}

function Overview() {
  const styles = useStyleSheet(sheet);
  const [shown, setShown] = useState(window.location.hash.slice(1) || controls[0]);
  const show = (control: string) => {
    window.location.hash = control;
    setShown(control);
  };
  return (
    <View style={styles.overview}>
      <ScrollView style={styles.controls}>
        {controls.map((control) => (
          <Typography
            key={control}
            font={control === shown ? 'BodyMSemiBold' : 'BodyM'}
            onPress={() => show(control)}
          >
            {control}
          </Typography>
        ))}
      </ScrollView>
      {phones.map((width) => (
        // oxlint-disable-next-line react/iframe-missing-sandbox -- it shows this same page
        <iframe key={width} title={`${width} wide`} src={`/?show=${shown}`} style={{ width, border: 0 }} />
      ))}
    </View>
  );
}

const sheet = createStyleSheet(({ theme }) => ({
  paper: { backgroundColor: theme.colors.g100 },
  examples: { gap: theme.spaces[6], padding: theme.spaces[4] },
  example: { gap: theme.spaces[2] },
  overview: { flex: 1, flexDirection: 'row', gap: theme.spaces[4], backgroundColor: theme.colors.g200 },
  controls: { flexGrow: 0, padding: theme.spaces[4] },
}));
