import { portrait } from '@libs/uikit-rn/kit-page/samples';
import { BannedProfileCard } from './BannedProfileCard';
import { BannedProfileFooter } from './BannedProfileFooter';

const profile = { id: '1003', name: 'Тимур Н.', avatar: portrait.uri, reviewsCount: 73 };
const press = () => {};

export const Warning = () => (
  <BannedProfileCard
    {...profile}
    showTopDivider={false}
    contentText="Мы заблокировали специалиста из-за подозрительного поведения. Не отправляйте ему деньги и данные банковской карты."
    footer={
      <BannedProfileFooter
        profile={profile}
        fromSection="list"
        onActiveBtnClick={press}
        onWriteToSupportClick={press}
      />
    }
  />
);
export const WithoutPhoto = () => (
  <BannedProfileCard
    withHorizontalPadding
    name="Константин Рождественский-Преображенский"
    contentText="На него жаловались клиенты."
    footer={null}
  />
);
