import type { ReactNode } from 'react';
import { Linking, type StyleProp, View, type ViewStyle } from 'react-native';
import { AnnouncedHeading, DeprecatedTypography } from '@libs/uikit-rn';
import type { TolmSubmitValidationQuery } from './api/TolmSubmitValidation.generated';
import type { ForbiddenServiceError } from './useCheckForbiddenServices';

export const TOLM_ENTITY_TEST_IDS = { FORBIDDEN_SERVICE_INFO: 'forbidden_service_info' } as const;

const zoon = process.env.EXPO_PUBLIC_PARTNER_ZOON ?? 'https://zoon.ru';
const kidsout = process.env.EXPO_PUBLIC_PARTNER_KIDSOUT ?? 'https://kidsout.ru';

/** A link to a partner's service that may help. */
export const SpecializedPartnerLink = ({ to, children }: { to: string; children: string }) => (
  <DeprecatedTypography
    size="m"
    color="veltoBrand"
    role="link"
    onPress={() => {
      Linking.canOpenURL(to)
        .then((canOpen) => canOpen && Linking.openURL(to))
        .catch(() => {}); // there is no app that can open it
    }}
  >
    {children}
  </DeprecatedTypography>
);

export const Description = ({ children }: { children?: ReactNode }) => (
  <DeprecatedTypography size="m" color="g450" style={{ marginTop: 8, textAlign: 'center' }}>
    {children}
  </DeprecatedTypography>
);

const title = 'Такой услуги на Велто нет';
const needsLicence = 'Чтобы оказывать её, нужно специальное разрешение.';

export const TEXT_DATA_BY_ERROR_CASE: Readonly<Record<string, { title: string; description?: ReactNode }>> = {
  SPECIAL_GAS_LICENCE: {
    title,
    description: `${needsLicence} Попробуйте обратиться в ближайшее управление по эксплуатации и ремонту газового хозяйства.`,
  },
  SPECIAL_CASHBOX_LICENCE: {
    title,
    description: `${needsLicence} Попробуйте обратиться в организацию, в которой кассовый аппарат стоит на учёте.`,
  },
  SPECIAL_SETUP_COUNTER_LICENCE: {
    title,
    description: `${needsLicence} Попробуйте обратиться в огранизации, у которых есть лицензия на установку счётчиков.`,
  },
  SPECIAL_REPAIR_COUNTER_LICENCE: {
    title,
    description: `${needsLicence} Попробуйте обратиться в компанию, которая устанавливала счётчики.`,
  },
  DANGEROUS_GOODS: {
    title,
    description: `${needsLicence} Попробуйте обратиться в транспортные компании, у которых есть лицензия на перевозку таких грузов.`,
  },
  SPECIAL_LICENCE: {
    title,
    description:
      'Её могут оказывать только организации, у которых есть специальное разрешение. Попробуйте обратиться к ним.',
  },
  DEFAULT_SERVICE_FORBIDDEN_ERROR: { title },
  PSYCHOLOGY: {
    title,
    description:
      'Мы не сотрудничаем с психиатрами, потому что пока не умеем проверять их квалификацию. У нас вы можете найти психологов.\n     Они помогают методами психотерапии, но не выписывают таблетки.',
  },
  TRY_ANOTHER_SERVICE: {
    title,
    description: (
      <>
        Попробуйте поискать на специализированных сервисах. Например, на{' '}
        <SpecializedPartnerLink to={zoon}>Zoon</SpecializedPartnerLink>.
      </>
    ),
  },
  BABY_SITTERS: {
    title,
    description: (
      <>
        {
          'У нас есть только няни, которые работают онлайн. Попробуйте поискать на специализированных сервисах. \n Например, '
        }
        <SpecializedPartnerLink to={kidsout}>Kidsout</SpecializedPartnerLink>.
      </>
    ),
  },
  TEXT_TOO_LONG: {
    title: 'Слишком длинный запрос',
    description: 'Детали задачи можно будет обсудить со специалистом.',
  },
  UNKNOWN_ERROR: { title: 'У нас что-то сломалось.', description: 'Попробуйте ещё раз позже.' },
};

/** What the server may answer, for trying the texts. */
export const mockForbiddenServicesResponseMap: Readonly<
  Record<string, { searchTerm: string; response: TolmSubmitValidationQuery }>
> = {
  BABY_SITTERS: {
    searchTerm: 'Няня',
    response: {
      tolmSubmitValidation: {
        errorCode: 'BABY_SITTERS',
        errors: ['У нас есть только няни, которые работают онлайн'],
        success: false,
      },
    },
  },
};

export const getDataForGivenErrorCode = (code: string | null | undefined) =>
  (code && Object.hasOwn(TEXT_DATA_BY_ERROR_CASE, code) && TEXT_DATA_BY_ERROR_CASE[code]) ||
  TEXT_DATA_BY_ERROR_CASE.UNKNOWN_ERROR!;

/** Explains why a service can't be ordered, and who else may help. */
export function ForbiddenServiceInfo({
  error,
  style,
}: {
  error: ForbiddenServiceError;
  style?: StyleProp<ViewStyle>;
}) {
  const texts = getDataForGivenErrorCode(error.code);
  return (
    <View testID={TOLM_ENTITY_TEST_IDS.FORBIDDEN_SERVICE_INFO} style={style}>
      <AnnouncedHeading style={{ textAlign: 'center' }}>{texts.title}</AnnouncedHeading>
      <Description>{texts.description}</Description>
    </View>
  );
}
