import { NBSP, plural } from '@core/russian';
import { BubbleTitle, type FullProfile } from '@entities/profile';
import { DeprecatedTypography } from '@libs/uikit-rn';
import { getModeAdditionalInfoTitle, getMonthText, getYear } from '../profileTexts';
import { type InfoList, records } from './InfoBlockPreview';
import { StyledMoreAdditionalInfo } from './MoreAdditionalInfo';

type Career = Partial<Pick<FullProfile, 'yearsFromRegistration' | 'experienceYears' | 'registrationDate'>>;

const countYears = (count: number): string => `${count} ${plural(count, 'год', 'года', 'лет')}`;

/** How long the specialist has been on the platform, if known. */
function timeOnService({ yearsFromRegistration, registrationDate }: Career): string | null {
  if (yearsFromRegistration && yearsFromRegistration > 0)
    return `Из них ${countYears(yearsFromRegistration)} на Велто`;
  if (!registrationDate) return null;
  // The "c" is a Latin letter.
  return `На сервисе c ${getMonthText(registrationDate)} ${getYear(registrationDate)}${NBSP}г.`;
}

/** How long the specialist has been working. */
export function Experience({ list, ...career }: Career & { list?: InfoList }) {
  const { experienceYears } = career;
  const onService = timeOnService(career);
  return (
    <>
      <BubbleTitle title={experienceYears ? `${countYears(experienceYears)} опыта` : 'Опыт'} />
      {onService && (
        <DeprecatedTypography size="m" color="g500">
          {onService}
        </DeprecatedTypography>
      )}
      {list && list.length > 1 && (
        <StyledMoreAdditionalInfo title={getModeAdditionalInfoTitle(list, 'о работе', records)} />
      )}
    </>
  );
}
