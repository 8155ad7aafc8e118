import { useCallback } from 'react';
import { Linking } from 'react-native';
import { webSite } from '@core/endpoints';
import { SCREENS, useFocusEffect, useVeltoRoute } from '@libs/navigation';
import { Button } from '@libs/uikit-rn';
import { Reasons, ReasonsPage, sendAnswers, useReasons } from '@widgets/survey';
import { trackLegacyClicked, trackLegacyReasonShown } from './analytics';

type BackInZozParams = { fromSection: string };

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

const INPUT_ACCESSORY_ID = 'BackInZozInputId';
const formerApp = `rarazavi://${webSite.replace(/^https?:\/\//, '')}/backInOldZoz`;

/** Asks why the customer is returning to the previous app, and opens it. */
export function BackInZozScreen() {
  const { fromSection: from_section } = useVeltoRoute<typeof SCREENS.ROOT.BACK_IN_ZOZ>().params;
  const given = useReasons();
  useFocusEffect(useCallback(() => trackLegacyReasonShown({ from_section }), [from_section]));

  const returnToFormerApp = async () => {
    trackLegacyClicked({ ...given.toSend, from_section });
    await sendAnswers('goToZoz');
    // If the previous app isn't installed, the customer stays here.
    Linking.openURL(formerApp).catch(() => {});
  };

  return (
    <ReasonsPage
      inputAccessoryViewID={INPUT_ACCESSORY_ID}
      title={'Почему вы\u00A0решили вернуться к\u00A0старой версии?'}
      button={
        <Button fullWidth color="veltoBrand" onPress={() => void returnToFormerApp()}>
          Вернуться
        </Button>
      }
    >
      <Reasons
        multiline
        answers={BACK_IN_ZOZ_REASONS}
        given={given}
        placeholder="Свой вариант"
        inputAccessoryViewID={INPUT_ACCESSORY_ID}
      />
    </ReasonsPage>
  );
}
