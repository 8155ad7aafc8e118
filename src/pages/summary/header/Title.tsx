import { type Ref, type RefObject, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Platform, Pressable, type StyleProp, type TextStyle } from 'react-native';
import Animated, {
  type AnimatedStyle,
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { bindShortWords } from '@core/russian';
import {
  createAnimatedFunctionComponent,
  createStyleSheet,
  DeprecatedHeading,
  getLayoutHeight,
  TOKENS,
  useStyleSheet,
} from '@libs/uikit-rn';
import { TITLE_MAX_NUMBER_OF_LINES, useOrderScreenTitleHeading } from '@widgets/order-card';
import { useSummaryCommonParams, useSummaryLayoutData } from '../Provider';
import { SUMMARY_COMPONENTS_TEST_IDS } from '../testIds';

export type FlickTitleHandle = {
  /** Blinks as soon as the title has been measured. `duration` is the length of one fade, in milliseconds. */
  flickIndicator: (times: number, duration: number) => void;
  cancelFlick: () => void;
};

const AnimatedHeading = createAnimatedFunctionComponent(DeprecatedHeading);

/** A caret after the end of the title, which shows that it can be edited. */
function useIndicator(ref: Ref<FlickTitleHandle>) {
  const opacity = useSharedValue(0);
  const [lastLineWidth, setLastLineWidth] = useState<number>();
  const pending = useRef<() => void>(undefined);

  useImperativeHandle(ref, () => {
    const cancelFlick = () => {
      cancelAnimation(opacity);
      opacity.set(0);
    };
    return {
      cancelFlick,
      flickIndicator(times, duration) {
        const blink = () => {
          cancelFlick();
          opacity.set(withRepeat(withTiming(0.7, { duration }), 2 * times, true));
        };
        if (lastLineWidth === undefined) pending.current = blink;
        else blink();
      },
    };
  }, [opacity, lastLineWidth]);
  useEffect(() => {
    if (lastLineWidth !== undefined) pending.current?.();
  }, [lastLineWidth]);

  const style = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return { style: [style, { left: lastLineWidth ?? OUT_OF_SIGHT }], setLastLineWidth };
}
const OUT_OF_SIGHT = -100;

const keep = (ref: RefObject<number>, height: number) => {
  ref.current = height;
};

type TitleProps = {
  ref?: Ref<FlickTitleHandle>;
  title: string;
  /** Includes the colour. */
  style?: StyleProp<AnimatedStyle<TextStyle>>;
  onTitlePress: () => void;
};

/** The order's title, with the same layout as on the order's screen. */
export function Title({ ref = null, title, style, onTitlePress }: TitleProps) {
  const styles = useStyleSheet(sheet);
  const { canEdit } = useSummaryCommonParams();
  const { titleHeight } = useSummaryLayoutData();
  const shown = bindShortWords(title);
  const { size, numberOfLines } = useOrderScreenTitleHeading(shown);
  const { lineHeight } = TOKENS.deprecatedFonts.heading[size];
  const indicator = useIndicator(ref);
  return (
    <Pressable
      role="button"
      aria-label={canEdit ? `Изменить название: ${title}` : undefined}
      aria-hidden={!title} // not loaded yet
      disabled={!title}
      onPress={onTitlePress}
      style={styles.container}
    >
      <AnimatedHeading
        key={title}
        size={size}
        numberOfLines={Platform.OS === 'android' ? numberOfLines : TITLE_MAX_NUMBER_OF_LINES}
        testID={SUMMARY_COMPONENTS_TEST_IDS.SUMMARY_TITLE}
        style={style}
        onLayout={(event) => keep(titleHeight, getLayoutHeight(event))}
        onTextLayout={({ nativeEvent }) =>
          indicator.setLastLineWidth(nativeEvent.lines.at(-1)?.width || undefined)
        }
      >
        {shown}
      </AnimatedHeading>
      {canEdit && <Animated.View style={[styles.indicator, { height: lineHeight }, indicator.style]} />}
    </Pressable>
  );
}

const sheet = createStyleSheet(({ theme: { colors } }) => ({
  container: { overflow: 'hidden' },
  indicator: {
    position: 'absolute',
    bottom: 0,
    width: 2,
    borderRadius: 2,
    backgroundColor: colors.veltoBrand,
  },
}));
