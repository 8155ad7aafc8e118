import { useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { TOKENS } from '../tokens';
import { BottomBarWithCollapsingDescription } from './BottomBarWithCollapsingDescription';

/** Scroll down to see the description sink behind the button. */
export function OfAList() {
  const { height } = useWindowDimensions();
  const scrollOffset = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollOffset.set(contentOffset.y));
  return (
    <View style={{ height, margin: -TOKENS.spaces[4], overflow: 'hidden' }}>
      <Animated.ScrollView tabIndex={0} onScroll={onScroll} scrollEventThrottle={16}>
        <View style={{ height: 3000, backgroundColor: TOKENS.colors.g200 }} />
      </Animated.ScrollView>
      <BottomBarWithCollapsingDescription
        buttonText="Предложить заказ"
        descriptionText="Расскажите о задаче, и специалист ответит, сможет ли взяться"
        onPress={() => {}}
        scrollOffset={scrollOffset}
      />
    </View>
  );
}
