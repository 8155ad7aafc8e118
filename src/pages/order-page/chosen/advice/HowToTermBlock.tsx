import { useTimeStampedName } from '@core/hooks';
import { bottomSheetOptions, ScreenPortal, useVeltoNavigation } from '@libs/navigation';
import { createStyleSheet, Typography, useStyleSheet } from '@libs/uikit-rn';
import picture from '../pictures/howToTerm.png';
import { useTrackAction } from '../SelectedSpecScreenContext';
import { AdviceTile } from './AdviceTile';
import { HowToTermBlockContent } from './HowToTermBlockContent';

export function HowToTermBlock() {
  const styles = useStyleSheet(sheet);
  const name = useTimeStampedName('dropdown/howToTermBlockContent');
  const { navigate } = useVeltoNavigation();
  const trackAction = useTrackAction();
  const open = () => {
    trackAction('how_to_pay'); // counted together with the advice on payment
    navigate(name);
  };
  return (
    <>
      <ScreenPortal name={name} options={bottomSheetOptions} component={HowToTermBlockContent} />
      <AdviceTile
        title="Как заключить договор?"
        picture={picture}
        pictureStyle={styles.picture}
        onPress={open}
        style={styles.tile}
      >
        <Typography font="BodyM" color="g450" style={styles.text}>
          {'Рекомендуем заключить\nдоговор'}
        </Typography>
      </AdviceTile>
    </>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  tile: { height: 120, paddingRight: spaces[11] },
  text: { marginTop: spaces[2] },
  picture: { top: spaces[4], width: 49, height: 88 },
}));
