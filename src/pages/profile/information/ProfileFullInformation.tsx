import type { ReactNode } from 'react';
import type { ColorValue } from 'react-native';
import { registerEvent } from '@core/analytics';
import { useUserGeo } from '@entities/geo';
import { Bubble, BubbleContent, BubbleTitle, useProfileBlocksInfo } from '@entities/profile';
import { SCREENS, useVeltoNavigation, useVeltoRoute } from '@libs/navigation';
import { createStyleSheet, Icon24FiEducational, Icon24Work, useStyleSheet } from '@libs/uikit-rn';
import { useProfileContext } from '../ProfileContext';
import { Documents } from './Documents';
import { Experience } from './Experience';
import { InfoBlockPreview, type InfoList } from './InfoBlockPreview';

const { FULL_INFO_LIST, MAIN } = SCREENS.PROFILE;

const drawEducation = (color: ColorValue) => <Icon24FiEducational color={color} />;
const drawWork = (color: ColorValue) => <Icon24Work color={color} />;

/** The specialist's education, experience and description. */
export function ProfileFullInformation() {
  const styles = useStyleSheet(sheet);
  const { profileId, orderId, wizardSessionId } = useVeltoRoute<typeof MAIN>().params;
  const geoCityId = useUserGeo(({ geoCity }) => geoCity?.id);
  const { profile } = useProfileContext();
  const info = useProfileBlocksInfo({ profileId, orderId, wizardSessionId, geoCityId });
  const { education = [], experience = [], achievements = [], facts = [] } = info ?? {};
  const hasEducation = education.length > 0;
  return (
    <Bubble>
      {hasEducation && (
        <ListSection title="Образование" list={education} getIcon={drawEducation} showDivider={false}>
          <BubbleTitle title="Образование" />
          <InfoBlockPreview list={education} moreInfoTitleEnding="об образовании" getIcon={drawEducation} />
        </ListSection>
      )}
      <ListSection title="Опыт" list={experience} getIcon={drawWork} showDivider={hasEducation}>
        <Experience
          list={experience}
          experienceYears={profile?.experienceYears}
          registrationDate={profile?.registrationDate}
          yearsFromRegistration={profile?.yearsFromRegistration}
        />
      </ListSection>
      {achievements.length > 0 && (
        <ListSection title="Достижения" list={achievements}>
          <BubbleTitle title="Достижения" />
          <InfoBlockPreview list={achievements} pluralItemText={['достижение', 'достижения', 'достижений']} />
        </ListSection>
      )}
      {Boolean(profile?.documents.length) && (
        <BubbleContent style={styles.documents}>
          <BubbleTitle title="Документы" />
          <Documents />
        </BubbleContent>
      )}
      {facts.length > 0 && (
        <ListSection title="Факты" list={facts}>
          <BubbleTitle title="Факты" />
          <InfoBlockPreview list={facts} pluralItemText={['факт', 'факта', 'фактов']} />
        </ListSection>
      )}
    </Bubble>
  );
}

type ListSectionProps = {
  title: string;
  list: InfoList;
  getIcon?: (color: ColorValue) => ReactNode;
  showDivider?: boolean;
  children: ReactNode;
};

/** Opens the whole list if it is longer than its preview. */
function ListSection({ title, list, getIcon, showDivider, children }: ListSectionProps) {
  const { analyticsFetchers } = useProfileContext();
  const { navigate } = useVeltoNavigation();
  function open(): void {
    registerEvent('prep_more_info_clicked', { prep_info_block: title.toLowerCase() }, analyticsFetchers);
    navigate(FULL_INFO_LIST, { list, title, getIcon });
  }
  return (
    <BubbleContent showDivider={showDivider} onPress={list.length > 1 ? open : undefined}>
      {children}
    </BubbleContent>
  );
}

const sheet = createStyleSheet(() => ({
  /** They scroll beyond the edge of the screen. */
  documents: { paddingRight: 0 },
}));
