import { useTimeStampedName } from '@core/hooks';
import { bottomSheetOptions, ScreenPortal, useVeltoNavigation } from '@libs/navigation';
import { createStyleSheet, useStyleSheet } from '@libs/uikit-rn';
import picture from '../pictures/howToPay.png';
import { useTrackAction } from '../SelectedSpecScreenContext';
import { AdviceTile } from './AdviceTile';
import { HowToPayBlockContent } from './HowToPayBlockContent';

export function HowToPayBlock() {
  const styles = useStyleSheet(sheet);
  const name = useTimeStampedName('dropdown/howToPayBlockContent');
  const { navigate } = useVeltoNavigation();
  const trackAction = useTrackAction();
  const open = () => {
    trackAction('how_to_pay');
    navigate(name);
  };
  return (
    <>
      <ScreenPortal name={name} options={bottomSheetOptions} component={HowToPayBlockContent} />
      <AdviceTile
        title={'Кому платить\nза заказ'}
        picture={picture}
        pictureStyle={styles.picture}
        onPress={open}
      />
    </>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  picture: { bottom: spaces[4], width: 79, height: 70 },
}));
