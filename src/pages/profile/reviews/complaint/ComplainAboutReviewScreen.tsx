import { useState } from 'react';
import { type SCREENS, useScreenRemoval, useVeltoRoute } from '@libs/navigation';
import {
  createStyleSheet,
  DeprecatedTypography,
  Input,
  Radio,
  showToast,
  useStyleSheet,
  useTheme,
} from '@libs/uikit-rn';
import { ReasonsPage } from '@widgets/survey';
import { ComplainButtonWithAnalytics, type ReasonKey } from './ComplainButtonWithAnalytics';

type Route = typeof SCREENS.PROFILE.COMPLAIN_ABOUT_REVIEW;

const REASONS = [
  { key: 'spam', label: 'Спам или реклама' },
  { key: 'hateSpeech', label: 'Ненормативная лексика' },
] as const;

const INPUT_ACCESSORY_ID = 'ComplainAboutReviewInputId';

/** Gives the customer time to see the thank-you before the screen closes. */
const GONE_AFTER = 150;

/** Asks why a review should be deleted. */
export function ComplainAboutReviewScreen() {
  const styles = useStyleSheet(sheet);
  const { colors } = useTheme();
  const { params } = useVeltoRoute<Route>();
  const removeScreen = useScreenRemoval();
  const [reason, setReason] = useState<ReasonKey>();
  const [otherReason, setOtherReason] = useState('');
  return (
    <ReasonsPage
      inputAccessoryViewID={INPUT_ACCESSORY_ID}
      title="На что хотите пожаловаться?"
      head={
        <DeprecatedTypography size="l" color="g450" style={styles.text}>
          Мы рассмотрим жалобу и при необходимости удалим отзыв
        </DeprecatedTypography>
      }
      button={
        <ComplainButtonWithAnalytics
          {...params}
          reasonValue={reason}
          otherReasonValue={otherReason}
          onComplain={() => {
            showToast('Спасибо! Мы проверим отзыв и удалим его при необходимости');
            setTimeout(removeScreen, GONE_AFTER);
          }}
        />
      }
    >
      {REASONS.map(({ key, label }) => (
        <Radio
          key={key}
          fullWidth
          tinted={false}
          label={label}
          labelPosition="start"
          labelStyle={styles.label}
          color={colors.g500}
          checked={reason === key}
          onChange={() => setReason(key)}
        />
      ))}
      <Input
        placeholder="Другая причина"
        multiline
        scrollEnabled={false}
        value={otherReason}
        onFocus={() => setReason('other')}
        onChangeText={(text) => {
          setReason('other');
          setOtherReason(text);
        }}
        inputAccessoryViewID={INPUT_ACCESSORY_ID}
        style={styles.input}
      />
    </ReasonsPage>
  );
}

const sheet = createStyleSheet(({ theme: { grids, spaces } }) => ({
  text: {
    marginHorizontal: grids.containerHorizontalContent,
    marginBottom: grids.containerVerticalContent,
  },
  label: { paddingVertical: spaces[3], paddingHorizontal: spaces[4] },
  input: { marginTop: spaces[3], marginBottom: spaces[6] },
}));
