import { StyleSheet, View } from 'react-native';
import { Icon24ArrowUp, TOKENS, Typography } from '@libs/uikit-rn';
import { MARGIN_BETWEEN_TITLE_AND_CONTENT, stackingContextConfig } from '../layout';
import { SUMMARY_COMPONENTS_TEST_IDS } from '../testIds';
import { ButtonContent, OrderIconButton, Row } from './ButtonContent';
import { ProfilesRow } from './ProfilesRow';

const { g100, g400 } = TOKENS.colors;

type Texts = { title: string; subtitle?: string };

const missingAnswers: Texts = {
  title: 'Расскажите о задаче',
  subtitle: 'Чтобы выбрать из подходящих велто',
};
const forChosenSpec: Texts = { title: 'Опишите задачу, чтобы\nспециалист ответил быстрее' };
const textsByState: Record<string, Texts | undefined> = {
  SNOW_WHITE_ORDER_LACK_SERVICE: {
    title: 'Уточните, какой специалист нужен, чтобы\nспециалист ответил быстрее',
  },
  SNOW_WHITE_ORDER_LACK_VERTICAL: { title: 'Укажите категорию услуги' },
};

type DisabledCreateButtonProps = {
  orderForChosenSpec: boolean;
  /** The reason why the order can't be published yet. */
  orderButtonState?: string | null;
  onPress: () => void;
};

/** Explains what is still missing from an order. */
export function DisabledCreateButton({
  orderForChosenSpec,
  orderButtonState,
  onPress,
}: DisabledCreateButtonProps) {
  const { title, subtitle } = orderForChosenSpec
    ? forChosenSpec
    : (textsByState[orderButtonState ?? ''] ?? missingAnswers);
  return (
    <ButtonContent
      testID={SUMMARY_COMPONENTS_TEST_IDS.DISABLED_CREATE_BUTTON}
      label={[title, subtitle].filter(Boolean).join('. ')}
      backgroundColor={g100}
      onPress={onPress}
      style={styles.panel}
    >
      <Row>
        <View style={styles.texts}>
          <Typography font="HeadingXS" testID={SUMMARY_COMPONENTS_TEST_IDS.CREATE_BUTTON_TEXT}>
            {title}
          </Typography>
          {subtitle && (
            <Typography
              font="BodyS"
              color="g450"
              testID={SUMMARY_COMPONENTS_TEST_IDS.CREATE_BUTTON_SUBTITLE_TEXT}
              style={styles.subtitle}
            >
              {subtitle}
            </Typography>
          )}
          {!orderForChosenSpec && (
            <ProfilesRow avatarStrokeColor="g100" overflowChipColor="g200" chipColor="g500" />
          )}
        </View>
        <OrderIconButton borderColor="g200">
          <Icon24ArrowUp color={g400} />
        </OrderIconButton>
      </Row>
    </ButtonContent>
  );
}

const styles = StyleSheet.create({
  panel: { position: 'absolute', bottom: 0, width: '100%', zIndex: stackingContextConfig.publishButton },
  texts: { flexShrink: 1, marginRight: 8 },
  subtitle: { marginTop: MARGIN_BETWEEN_TITLE_AND_CONTENT },
});
