import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { Counter, Icon24DotsMenu, Icon24Help } from '@libs/uikit-rn';
import { portrait } from '@libs/uikit-rn/kit-page/samples';
import { ProfileHead } from './ProfileHead';
import { ProfileHeadActions } from './ProfileHeadActions';
import { RateAndReviews } from './RateAndReviews';

const press = () => {};

/** Uses the full width, as at the top of a screen. */
const head = (props: ComponentProps<typeof ProfileHead>) => (
  <View style={{ marginHorizontal: -16 }}>
    <ProfileHead name="Сергей Павлович" avatarUrl={portrait.uri} {...props} />
  </View>
);
const chat = {
  avatarSize: 'xs',
  isOnline: true,
  description: <RateAndReviews rank="4,9" reviewsCount={128} textSize="s" />,
  trailing: <Icon24DotsMenu />,
  onPressBack: press,
  onGoToProfile: press,
} as const;

export const InChat = () => head(chat);
export const Typing = () => head({ ...chat, isTyping: true });
export const Unread = () =>
  head({
    ...chat,
    name: 'Константин Рождественский-Преображенский',
    backLabel: 'Назад, 12 новых сообщений',
    leading: (
      <Counter isNew isInvert>
        12
      </Counter>
    ),
  });
export const WithoutPhoto = () => head({ ...chat, avatarUrl: null, isOnline: false });
export const ToReach = () =>
  head({
    isOnline: true,
    onGoToProfile: press,
    description: <RateAndReviews reviewsCount={0} textSize="s" />,
    trailing: <ProfileHeadActions onPhoneClicked={press} onChatClicked={press} />,
  });
export const Round = () =>
  head({
    name: 'Выполнит Сергей Павлович',
    avatarSize: 'xs',
    avatarCircled: true,
    nameSemibold: false,
    nameSize: 'm',
    style: { borderBottomWidth: 0 },
  });
export const OwnPicture = () => head({ name: 'Поддержка', avatarComponent: <Icon24Help /> });
