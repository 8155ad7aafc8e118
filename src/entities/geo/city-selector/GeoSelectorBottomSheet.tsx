import { type ComponentRef, useRef } from 'react';
import { View } from 'react-native';
import { type SCREENS, useScreenRemoval, useVeltoRoute } from '@libs/navigation';
import {
  BottomSheetWrapper,
  createStyleSheet,
  DeprecatedHeading,
  NavigationBarPlaceholder,
  useFullScreenBottomSheetHeightWithWindowInsets,
  useStyleSheet,
} from '@libs/uikit-rn';
import { GeoSelectorContent } from './GeoSelectorContent';

/** Lets an existing customer change their city. */
export function GeoSelectorBottomSheet({ title = 'Где искать\nспециалистов' }: { title?: string }) {
  const styles = useStyleSheet(styleSheet);
  const { params } = useVeltoRoute<typeof SCREENS.GEO.SELECTOR_BOTTOM_SHEET>();
  const sheet = useRef<ComponentRef<typeof BottomSheetWrapper>>(null);
  const height = useFullScreenBottomSheetHeightWithWindowInsets();
  return (
    <>
      <BottomSheetWrapper
        ref={sheet}
        snapPoints={[height]}
        keyboardBehavior="extend" // otherwise, it moves up below the clock
        onClosed={useScreenRemoval()}
      >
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
