import { useState } from 'react';
import { Image, useWindowDimensions } from 'react-native';
import { SCREENS, useCustomHardwareBackButtonHandler, useVeltoNavigation } from '@libs/navigation';
import {
  Button,
  ButtonsGroup,
  ContentSheet,
  createStyleSheet,
  Icon24Plus,
  useBottomPadding,
  useStyleSheet,
  useTheme,
} from '@libs/uikit-rn';
import { hardCodeScreenData, type HowItWorksButton } from './howItWorksPages';
import { Slider } from './Slider';

const { image, pages } = hardCodeScreenData;
const steps = { next: 1, back: -1 };

/** Explains the service to new customers, and ends by offering to create an order. */
export function HowVeltoWorkBottomSheet({ onClose }: { onClose: () => void }) {
  const styles = useStyleSheet(sheet);
  const { colors, spaces } = useTheme();
  const paddingBottom = useBottomPadding(spaces[9]);
  const { width } = useWindowDimensions();
  const navigation = useVeltoNavigation();
  const [currentPageIndex, setCurrentPageIndex] = useState(0);
  useCustomHardwareBackButtonHandler(navigation, onClose);

  function turn(action: HowItWorksButton['action']): void {
    const index = currentPageIndex + steps[action];
    if (index < pages.length) return setCurrentPageIndex(index);
    onClose();
    navigation.navigate(SCREENS.ROOT.TOLM_SCREEN, { fromSection: 'how_velto_works' });
  }
  const buttons = pages[currentPageIndex]?.buttons ?? [];
  return (
    <ContentSheet contentStyle={{ paddingBottom }} onClosed={onClose}>
      <Image source={image} style={styles.picture} />
      <Slider width={width} pages={pages} currentPageIndex={currentPageIndex} />
      <ButtonsGroup style={styles.buttons}>
        {buttons.map(({ label, action, showIcon }) => (
          <Button
            key={action}
            size="m"
            color={action === 'next' ? 'veltoBrand' : 'g100'}
            fullWidth={buttons.length === 1}
            leading={showIcon && <Icon24Plus color={colors.g100} />}
            onPress={() => turn(action)}
          >
            {label}
          </Button>
        ))}
      </ButtonsGroup>
    </ContentSheet>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  picture: { width: '80%', height: 'auto', aspectRatio: 1.425, alignSelf: 'center', marginBottom: spaces[8] },
  buttons: { paddingHorizontal: spaces[6] },
}));
