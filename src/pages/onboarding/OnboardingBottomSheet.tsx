import { useRef } from 'react';
import { View } from 'react-native';
import { useMount } from '@core/hooks';
import { type ScreenProps, SCREENS } from '@libs/navigation';
import {
  type BottomSheet,
  bottomSheetHandleStyles,
  BottomSheetScrollView,
  BottomSheetWrapper,
  Button,
  ButtonsGroup,
  createStyleSheet,
  DeprecatedHeading,
  DeprecatedTypography,
  Divider,
  useBottomSheetDynamicSnapPoints,
  useStyleSheet,
  useTheme,
  useWindowInsets,
} from '@libs/uikit-rn';
import { setFinishedForcedTransitionFromZOZ } from '@platform/host';
import { useOnboardingAnalytics } from '@widgets/onboarding-block';
import { NewVersionIllustration } from './NewVersionIllustration';

/** Welcomes a customer who has just moved from the previous app. */
export function OnboardingBottomSheet({ navigation }: ScreenProps) {
  const styles = useStyleSheet(styleSheet);
  const { grids } = useTheme();
  const { bottom } = useWindowInsets();
  const { trackEvent } = useOnboardingAnalytics();
  const sheet = useRef<BottomSheet>(null);
  const content = useBottomSheetDynamicSnapPoints(['CONTENT_HEIGHT']);

  useMount(() => {
    setFinishedForcedTransitionFromZOZ();
    trackEvent('vovero_onboarding_shown', {});
  });

  return (
    <BottomSheetWrapper
      ref={sheet}
      snapPoints={content.animatedSnapPoints}
      contentHeight={content.animatedContentHeight}
      handleHeight={content.animatedHandleHeight}
      handleStyle={bottomSheetHandleStyles.absolute}
      onClosed={() => navigation.goBack()}
    >
      <BottomSheetScrollView>
        <View
          style={[styles.content, { paddingBottom: bottom || grids.containerVerticalText }]}
          onLayout={content.handleContentLayout}
        >
          <NewVersionIllustration style={styles.picture} />
          <DeprecatedHeading size="m" color="g500" style={styles.above}>
            Вуаля! Новый Велто
          </DeprecatedHeading>
          <DeprecatedTypography size="l" color="g500" style={styles.above}>
            {news}
          </DeprecatedTypography>
          <DeprecatedTypography size="l" color="g500">
            {whatStays}
          </DeprecatedTypography>
          <Divider style={styles.divider} />
          <ButtonsGroup flexDirection="column">
            <Button
              color="g500"
              onPress={() => navigation.replace(SCREENS.ROOT.ONBOARDING, { fromSection: 'onboarding_popup' })}
            >
              Больше про новинки
            </Button>
            <Button color="g200" onPress={() => sheet.current?.close()}>
              Что ж, приступим
            </Button>
          </ButtonsGroup>
        </View>
      </BottomSheetScrollView>
    </BottomSheetWrapper>
  );
}

const news =
  'Мы полностью обновили приложение, чтобы искать специалистов было ещё быстрее и приятнее. Изменили дизайн и\u00a0добавили новые функции.';
const whatStays =
  'В то же время кое-что осталось неизменным — велто всё\u00a0так\u00a0же готовы помочь с\u00a0любой задачей';

const styleSheet = createStyleSheet(({ theme: { grids, spaces } }) => ({
  content: { padding: grids.containerHorizontalText },
  picture: { alignSelf: 'center', marginBottom: spaces[2] },
  above: { marginBottom: spaces[3] },
  divider: {
    marginTop: spaces[6],
    marginBottom: spaces[4],
    marginHorizontal: -grids.containerHorizontalText,
  },
}));
