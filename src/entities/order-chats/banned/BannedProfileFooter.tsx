import { Choices } from './BannedProfileCard';
import { useAnalytics } from './useAnalytics';
import type { BannedProfile } from './useBannedProfileObserver';

type Props = {
  profile: BannedProfile;
  onlineStatusText?: string | null;
  fromSection: string;
  orderId?: string;
  onActiveBtnClick: () => void;
  onWriteToSupportClick: () => void;
};

/** The footer of the sheet that warns about a blocked specialist. */
export function BannedProfileFooter({ onActiveBtnClick, onWriteToSupportClick, ...shown }: Props) {
  const { onBannedProfileActionClicked } = useAnalytics(shown);
  const writeToSupport = () => {
    onBannedProfileActionClicked('admin_chat');
    onWriteToSupportClick();
  };
  return (
    <Choices
      calm={{ text: 'Написать в поддержку', onPress: writeToSupport }}
      main={{ text: 'Выбрать другого специалиста', onPress: onActiveBtnClick }}
    />
  );
}
