import type { ReactNode } from 'react';
import { Platform, View } from 'react-native';
import {
  BottomBar,
  ButtonSizes,
  createStyleSheet,
  DeprecatedHeading,
  KeyboardAwareScrollView,
  keyboardBarHeight,
  StickyKeyboardBar,
  useEmptyBottomBarHeight,
  useStyleSheet,
  useWindowInsets,
} from '@libs/uikit-rn';

const isIos = Platform.OS === 'ios';

type ReasonsPageProps = {
  title: string;
  /** Stays above the answers, like the title. */
  head?: ReactNode;
  children: ReactNode;
  button: ReactNode;
  /** For the custom reason's field. */
  inputAccessoryViewID: string;
};

/** The space that the button takes up below the answers. */
function useScreenFooterHeight(): number {
  const { additionalBottom } = useWindowInsets();
  return ButtonSizes.m.height + useEmptyBottomBarHeight(additionalBottom);
}

/** Answers to choose from, and a button that stays above the keyboard. */
export function ReasonsPage({ title, head, children, button, inputAccessoryViewID }: ReasonsPageProps) {
  const styles = useStyleSheet(sheet);
  const { additionalBottom } = useWindowInsets();
  return (
    <View style={styles.screen}>
      <DeprecatedHeading size="m" style={styles.title}>
        {title}
      </DeprecatedHeading>
      {head}
      <KeyboardAwareScrollView
        keyboardShouldPersistTaps="handled"
        keyboardBarOffset={isIos ? 0 : keyboardBarHeight}
        keyboardVerticalOffset={isIos ? 8 : 6}
        automaticallyAdjustContentInsets={false}
        footerOffset={useScreenFooterHeight()}
      >
        <View style={styles.reasons}>{children}</View>
      </KeyboardAwareScrollView>
      <BottomBar additionalInsetBottom={additionalBottom}>{button}</BottomBar>
      <StickyKeyboardBar inputAccessoryViewID={inputAccessoryViewID} />
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { colors, grids } }) => ({
  screen: { flex: 1, backgroundColor: colors.g100 },
  title: {
    marginHorizontal: grids.containerHorizontalContent,
    marginBottom: grids.containerVerticalContent,
  },
  reasons: { paddingHorizontal: grids.containerHorizontalContent },
}));
