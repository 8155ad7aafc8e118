import { Icon24EyeClosed, Icon24EyeOpen, Icon24Trash, TOKENS } from '@libs/uikit-rn';
import { ActionContainer, IconContainer } from './ActionContainer';
import { BoostAction } from './BoostAction';

const { g100 } = TOKENS.colors;

type PressProps = { onPress: () => void };
type ActionProps = PressProps & { type: string | null; enabled: boolean; viewType: string };

export function Action({ type, enabled, viewType, onPress }: ActionProps) {
  switch (type) {
    case 'CANCEL_ORDER':
      return <CancelOrderAction onPress={onPress} />;
    case 'BOOST_ORDER':
      return <BoostAction enabled={enabled} onPress={onPress} />;
    case 'HIDE_FROM_BO':
      return <HideOrderAction onPress={onPress} />;
    case 'PUBLICATE_TO_BO':
      return <PublicateToBoAction viewType={viewType} onPress={onPress} />;
    default:
      return null;
  }
}

const CancelOrderAction = ({ onPress }: PressProps) => (
  <ActionContainer text={'Отменить\nзаказ'} onPress={onPress}>
    <IconContainer>
      <Icon24Trash color={g100} />
    </IconContainer>
  </ActionContainer>
);

const HideOrderAction = ({ onPress }: PressProps) => (
  <ActionContainer testID="OrderManagementCenterHideAction" text={'Скрыть\nзаказ'} onPress={onPress}>
    <IconContainer>
      <Icon24EyeClosed color={g100} />
    </IconContainer>
  </ActionContainer>
);

const PublicateToBoAction = ({ viewType, onPress }: PressProps & Pick<ActionProps, 'viewType'>) => (
  <ActionContainer text={getTextByViewType(viewType)} onPress={onPress}>
    <IconContainer>
      <Icon24EyeOpen color={g100} />
    </IconContainer>
  </ActionContainer>
);

function getTextByViewType(viewType: string): string {
  if (viewType === 'NORMAL') return 'Опубликовать\nзаказ снова';
  return viewType === 'INVITE_OTHER' ? 'Опубликовать\nдля всех' : '';
}
