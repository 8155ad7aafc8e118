import type { ReactElement } from 'react';
import { View } from 'react-native';
import { resolveUrlWithoutProtocol } from '@core/endpoints';
import { useIsFocused } from '@libs/navigation';
import {
  Icon24EyeClosedFilledAsPng,
  Icon24FiXCircleFilledAsPng,
  Icon24FiZapAsPng,
  Icon24ProfileCircleAsPng,
  Icon24WarningAsPng,
  OrderAtWorkPulse,
  pictureIcon,
  SimpleAvatar,
  TOKENS,
} from '@libs/uikit-rn';
import { getOfferedTo, type OrderSimpleStatus } from './simpleStatus';

/** Orders have a dark background. */
const look = { width: 24, height: 24, color: TOKENS.colors.g100 };
const IconEyeClosedFilled = pictureIcon(Icon24EyeClosedFilledAsPng, look);
const IconFiXCircleFilled = pictureIcon(Icon24FiXCircleFilledAsPng, look);
const IconFiZap = pictureIcon(Icon24FiZapAsPng, look);
const IconProfileCircle = pictureIcon(Icon24ProfileCircleAsPng, look);
const IconWarning = pictureIcon(Icon24WarningAsPng, look);

const OrderAtWorkPulseConnected = () => <OrderAtWorkPulse width={24} height={24} enabled={useIsFocused()} />;

type Portrait = { isBanned?: boolean | null; avatar?: string | null; isOnline?: boolean };

const Avatar = ({ avatar, isOnline }: Portrait) =>
  avatar ? (
    <SimpleAvatar size="xs" circled source={{ uri: avatar }} greenDot={isOnline} />
  ) : (
    <IconProfileCircle />
  );

type Facts = {
  status?: OrderSimpleStatus | null;
  /** The specialist who does the job. */
  profile?: Portrait | null;
  /** The first specialist the customer offered the order to. */
  chosen?: Pick<Portrait, 'avatar' | 'isBanned'> | null;
  isChosenScenario?: boolean | null;
  isBoostedRecently?: boolean;
};

/** The icon before an order's status text. */
export function getIconForSimpleStatus({ profile, isBoostedRecently, ...offer }: Facts): ReactElement {
  const offeredTo = getOfferedTo(offer);
  if (offeredTo) return <Avatar avatar={resolveUrlWithoutProtocol(offeredTo.avatar)} />;
  switch (offer.status) {
    case 'orderAtWork':
      return isBoostedRecently ? <IconFiZap /> : <OrderAtWorkPulseConnected />;
    case 'orderHidden':
      return <IconEyeClosedFilled />;
    case 'orderCanceled':
      return <IconFiXCircleFilled />;
    case 'orderFinished':
      return profile?.isBanned ? <IconWarning /> : <Avatar {...profile} />;
    default:
      return <View style={{ width: 16, height: 16 }} />;
  }
}
