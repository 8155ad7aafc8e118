import { Image } from 'react-native';
import { NBSP } from '@core/russian';
import {
  createStyleSheet,
  Icon16Warning,
  TextRow,
  Typography,
  useStyleSheet,
  useTheme,
} from '@libs/uikit-rn';
import picture from '../pictures/howToPayContent.png';
import { AdviceSheet } from './AdviceSheet';

/** Advice on how to pay, and how to avoid fraud. */
export function HowToPayBlockContent() {
  const styles = useStyleSheet(sheet);
  const { warning500 } = useTheme().colors;
  return (
    <AdviceSheet>
      <Image source={picture} resizeMode="cover" style={styles.picture} />
      <Typography font="HeadingM" role="heading" style={styles.title}>
        Как оплатить заказ?
      </Typography>
      <Typography font="BodyL" style={styles.text}>
        {`Вы${NBSP}договариваетесь со${NBSP}специалистом и${NBSP}платите ему напрямую, наличными или переводом. А${NBSP}если доверяете специалисту ценные вещи или даёте деньги на${NBSP}покупку материалов, лучше взять расписку. Через${NBSP}Велто оплатить заказ нельзя.`}
      </Typography>
      <TextRow
        verticalAlign="flex-start"
        leading={<Icon16Warning width={24} height={24} color={warning500} />}
        style={styles.warning}
      >
        {`Если вам скидывают ссылку на${NBSP}похожий сайт, не${NBSP}вводите на${NBSP}нём данные карты. Скорее всего, это мошенничество.`}
      </TextRow>
    </AdviceSheet>
  );
}

const sheet = createStyleSheet(({ theme: { colors, radii, spaces } }) => ({
  picture: { alignSelf: 'center', width: 152, height: 126, marginBottom: spaces[5] },
  title: { marginBottom: spaces[4] },
  text: { marginBottom: spaces[6] },
  warning: {
    marginBottom: spaces[6],
    padding: spaces[4],
    borderRadius: radii.m,
    backgroundColor: colors.warning100,
  },
}));
