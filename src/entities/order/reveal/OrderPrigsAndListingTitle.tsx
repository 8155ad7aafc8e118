import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, { FadeInUp, FadeOutUp } from 'react-native-reanimated';
import {
  createStyleSheet,
  DeprecatedTypography,
  IntersectionObserver,
  LoadingDots,
  TitleRow,
  useStyleSheet,
} from '@libs/uikit-rn';
import { AnimatedCounter } from './AnimatedCounter';

type Size = 's' | 'm' | 'l';
type Props = {
  statusText: string;
  withStatusTextDots?: boolean;
  statusDescription: string;
  /** Changing this animates the old texts out and the new ones in. */
  viewKey: string;
  withVisibleCounter?: boolean;
  counterValue: number;
  withCounterAnimation?: boolean;
  onVisible?: () => void;
  onHidden?: () => void;
  headingSize?: Size;
  textSize?: Size;
  withoutAnimation?: boolean;
  style?: StyleProp<ViewStyle>;
};

const entering = FadeInUp.duration(300);
const exiting = FadeOutUp.duration(200);

/** The heading above an order's specialists: what is being done to find them, and how many there are. */
export function OrderPrigsAndListingTitle({
  statusText,
  withStatusTextDots = false,
  statusDescription,
  viewKey,
  withVisibleCounter = false,
  counterValue,
  withCounterAnimation,
  onVisible,
  onHidden,
  headingSize = 's',
  textSize = 's',
  withoutAnimation = false,
  style,
}: Props) {
  const styles = useStyleSheet(sheet);
  const changing = (key: string, content: ReactNode) =>
    withoutAnimation ? (
      content
    ) : (
      <Animated.View key={key} entering={entering} exiting={exiting}>
        {content}
      </Animated.View>
    );
  const content = (
    <>
      <View style={styles.row}>
        {changing(
          viewKey,
          <TitleRow noMargin size={headingSize}>
            {statusText}
            {withStatusTextDots && <LoadingDots color="g500" offColor="g100" />}
          </TitleRow>,
        )}
        {withVisibleCounter && counterValue > 0 && (
          <AnimatedCounter value={counterValue} withAnimation={withCounterAnimation} size={headingSize} />
        )}
      </View>
      {changing(
        `${viewKey}_${statusDescription}`,
        <DeprecatedTypography size={textSize} color="g450">
          {statusDescription}
        </DeprecatedTypography>,
      )}
    </>
  );
  const blockStyle = [styles.block, style];
  if (!onVisible && !onHidden) return <View style={blockStyle}>{content}</View>;
  return (
    <IntersectionObserver onVisible={onVisible} onHidden={onHidden} style={blockStyle}>
      {content}
    </IntersectionObserver>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  block: { gap: spaces[1] },
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'baseline' },
}));
