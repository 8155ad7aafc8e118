import { Platform, Pressable } from 'react-native';
import {
  createStyleSheet,
  Icon24FiFileText,
  Icon24FiLink,
  openTextLink,
  Typography,
  useStyleSheet,
  useTheme,
} from '@libs/uikit-rn';
import { inAppBrowser } from '@platform/in-app-browser';

async function openDocument(address: string): Promise<void> {
  // On Android, PDFs are shown by another app, not the browser.
  if (Platform.OS !== 'ios' || !inAppBrowser.isAvailable()) return openTextLink(address);
  await inAppBrowser.open(address, { showTitle: true }).catch(() => openTextLink(address));
}

/** A document to open. */
export function TermContainer({ termText, termLink }: { termText: string; termLink: string }) {
  const styles = useStyleSheet(sheet);
  const { g450, g500 } = useTheme().colors;
  return (
    <Pressable role="link" onPress={() => void openDocument(termLink)} style={styles.row}>
      <Icon24FiFileText color={g450} />
      <Typography font="BodyL" style={styles.text}>
        {termText}
      </Typography>
      <Icon24FiLink color={g500} />
    </Pressable>
  );
}

const sheet = createStyleSheet(({ theme: { colors, radii, spaces } }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces[2],
    marginBottom: spaces[2],
    padding: spaces[4],
    borderRadius: radii.m,
    borderCurve: 'continuous',
    backgroundColor: colors.g200,
  },
  text: { flex: 1 },
}));
