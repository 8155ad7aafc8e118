import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import {
  createStyleSheet,
  DeprecatedHeading,
  getBottomBarBottomPadding,
  useStyleSheet,
  useWindowInsets,
} from '@libs/uikit-rn';

type Props = {
  title: string;
  titleTestID?: string;
  /** The button that continues. */
  footer: ReactNode;
  children: ReactNode;
};

/**
 * The layout of the screens between the sign-in and the main screen. The title is at the same height as in the
 * sign-in steps.
 */
export function FlowScreen({ title, titleTestID, footer, children }: Props) {
  const styles = useStyleSheet(sheet);
  const { top, bottom } = useWindowInsets();
  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: getBottomBarBottomPadding(bottom) }]}>
      <ScrollView contentContainerStyle={styles.content}>
        <DeprecatedHeading size="m" color="g500" testID={titleTestID} style={styles.title}>
          {title}
        </DeprecatedHeading>
        {children}
      </ScrollView>
      <View style={styles.footer}>{footer}</View>
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { colors, grids, spaces } }) => ({
  screen: { flex: 1, backgroundColor: colors.g100 },
  content: { paddingTop: 60, paddingBottom: spaces[6] },
  title: { marginHorizontal: grids.containerHorizontalText },
  footer: { marginHorizontal: grids.containerHorizontalContent },
}));
