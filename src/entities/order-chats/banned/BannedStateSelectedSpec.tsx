import { useEffect } from 'react';
import { useTakesTaps } from '@core/hooks';
import { useFocusEffect } from '@libs/navigation';
import { showFailure } from '@libs/uikit-rn';
import { useCancelChosenSpecAction } from '../actions/useOrderChatAction';
import { BannedProfileCard, Choices } from './BannedProfileCard';
import type { SelectedSpecialistRouter } from './selectedSpecialistRouter';
import { useAnalytics } from './useAnalytics';
import { type BannedProfile, useBannedProfileObserver } from './useBannedProfileObserver';

type Props = {
  profile: BannedProfile;
  orderId: string;
  /** Empty if there is none. Then the specialist can't be dropped. */
  chatId: string;
  onlineStatusText?: string | null;
  router: Pick<SelectedSpecialistRouter, 'goToSupportChatPress'>;
};

const tellFailure = () => showFailure('Что-то пошло не так');

/** Shown in an order instead of a chosen specialist who has been blocked. */
export function BannedStateSelectedSpec({ profile, orderId, chatId, onlineStatusText, router }: Props) {
  const { onBannedProfileShown, onBannedProfileActionClicked } = useAnalytics({
    profile,
    orderId,
    onlineStatusText,
    fromSection: 'prep_nazn',
  });
  useFocusEffect(onBannedProfileShown);
  const { setShownBannedProfile } = useBannedProfileObserver({ orderId });
  // This is enough of a warning, so don't open the sheet as well.
  useEffect(() => setShownBannedProfile(profile.id), [profile.id, setShownBannedProfile]);
  const { cancelChosenSpec, isOrderFetching } = useCancelChosenSpecAction(
    { relType: 'ORDER', relValue: orderId, chatId },
    { onError: tellFailure },
  );
  const takesTaps = useTakesTaps(); // the order's card may have been in the same place
  const writeToSupport = () => {
    onBannedProfileActionClicked('admin_chat');
    router.goToSupportChatPress();
  };
  const drop = () => {
    if (cancelChosenSpec) cancelChosenSpec().catch(() => {}); // the failure has already been reported
    else tellFailure();
    onBannedProfileActionClicked('snyat');
  };
  return (
    <BannedProfileCard
      showBottomDivider={false}
      avatar={profile.avatar}
      name={profile.name}
      contentText="Мы заблокировали специалиста из-за подозрительного поведения. Лучше отказаться от работы с ним и выбрать кого-то другого."
      footer={
        <Choices
          calm={{ text: 'Написать в поддержку', onPress: writeToSupport }}
          main={
            chatId
              ? {
                  text: 'Отказаться от специалиста',
                  onPress: drop,
                  isRunning: isOrderFetching,
                  disabled: !takesTaps,
                }
              : undefined
          }
        />
      }
    />
  );
}
