import { View } from 'react-native';
import { plural } from '@core/russian';
import { WAITING_REPLIES_STATUS_TEXT } from '@entities/order';
import { createStyleSheet, LoadingDots, TitleRow, Typography, useStyleSheet } from '@libs/uikit-rn';
import { TitleContainer } from '../block/Block';
import { useOrderFlatListContext } from '../block/OrderFlatListContext';
import { useContextAtomValue } from '../store/context';
import { CANCEL_STATUS_TEXT } from './repliesStatus';
import { useReadableStatus } from './useReadableStatus';

/** The status of the replies, and how many specialists have written. */
export function OrderRepliesTitle() {
  const styles = useStyleSheet(sheet);
  const { statusText, withDots } = useOrderFlatListContext(({ replies }) => replies.statusInfo);
  const count = useContextAtomValue(({ repliesTotal }) => repliesTotal.countWithMessageFromSpec);
  const shownText = useReadableStatus(statusText);
  const isWaiting = shownText === WAITING_REPLIES_STATUS_TEXT;
  return (
    <TitleContainer>
      <TitleRow noMargin size="s">
        {shownText || 'Ошибка'}
        {(withDots || isWaiting) && <LoadingDots color="g500" offColor="g100" />}
      </TitleRow>
      <View style={styles.rest} />
      {count > 0 && !isWaiting && shownText !== CANCEL_STATUS_TEXT && (
        <Typography
          aria-label={`${count} ${plural(count, 'предложение', 'предложения', 'предложений')}`}
          font="HeadingS"
          color="g400"
          style={styles.count}
        >
          {count}
        </Typography>
      )}
    </TitleContainer>
  );
}

const sheet = createStyleSheet(({ theme: { fonts } }) => ({
  rest: { flex: 1, height: fonts.HeadingM.lineHeight },
  count: { marginBottom: 5 },
}));
