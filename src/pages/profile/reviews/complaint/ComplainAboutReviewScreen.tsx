import { useState } from 'react';
import { Platform, View } from 'react-native';
import { type SCREENS, useScreenRemoval, useVeltoRoute } from '@libs/navigation';
import {
  BottomBar,
  ButtonSizes,
  createStyleSheet,
  DeprecatedHeading,
  DeprecatedTypography,
  Input,
  KeyboardAwareScrollView,
  keyboardBarHeight,
  Radio,
  showToast,
  StickyKeyboardBar,
  useEmptyBottomBarHeight,
  useStyleSheet,
  useTheme,
} from '@libs/uikit-rn';
import { ComplainButtonWithAnalytics, type ReasonKey } from './ComplainButtonWithAnalytics';

type Route = typeof SCREENS.PROFILE.COMPLAIN_ABOUT_REVIEW;

const REASONS = [
  { key: 'spam', label: 'Спам или реклама' },
  { key: 'hateSpeech', label: 'Ненормативная лексика' },
] as const;

const INPUT_ACCESSORY_ID = 'ComplainAboutReviewInputId';
const isIos = Platform.OS === 'ios';

/** The customer sees the thanks before the screen goes. */
const GONE_AFTER = 150;

/** How much of the screen the bar with the button takes. */
const useScreenFooterHeight = () => ButtonSizes.m.height + useEmptyBottomBarHeight(0);

/** Asks why a review should be deleted. */
export function ComplainAboutReviewScreen() {
  const styles = useStyleSheet(sheet);
  const { colors } = useTheme();
  const { params } = useVeltoRoute<Route>();
  const removeScreen = useScreenRemoval();
  const [reason, setReason] = useState<ReasonKey>();
  const [otherReason, setOtherReason] = useState('');
  return (
    <View style={styles.screen}>
      <DeprecatedHeading size="m" style={styles.text}>
        На что хотите пожаловаться?
      </DeprecatedHeading>
      <DeprecatedTypography size="l" color="g450" style={styles.text}>
        Мы рассмотрим жалобу и при необходимости удалим отзыв
      </DeprecatedTypography>
      <KeyboardAwareScrollView
        keyboardShouldPersistTaps="handled"
        keyboardBarOffset={isIos ? 0 : keyboardBarHeight}
        keyboardVerticalOffset={isIos ? 8 : 6}
        automaticallyAdjustContentInsets={false}
        footerOffset={useScreenFooterHeight()}
      >
        <View style={styles.reasons}>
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
        </View>
      </KeyboardAwareScrollView>
      <BottomBar>
        <ComplainButtonWithAnalytics
          {...params}
          reasonValue={reason}
          otherReasonValue={otherReason}
          onComplain={() => {
            showToast('Спасибо! Мы проверим отзыв и удалим его при необходимости');
            setTimeout(removeScreen, GONE_AFTER);
          }}
        />
      </BottomBar>
      <StickyKeyboardBar inputAccessoryViewID={INPUT_ACCESSORY_ID} />
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { colors, grids, radii, spaces } }) => ({
  screen: { flex: 1, backgroundColor: colors.g100 },
  text: {
    marginHorizontal: grids.containerHorizontalContent,
    marginBottom: grids.containerVerticalContent,
  },
  reasons: {
    paddingHorizontal: grids.containerHorizontalContent,
    borderRadius: radii.xxl,
    borderCurve: 'continuous',
    backgroundColor: colors.g100,
  },
  label: { paddingVertical: spaces[3], paddingHorizontal: spaces[4] },
  input: { marginTop: spaces[3], marginBottom: spaces[6] },
}));
