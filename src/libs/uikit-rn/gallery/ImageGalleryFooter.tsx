import { type ReactNode, useCallback, useEffect, useState } from 'react';
import { Pressable, useWindowDimensions, View } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';
import Animated, { css, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { Avatar } from '../avatar/Avatar';
import { Typography } from '../text/Typography';
import { createStyleSheet, useStyleSheet } from '../theme';
import type { CollapsedState } from './collapse';
import { Darkening, FooterBackground } from './FooterBackground';
import { ImageDescription } from './ImageDescription';
import { useScrollGradient } from './useScrollGradient';

type ImageGalleryFooterProps = {
  author?: { avatar?: string; name?: string };
  /** Shown at the end of the author's row. */
  rightCornerBlock?: ReactNode;
  description?: string;
  tags?: string[];
  price?: string;
  additionalFooterContent?: ReactNode;
};

/** The texts about a picture, on a background that gets darker towards the bottom. */
export function ImageGalleryFooter({
  author,
  rightCornerBlock,
  description,
  tags,
  price,
  additionalFooterContent,
}: ImageGalleryFooterProps) {
  const styles = useStyleSheet(sheet);
  const { height: windowHeight } = useWindowDimensions();
  const [collapsedState, setCollapsedState] = useState<CollapsedState>('noneed');
  const isExtended = collapsedState === 'extend';

  const [isReady, setReady] = useState(false);
  const showContent = useCallback(() => setReady(true), []);
  const hasDescriptions = Boolean(description || tags || price);
  useEffect(() => {
    if (hasDescriptions) return undefined;
    const timer = setTimeout(showContent, 30);
    return () => clearTimeout(timer);
  }, [hasDescriptions, showContent]);

  const { scrollGradientVisible, handleLayout, handleContentSizeChange, handleScroll } = useScrollGradient();
  const scrollGradient = useAnimatedStyle(() => ({
    opacity: withTiming(isExtended && scrollGradientVisible.get() ? 1 : 0, { duration: 300 }),
  }));
  return (
    <View>
      {isExtended && (
        <Pressable
          role="button"
          aria-label="Свернуть описание"
          style={[styles.outside, { top: -windowHeight, height: 2 * windowHeight }]}
          onPress={() => setCollapsedState('collapsed')}
        />
      )}
      <FooterBackground isExtended={isExtended} />
      <Animated.View style={[appearing.content, isReady && appearing.shown]}>
        <ScrollView
          style={{ maxHeight: 0.625 * windowHeight }}
          contentContainerStyle={styles.scrollContent}
          scrollEnabled={isExtended}
          scrollEventThrottle={16}
          onLayout={handleLayout}
          onContentSizeChange={handleContentSizeChange}
          onScroll={handleScroll}
        >
          {hasDescriptions && (
            <ImageDescription
              description={description}
              tags={tags}
              price={price}
              collapsedState={collapsedState}
              onChangeCollapsedState={setCollapsedState}
              onReady={showContent}
              style={styles.descriptions}
            />
          )}
          <View style={styles.author}>
            {author && (
              <>
                <Avatar size="xs" circled img={{ uri: author.avatar }} />
                <Typography font="BodyMSemiBold" color="g100" style={styles.name}>
                  {author.name}
                </Typography>
              </>
            )}
            {rightCornerBlock && (
              <View style={styles.corner}>
                {typeof rightCornerBlock === 'string' ? (
                  <Typography color="g100">{rightCornerBlock}</Typography>
                ) : (
                  rightCornerBlock
                )}
              </View>
            )}
          </View>
          {additionalFooterContent}
        </ScrollView>
        <Animated.View style={[styles.scrollGradient, scrollGradient]}>
          <Darkening />
        </Animated.View>
      </Animated.View>
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  outside: { position: 'absolute', width: '100%' },
  scrollContent: { paddingHorizontal: spaces[6] },
  scrollGradient: { position: 'absolute', bottom: 0, width: '105%', height: 50, pointerEvents: 'none' },
  descriptions: { marginBottom: spaces[4] },
  author: { flexDirection: 'row', alignItems: 'center' },
  name: { marginLeft: spaces[2], flexShrink: 1 },
  corner: { marginLeft: 'auto', paddingLeft: spaces[2] },
}));
const appearing = css.create({
  content: {
    opacity: 0,
    transform: [{ translateY: 10 }],
    transitionProperty: ['opacity', 'transform'],
    transitionDuration: [500, 300],
  },
  shown: { opacity: 1, transform: [{ translateY: 0 }] },
});
