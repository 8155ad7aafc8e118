import { webSite } from '@core/endpoints';
import { NBSP } from '@core/russian';
import { createStyleSheet, Typography, useStyleSheet } from '@libs/uikit-rn';
import { AdviceSheet } from './AdviceSheet';
import { TermContainer } from './TermContainer';

/** Templates for written agreements. */
export function HowToTermBlockContent() {
  const styles = useStyleSheet(sheet);
  return (
    <AdviceSheet>
      <Typography font="HeadingM" role="heading" style={styles.title}>
        Как заключить договор?
      </Typography>
      <TermContainer termText="Шаблон договора" termLink={`${webSite}/documents/dogovor.pdf`} />
      <Typography font="BodyL" style={styles.text}>
        {`Пригодится, если специалист выполняет крупную задачу или обещает гарантию. Условия нужно описать в${NBSP}договоре.`}
      </Typography>
      <TermContainer termText="Шаблон расписки" termLink={`${webSite}/documents/raspiska.pdf`} />
      <Typography font="BodyL" style={styles.text}>
        Возьмите расписку, если передаёте деньги или ценные вещи.
      </Typography>
    </AdviceSheet>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  title: { marginBottom: spaces[4] },
  text: { marginBottom: spaces[6] },
}));
