import { type ComponentRef, useRef } from 'react';
import { View } from 'react-native';
import { type SCREENS, useVeltoRoute } from '@libs/navigation';
import {
  BottomSheetWrapper,
  createStyleSheet,
  DeprecatedHeading,
  NavigationBarPlaceholder,
  useFullScreenBottomSheetHeightWithWindowInsets,
  useStyleSheet,
} from '@libs/uikit-rn';
import { GeoSelectorContent } from './GeoSelectorContent';

type GeoSelectorBottomSheetProps = {
  /**
   * Must not be the guarded navigation, which ignores calls that come too soon: the screen has to close with its
   * sheet.
   */
  navigation: { goBack: () => void };
  title?: string;
};

/** Lets an existing customer change their city. */
export function GeoSelectorBottomSheet({
  navigation,
  title = 'Где искать\nспециалистов',
}: GeoSelectorBottomSheetProps) {
  const styles = useStyleSheet(styleSheet);
  const { params } = useVeltoRoute<typeof SCREENS.GEO.SELECTOR_BOTTOM_SHEET>();
  const sheet = useRef<ComponentRef<typeof BottomSheetWrapper>>(null);
  const height = useFullScreenBottomSheetHeightWithWindowInsets();
  return (
    <>
      <BottomSheetWrapper ref={sheet} snapPoints={[height]} onClosed={() => navigation.goBack()}>
        <View testID="GeoSelectorBottomSheetTitle" style={styles.title}>
          <DeprecatedHeading size="m" color="g500">
            {title}
          </DeprecatedHeading>
        </View>
        <GeoSelectorContent clientId={params.clientId} onClose={() => sheet.current?.close()} />
      </BottomSheetWrapper>
      <NavigationBarPlaceholder />
    </>
  );
}

const styleSheet = createStyleSheet(({ theme: { spaces } }) => ({
  title: { marginBottom: spaces[4], marginLeft: spaces[7], justifyContent: 'center' },
}));
