import { Image } from 'react-native';
import {
  Button,
  ButtonsGroup,
  createStyleSheet,
  DeprecatedHeading,
  DeprecatedTypography,
  Popup,
  useStyleSheet,
} from '@libs/uikit-rn';
import hourglass from './pictures/sandWatch.png';
import type { OrderCancelAction } from './reasons';

type PopupProps = { onClose: () => void; onCancelOrder: (action: OrderCancelAction) => void };

/** The specialist is about to do the job, so it is too early to cancel. */
export function WaitTheEndPopup({
  onClose,
  onCancelOrder,
  specialistName,
}: PopupProps & { specialistName?: string }) {
  const styles = useStyleSheet(sheet);
  const title = `Подождите, когда\n${specialistName || 'специалист'} выполнит заказ`;
  return (
    <Popup visible aria-label={title} onClose={onClose} style={styles.popup}>
      <Image source={hourglass} style={styles.picture} />
      <DeprecatedHeading size="m">{title}</DeprecatedHeading>
      <DeprecatedTypography size="l" style={styles.explanation}>
        {'Потом мы попросим у вас отзыв.\nНам важно убедиться, что всё прошло хорошо'}
      </DeprecatedTypography>
      <ButtonsGroup flexDirection="column">
        <Button color="veltoBrand" onPress={onClose}>
          Хорошо
        </Button>
        <Button color="g200" onPress={() => onCancelOrder('ORDER_CANCEL')}>
          Всё равно отменить заказ
        </Button>
      </ButtonsGroup>
    </Popup>
  );
}

type ContinueProps = PopupProps & Record<'onSelectAnother' | 'onGoToOrder', () => void>;

/** The customer and the specialist couldn't agree, so offer to find others. */
export function ContinueSearchOnVeltoPopup({
  onClose,
  onCancelOrder,
  onSelectAnother,
  onGoToOrder,
}: ContinueProps) {
  const styles = useStyleSheet(sheet);
  const question = 'Хотите продолжить поиск на Велто?';
  return (
    <Popup visible aria-label={question} onClose={onClose} style={styles.popup}>
      <DeprecatedHeading size="m" style={styles.question}>
        {question}
      </DeprecatedHeading>
      <ButtonsGroup flexDirection="column">
        <Button
          color="veltoBrand"
          onPress={() => {
            onSelectAnother();
            onGoToOrder();
          }}
        >
          Да, вернуться к предложениям
        </Button>
        <Button color="g200" onPress={() => onCancelOrder('ORDER_CANCEL')}>
          Нет, отменить заказ
        </Button>
      </ButtonsGroup>
    </Popup>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  popup: { paddingTop: spaces[6] },
  picture: { alignSelf: 'center', width: 128, height: 128, marginTop: spaces[4], marginBottom: 50 },
  explanation: { marginTop: 10, marginBottom: spaces[7] },
  question: { marginBottom: spaces[9] },
}));
