import { StyleSheet, View } from 'react-native';
import { useAnnouncement } from '../announcement/useAnnouncement';
import { Button } from '../button/Button';
import { Icon24ArrowLeft, Icon24ArrowRight } from '../icons';
import { DeprecatedHeading } from '../text/DeprecatedHeading';
import type { MonthInfo } from './months';

type CalendarHeaderRowProps = {
  month: MonthInfo;
  /** Whether there are no selectable days in that direction. The arrows still work. */
  isDimmed: [left: boolean, right: boolean];
  onStep: (months: -1 | 1) => void;
};

export function CalendarHeaderRow({ month, isDimmed, onStep }: CalendarHeaderRowProps) {
  const [isLeftDimmed, isRightDimmed] = isDimmed;
  const name = `${month.monthName} ${month.year}`;
  return (
    <View style={styles.row}>
      <Button
        testID="uiCalendarMonthLeft"
        aria-label="Предыдущий месяц"
        iconOnly
        noThrottle
        size="s"
        color="g200"
        style={isLeftDimmed && styles.dimmed}
        onPress={() => onStep(-1)}
      >
        <Icon24ArrowLeft />
      </Button>
      <DeprecatedHeading {...useAnnouncement(name)} size="s" color="g500" role="heading" aria-label={name}>
        {month.monthName}
      </DeprecatedHeading>
      <Button
        testID="uiCalendarMonthRight"
        aria-label="Следующий месяц"
        iconOnly
        noThrottle
        size="s"
        color="g200"
        style={isRightDimmed && styles.dimmed}
        onPress={() => onStep(1)}
      >
        <Icon24ArrowRight />
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: 16 },
  dimmed: { opacity: 0.5 },
});
