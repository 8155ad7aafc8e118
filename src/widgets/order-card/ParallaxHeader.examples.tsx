import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, {
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { getOrderImagePattern } from '@entities/order';
import {
  DeprecatedHeading,
  Icon24ChevronUp,
  Icon24DotsMenu,
  TextRow,
  TOKENS,
  Typography,
} from '@libs/uikit-rn';
import {
  ContainerWithParallaxHeader,
  type ContainerWithParallaxHeaderProps,
} from './header/ContainerWithParallaxHeader';
import { CONTENT_BORDER_RADIUS, HEADER_MASK_HEIGHT } from './layout';

const { g100, g200, tempDark } = TOKENS.colors;
const line = (text: string) => (
  <Typography font="BodyMSemiBold" color="g100" numberOfLines={1}>
    {text}
  </Typography>
);

function Page({ inHeader }: { inHeader: Partial<ContainerWithParallaxHeaderProps> }) {
  const { height } = useWindowDimensions();
  const scrollOffset = useSharedValue(0);
  const headerHeight = useSharedValue(0);
  const dropdownIsOpened = useSharedValue(false);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollOffset.set(contentOffset.y));
  const space = useAnimatedStyle(() => ({ height: headerHeight.get() - HEADER_MASK_HEIGHT }));
  return (
    <View style={{ height, margin: -TOKENS.spaces[4], backgroundColor: tempDark }}>
      <ContainerWithParallaxHeader
        scrollOffset={scrollOffset}
        headerHeight={headerHeight}
        contentTranslateY={useSharedValue(0)}
        dropdownIsOpened={dropdownIsOpened}
        contentBorderRadius={CONTENT_BORDER_RADIUS}
        contentComponentStyle={styles.ground}
        {...inHeader}
        dropdownOptions={
          inHeader.dropdownOpenIcon && (
            <Pressable role="button" onPress={() => dropdownIsOpened.set(false)}>
              <TextRow color="g100">Скрыть заказ</TextRow>
            </Pressable>
          )
        }
      >
        <Animated.ScrollView tabIndex={0} onScroll={onScroll} scrollEventThrottle={16}>
          <Animated.View style={space} />
          {['Предложения', 'Подходящие специалисты', 'Адрес'].map((title) => (
            <View key={title} style={styles.panel}>
              <DeprecatedHeading size="s">{title}</DeprecatedHeading>
            </View>
          ))}
        </Animated.ScrollView>
      </ContainerWithParallaxHeader>
    </View>
  );
}

export const OfAnOrder = () => (
  <Page
    inHeader={{
      bigTitle: (
        <DeprecatedHeading size="m" color="g100">
          Заменить смеситель на кухне
        </DeprecatedHeading>
      ),
      smallTitleOnTop: line('Ждём предложений'),
      smallTitleOnBottom: line('Заменить смеситель на кухне'),
      smallTitleIcon: <View style={styles.dot} />,
      backgroundPatternImage: getOrderImagePattern('l'),
      dropdownOpenIcon: <Icon24DotsMenu color={g100} />,
      dropdownCloseIcon: <Icon24ChevronUp color={g100} />,
    }}
  />
);

export const OfAList = () => (
  <Page
    inHeader={{
      backgroundColor: g200,
      bigTitle: <DeprecatedHeading size="l">Сантехники</DeprecatedHeading>,
      smallTitleOnTop: <Typography>1 240 велто</Typography>,
      smallTitleOnBottom: <Typography>1 240 велто, сантехники</Typography>,
    }}
  />
);

const styles = StyleSheet.create({
  ground: { backgroundColor: g200 },
  panel: {
    height: 400,
    marginBottom: 4,
    paddingTop: 32,
    paddingHorizontal: 24,
    borderRadius: TOKENS.radius.xxl,
    backgroundColor: g100,
  },
  dot: { width: 24, height: 24, borderRadius: 12, backgroundColor: g100 },
});
