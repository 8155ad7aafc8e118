import { memo } from 'react';
import { View } from 'react-native';
import { useTimeStampedName } from '@core/hooks';
import type { OrderScreenInfo } from '@entities/order';
import { bottomSheetOptions, ScreenPortal, useVeltoNavigation } from '@libs/navigation';
import {
  createStyleSheet,
  Icon24Calendar,
  TouchableScale,
  Typography,
  useStyleSheet,
  useTheme,
} from '@libs/uikit-rn';
import { useSelectedSpecialist } from '../SelectedSpecScreenContext';
import { DateBlockSelect } from './DateBlockSelect';
import { describeMeetingDate } from './meetingDate';

type DateBlockProps = {
  executionDateAndTime: NonNullable<OrderScreenInfo['executionDateAndTime']>;
  /** It is the only block in its row. */
  fullWidth: boolean;
};

/** The date of the appointment. */
export const DateBlock = memo(function DateBlock({
  executionDateAndTime: { dateTimestamp, time },
  fullWidth,
}: DateBlockProps) {
  const styles = useStyleSheet(sheet);
  const { g450 } = useTheme().colors;
  const chatId = useSelectedSpecialist((block) => block.chatId);
  const orderId = useSelectedSpecialist((block) => block.orderId);
  const profileId = useSelectedSpecialist(({ profile }) => profile._id);
  const logFetchers = useSelectedSpecialist((block) => block.logFetchers);
  const name = useTimeStampedName('dropdown/dateBlockSelect');
  const { navigate } = useVeltoNavigation();
  const { weekday, shortDate } = describeMeetingDate(dateTimestamp);
  return (
    <>
      {chatId && (
        <ScreenPortal name={name} options={bottomSheetOptions}>
          {() => <DateBlockSelect {...{ chatId, orderId, profileId, dateTimestamp, time, logFetchers }} />}
        </ScreenPortal>
      )}
      <TouchableScale onPress={chatId ? () => navigate(name) : undefined} style={styles.cell}>
        <View style={styles.tile}>
          <View>
            <Typography font="BodyS" color="veltoBrand" style={styles.weekday}>
              {weekday}
            </Typography>
            <Typography font="HeadingL" style={styles.date}>
              {shortDate}
            </Typography>
            {time && (
              <View style={styles.timeRow}>
                <View style={styles.bar} />
                <Typography font="BodySSemiBold" color="g450" style={styles.time}>
                  {time}
                </Typography>
              </View>
            )}
          </View>
          {fullWidth && (
            <View style={styles.calendar}>
              <Icon24Calendar color={g450} />
            </View>
          )}
        </View>
      </TouchableScale>
    </>
  );
});

const sheet = createStyleSheet(({ theme: { colors, radii, spaces } }) => ({
  /** Has no padding, because that would give it more than half of the row. */
  cell: { flex: 1 },
  tile: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    height: 130,
    padding: spaces[4],
    borderRadius: radii.m,
    borderCurve: 'continuous',
    backgroundColor: colors.g200,
  },
  weekday: { marginBottom: spaces[1] },
  date: { marginBottom: spaces[3] },
  timeRow: { flexDirection: 'row' },
  bar: { width: 2, borderRadius: 3, backgroundColor: colors.veltoBrand },
  time: { alignSelf: 'flex-end', marginLeft: 6 },
  calendar: {
    width: 52,
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.xxl,
    backgroundColor: colors.g100,
  },
}));
