import { useState } from 'react';
import { Platform, View } from 'react-native';
import { registerEvent } from '@core/analytics';
import { useUserGeo } from '@entities/geo';
import { orderAnalyticsFetcher } from '@entities/order';
import { addProfileIdWithComplain, profileAnalyticsFetcher } from '@entities/profile';
import { type SCREENS, useVeltoNavigation, useVeltoRoute } from '@libs/navigation';
import {
  BottomBar,
  Button,
  ButtonSizes,
  createStyleSheet,
  DeprecatedHeading,
  Divider,
  InputWithCheck,
  KeyboardAwareScrollView,
  keyboardBarHeight,
  showToast,
  StickyKeyboardBar,
  useEmptyBottomBarHeight,
  useStyleSheet,
  useTheme,
} from '@libs/uikit-rn';
import { AnswerRows, type Ticks, useTicks } from '@widgets/survey';
import { getSelectedReasons, hasSelectedReasons, OTHER_REASON_KEY, REASONS } from './reasons';

type Route = typeof SCREENS.PROFILE.COMPLAIN_ABOUT_PROFILE;

const INPUT_ACCESSORY_ID = 'ComplainInputId';
const isIos = Platform.OS === 'ios';
/** The customer sees the thanks before the screen goes. */
const GONE_AFTER = 150;
const thanks =
  'Спасибо, что сообщили нам об этом, ваши отзывы помогают нам сделать Велто безопасным для всех';

/** How much of the screen the bar with the button takes. */
const useScreenFooterHeight = () => ButtonSizes.m.height + useEmptyBottomBarHeight(0);

/** Without an order nobody hears of the reasons. */
function useTrackPrepReportClicked() {
  const { params } = useVeltoRoute<Route>();
  const geoCityId = useUserGeo(({ geoCity }) => geoCity?.id);
  const { profileId, orderId, wizardSessionId, additionalAnalyticsData } = params;
  return (reasons: Ticks, otherReason: string) => {
    if (!orderId) return;
    registerEvent(
      'prep_report_clicked',
      {
        cancel_reasons: getSelectedReasons(reasons),
        ...(reasons[OTHER_REASON_KEY] && { cancel_reason_text: otherReason }),
        ...additionalAnalyticsData,
      },
      [
        profileAnalyticsFetcher({ profileId, orderId, geoCityId, wizardSessionId }),
        orderAnalyticsFetcher(orderId),
      ],
    );
  };
}

/** The customer complains about a specialist, who is no longer offered to them then. */
export function ComplainAboutProfileScreen() {
  const styles = useStyleSheet(sheet);
  const { colors } = useTheme();
  const { params } = useVeltoRoute<Route>();
  const { goBack } = useVeltoNavigation();
  const { ticks: reasons, tick } = useTicks();
  const [otherReason, setOtherReason] = useState('');
  const track = useTrackPrepReportClicked();
  const complain = async () => {
    track(reasons, otherReason);
    await addProfileIdWithComplain(params.profileId);
    showToast(thanks);
    setTimeout(() => goBack(params.additionalGoBackOnSuccess ? () => goBack() : undefined), GONE_AFTER);
  };
  return (
    <View style={styles.screen}>
      <DeprecatedHeading size="m" style={styles.heading}>
        Почему хотите пожаловаться на специалиста?
      </DeprecatedHeading>
      <Divider />
      <KeyboardAwareScrollView
        keyboardShouldPersistTaps="handled"
        keyboardBarOffset={isIos ? 0 : keyboardBarHeight}
        keyboardVerticalOffset={isIos ? 8 : 6}
        automaticallyAdjustContentInsets={false}
        footerOffset={useScreenFooterHeight()}
      >
        <View style={styles.reasons}>
          <AnswerRows answers={REASONS} ticks={reasons} tick={tick} labelStyle={styles.label} />
          <InputWithCheck
            scrollEnabled={false}
            placeholder="Другая причина"
            color={colors.g500}
            value={otherReason}
            onChangeText={setOtherReason}
            checked={reasons[OTHER_REASON_KEY] ?? false}
            onCheckChanged={tick(OTHER_REASON_KEY)}
            inputAccessoryViewID={INPUT_ACCESSORY_ID}
            style={styles.input}
          />
        </View>
      </KeyboardAwareScrollView>
      <BottomBar>
        <Button
          fullWidth
          color="veltoBrand"
          disabled={!hasSelectedReasons(reasons, otherReason)}
          onPress={() => void complain()}
        >
          Пожаловаться
        </Button>
      </BottomBar>
      <StickyKeyboardBar inputAccessoryViewID={INPUT_ACCESSORY_ID} />
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { colors, grids, spaces } }) => ({
  screen: { flex: 1, backgroundColor: colors.g100 },
  heading: {
    marginHorizontal: grids.containerHorizontalContent,
    marginBottom: grids.containerVerticalContent,
  },
  reasons: { paddingHorizontal: grids.containerHorizontalContent },
  label: { marginLeft: spaces[4] },
  input: { marginTop: spaces[3], marginBottom: spaces[6] },
}));
