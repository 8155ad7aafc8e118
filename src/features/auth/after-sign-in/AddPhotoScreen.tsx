import { useState } from 'react';
import { View } from 'react-native';
import { attempt } from '@core/logger';
import { useClient } from '@entities/client';
import {
  type ScreenProps,
  SCREENS,
  stay,
  useCustomHardwareBackButtonHandler,
  useFocusEffect,
} from '@libs/navigation';
import {
  Button,
  createStyleSheet,
  DeprecatedTypography,
  Icon24ArrowRight,
  Loader,
  PermissionError,
  type PermissionErrorState,
  PermissionPopup,
  TextRow,
  useStyleSheet,
  useTheme,
} from '@libs/uikit-rn';
import { permissions } from '@platform/permissions';
import { saveAuthFlowScreen } from '../flow/savedAuthFlow';
import { checkIfNeedRequestPermissions } from '../home/checkIfNeedRequestPermissions';
import { FlowScreen } from './FlowScreen';
import { MissingCustomer } from './MissingCustomer';
import { trackPageAuthPhotoShown, trackPageAuthPhotoUploadLaterClicked } from './trackers';
import { usePhotoUpload } from './usePhotoUpload';
import { type UploadButton, type UploadButtonType, useUploadButtons } from './useUploadButtons';

const { MICRO_PROFILE, PERMISSIONS_REQUEST } = SCREENS.AUTH;

const openSettings = () =>
  attempt(
    () => permissions.openSettings(),
    { tags: ['@device', '#auth'], event: { category: 'device', action: 'openSettings' } },
    'Add photo screen: Error open permissions settings',
  );

/** Lets a new customer add a photo. They can't go back from here. */
export function AddPhotoScreen({ navigation }: ScreenProps) {
  const styles = useStyleSheet(sheet);
  const { colors } = useTheme();
  const { data: customer } = useClient();
  const [running, setRunning] = useState<UploadButtonType>();
  const [errorState, setErrorState] = useState<PermissionErrorState>(PermissionError.none);
  const uploadPhoto = usePhotoUpload();
  useFocusEffect(trackPageAuthPhotoShown);
  useCustomHardwareBackButtonHandler(navigation, stay);

  async function goOn() {
    const next = (await checkIfNeedRequestPermissions()) ? PERMISSIONS_REQUEST : MICRO_PROFILE;
    // An upload may finish after the customer has continued without it.
    if (!navigation.isFocused()) return;
    navigation.navigate(next);
    void saveAuthFlowScreen(next);
  }
  function postpone() {
    trackPageAuthPhotoUploadLaterClicked();
    void goOn();
  }
  const buttons = useUploadButtons(
    async (...photo) => {
      const isDone = await uploadPhoto(...photo);
      setRunning(undefined);
      if (isDone) await goOn();
    },
    setRunning,
    () => setErrorState(PermissionError.gallery),
    () => setErrorState(PermissionError.camera),
  );
  const closePopup = () => setErrorState(PermissionError.none);

  if (!customer) return <MissingCustomer />;
  return (
    <FlowScreen
      title="Добавьте ваше фото"
      footer={
        <Button
          fullWidth
          color="g200"
          testID="auth_registration_photo_submit"
          trailing={<Icon24ArrowRight color={colors.g500} />}
          onPress={postpone}
        >
          Добавлю позже
        </Button>
      }
    >
      <DeprecatedTypography size="m" color="g450" style={styles.explanation}>
        Специалистам приятнее видеть человека, которому они помогают
      </DeprecatedTypography>
      <View style={styles.rows}>
        {buttons.map((button) => (
          <UploadRow key={button.type} button={button} isRunning={button.type === running} />
        ))}
      </View>
      <PermissionPopup
        errorState={errorState}
        onDismiss={closePopup}
        onAllow={() => {
          closePopup();
          void openSettings();
        }}
      />
    </FlowScreen>
  );
}

function UploadRow({ button, isRunning }: { button: UploadButton; isRunning: boolean }) {
  const styles = useStyleSheet(sheet);
  const { colors } = useTheme();
  const { icon: Icon, text, disabled, testID, onPress } = button;
  return (
    <TextRow
      size="l"
      testID={testID}
      aria-busy={isRunning}
      trailing={isRunning ? <Loader /> : <Icon width={24} height={24} color={colors.g500} />}
      onPress={onPress}
      style={[styles.row, disabled && styles.disabled]}
    >
      {text}
    </TextRow>
  );
}

const sheet = createStyleSheet(({ theme: { colors, grids, radii, spaces } }) => ({
  explanation: { marginTop: spaces[2], marginHorizontal: grids.containerHorizontalText },
  rows: { gap: spaces[2], marginTop: spaces[6], marginHorizontal: grids.containerHorizontalContent },
  row: {
    minHeight: 64,
    paddingHorizontal: spaces[5],
    borderRadius: radii.m,
    borderCurve: 'continuous',
    backgroundColor: colors.g200,
  },
  disabled: { opacity: 0.3 },
}));
