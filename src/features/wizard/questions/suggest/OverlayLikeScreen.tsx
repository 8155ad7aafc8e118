import type { ReactNode } from 'react';
import { View } from 'react-native';
import { createStyleSheet, useStyleSheet } from '@libs/uikit-rn';
import { markSensitive } from '@platform/monitoring';

type OverlayLikeScreenProps = {
  /** Shown above the panel. */
  outOfContent: ReactNode;
  children: ReactNode;
  shadow: boolean;
  hasPersonalData: boolean;
};

/** A white panel that fills the rest of the slide. */
export function OverlayLikeScreen({
  outOfContent,
  children,
  shadow,
  hasPersonalData,
}: OverlayLikeScreenProps) {
  const styles = useStyleSheet(sheet);
  return (
    <View ref={hasPersonalData ? markSensitive : undefined} style={styles.screen}>
      {outOfContent}
      <View style={[styles.panel, shadow && styles.shadow]}>{children}</View>
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { colors, radii, shadows } }) => ({
  screen: { flex: 1, overflow: 'hidden' },
  panel: {
    flex: 1,
    minHeight: 140, // on small screens, the selected tags leave room for the field and what it suggests
    paddingTop: 24,
    borderTopLeftRadius: radii.xxl,
    borderTopRightRadius: radii.xxl,
    borderCurve: 'continuous',
    backgroundColor: colors.g100,
  },
  shadow: { boxShadow: shadows.cardM },
}));
