import { useRef } from 'react';
import { Platform, useWindowDimensions, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { type ScreenProps, SCREENS, useVeltoRoute } from '@libs/navigation';
import {
  type BottomSheet,
  BottomSheetWrapper,
  Button,
  ButtonsGroup,
  createStyleSheet,
  Icon24Plus,
  openTextLink,
  useStyleSheet,
  useTheme,
  useWindowInsets,
} from '@libs/uikit-rn';
import { MarkdownPage } from './MarkdownPage';
import { useBottomSheetNavigation } from './useBottomSheetNavigation';

/** Each text is a separate page. */
export type MarkdownScreenParams = { content: string[] };

declare module '@libs/navigation/routeParams' {
  interface RouteParams {
    [SCREENS.ROOT.MARKDOWN_BOTTOMSHEET]: MarkdownScreenParams;
  }
}

const snapPoints = ['80%'];

export function MarkdownScreen({ navigation }: ScreenProps) {
  const styles = useStyleSheet(styleSheet);
  const { colors, spaces } = useTheme();
  const { content } = useVeltoRoute<typeof SCREENS.ROOT.MARKDOWN_BOTTOMSHEET>().params;
  const { width } = useWindowDimensions();
  const { bottom } = useWindowInsets();
  const pages = useBottomSheetNavigation(content.length, 0);
  const sheet = useRef<BottomSheet>(null);
  const close = () => sheet.current?.close();

  // On iOS, the linked page would open behind the sheet, so the sheet closes first.
  const linkAfterClosing = useRef<string>(undefined);
  function openLink(address: string): void {
    if (Platform.OS !== 'ios') return openTextLink(address);
    linkAfterClosing.current = address;
    close();
  }
  function leave(): void {
    navigation.goBack();
    if (linkAfterClosing.current) openTextLink(linkAfterClosing.current);
  }

  const createOrder = () => navigation.replace(SCREENS.ROOT.TOLM_SCREEN, { fromSection: 'how_velto_works' });

  return (
    <BottomSheetWrapper ref={sheet} snapPoints={snapPoints} onClosed={leave}>
      <Animated.View style={[styles.strip, { width: content.length * width }, pages.containerStyle]}>
        {content.map((text, index) => (
          <MarkdownPage
            // oxlint-disable-next-line react/no-array-index-key -- the pages never change
            key={`markdown-content-${index}`}
            isShown={index === pages.page}
            onLinkPress={openLink}
          >
            {text}
          </MarkdownPage>
        ))}
      </Animated.View>
      <View style={[styles.buttons, { paddingBottom: bottom + spaces[4] }]}>
        {pages.isSingle ? (
          <Button color="g200" onPress={close}>
            Понятно
          </Button>
        ) : (
          <ButtonsGroup>
            {!pages.isFirst && !pages.isLast && (
              <Button color="g200" style={{ flex: 1 }} onPress={pages.navigatePrev}>
                Назад
              </Button>
            )}
            {pages.isLast ? (
              <Button
                color="veltoBrand"
                leading={<Icon24Plus width={24} height={24} color={colors.g100} />}
                onPress={createOrder}
              >
                Создать заказ
              </Button>
            ) : (
              <Button color="veltoBrand" style={{ flex: 2 }} onPress={pages.navigateNext}>
                Дальше
              </Button>
            )}
          </ButtonsGroup>
        )}
      </View>
    </BottomSheetWrapper>
  );
}

const styleSheet = createStyleSheet(({ theme: { spaces } }) => ({
  strip: { flex: 1, flexDirection: 'row' },
  buttons: { paddingTop: spaces[4], paddingHorizontal: spaces[6] },
}));
