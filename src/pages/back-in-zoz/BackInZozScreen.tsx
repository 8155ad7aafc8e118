import { useCallback, useState } from 'react';
import { Linking } from 'react-native';
import { webSite } from '@core/endpoints';
import { SCREENS, useFocusEffect, useVeltoRoute } from '@libs/navigation';
import {
  Button,
  createStyleSheet,
  DeprecatedHeading,
  InputWithCheck,
  useStyleSheet,
  useTheme,
} from '@libs/uikit-rn';
import { AnswerRows, getTicked, ReasonsPage, sendAnswers, useTicks } from '@widgets/survey';
import { trackLegacyClicked, trackLegacyReasonShown } from './analytics';

export type BackInZozParams = { fromSection: string };

declare module '@libs/navigation/routeParams' {
  interface RouteParams {
    [SCREENS.ROOT.BACK_IN_ZOZ]: BackInZozParams;
  }
}

const BACK_IN_ZOZ_REASONS = [
  { key: 'oldApp', title: 'Старое приложение нравится больше' },
  { key: 'manyErrors', title: 'Много ошибок' },
  { key: 'slow', title: 'Медленно работает' },
  { key: 'orderError', title: 'Не получилось создать заказ' },
  { key: 'justLook', title: 'Мне хотелось просто посмотреть' },
] as const;
/** What the customer says in their own words. */
const OTHER_REASON_KEY = 'other';

const INPUT_ACCESSORY_ID = 'BackInZozInputId';
const formerApp = `rarazavi://${webSite.replace(/^https?:\/\//, '')}/backInOldZoz`;

/** Asks why the customer returns to the former app, and hands them over. */
export function BackInZozScreen() {
  const styles = useStyleSheet(sheet);
  const { colors } = useTheme();
  const { fromSection } = useVeltoRoute<typeof SCREENS.ROOT.BACK_IN_ZOZ>().params;
  const { ticks, tick } = useTicks();
  const [otherReason, setOtherReason] = useState<string>();
  useFocusEffect(useCallback(() => trackLegacyReasonShown({ from_section: fromSection }), [fromSection]));

  const returnToFormerApp = async () => {
    trackLegacyClicked({
      cancel_reasons: getTicked(ticks),
      cancel_reason_text: ticks[OTHER_REASON_KEY] ? otherReason : undefined,
      from_section: fromSection,
    });
    await sendAnswers('goToZoz');
    // Where the former app is missing, the customer stays here.
    Linking.openURL(formerApp).catch(() => {});
  };

  return (
    <ReasonsPage
      inputAccessoryViewID={INPUT_ACCESSORY_ID}
      head={
        <DeprecatedHeading size="m" color="g500" style={styles.heading}>
          {'Почему вы\u00A0решили вернуться к\u00A0старой версии?'}
        </DeprecatedHeading>
      }
      button={
        <Button fullWidth color="veltoBrand" onPress={() => void returnToFormerApp()}>
          Вернуться
        </Button>
      }
    >
      <AnswerRows answers={BACK_IN_ZOZ_REASONS} ticks={ticks} tick={tick} labelStyle={styles.label} />
      <InputWithCheck
        multiline
        scrollEnabled={false}
        placeholder="Свой вариант"
        color={colors.g500}
        value={otherReason}
        onChangeText={setOtherReason}
        checked={ticks[OTHER_REASON_KEY] ?? false}
        onCheckChanged={tick(OTHER_REASON_KEY)}
        inputAccessoryViewID={INPUT_ACCESSORY_ID}
        style={styles.input}
      />
    </ReasonsPage>
  );
}

const sheet = createStyleSheet(({ theme: { grids, spaces } }) => ({
  heading: {
    marginHorizontal: grids.containerHorizontalContent,
    marginBottom: grids.containerVerticalContent,
  },
  label: { paddingHorizontal: spaces[4] },
  input: { marginTop: spaces[3], marginBottom: spaces[6] },
}));
