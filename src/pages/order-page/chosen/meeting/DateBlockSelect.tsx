import { useCallback } from 'react';
import { attempt } from '@core/logger';
import { SCREENS, SheetScreen, useFocusEffect, useVeltoNavigation } from '@libs/navigation';
import {
  Button,
  ButtonsGroup,
  createStyleSheet,
  Typography,
  useBottomPadding,
  useStyleSheet,
} from '@libs/uikit-rn';
import { addToCalendar } from '@platform/calendar';
import {
  trackMeetingTimeAdd,
  trackMeetingTimeDiscuss,
  trackMeetingTimeSelectShown,
} from '../chosenAnalytics';
import type { SelectedSpecScreenContextValue } from '../SelectedSpecScreenContext';
import { describeMeetingDate, meetingEvent } from './meetingDate';

type DateBlockSelectProps = Pick<SelectedSpecScreenContextValue, 'orderId' | 'logFetchers'> & {
  profileId: string;
  chatId: string;
  /** Milliseconds. */
  dateTimestamp: number;
  time: string | null;
};

/** The time of the appointment, to add to a calendar or discuss. */
export function DateBlockSelect({
  chatId,
  orderId,
  profileId,
  dateTimestamp,
  time,
  logFetchers,
}: DateBlockSelectProps) {
  const styles = useStyleSheet(sheet);
  const paddingBottom = useBottomPadding();
  const navigation = useVeltoNavigation();
  useFocusEffect(
    useCallback(() => trackMeetingTimeSelectShown({ profileId, orderId }), [profileId, orderId]),
  );

  const addMeeting = async () => {
    trackMeetingTimeAdd({ profileId, orderId });
    await attempt(
      () => addToCalendar(meetingEvent(dateTimestamp)),
      { tags: ['#selectedSpecialist'], event: { action: 'addEventToCalendar' } },
      'Unable add event to calendar',
      logFetchers,
    );
  };
  const discuss = () => {
    trackMeetingTimeDiscuss({ profileId, orderId });
    navigation.replace(SCREENS.ORDER.CHAT, { chatId, orderId });
  };
  return (
    <SheetScreen contentStyle={[styles.content, { paddingBottom }]}>
      {(close) => (
        <>
          <Typography font="HeadingM" role="heading" style={styles.title}>
            {`Встреча со специалистом\n${describeMeetingDate(dateTimestamp).dateWithWeekday}`}
          </Typography>
          {time && (
            <Typography font="BodyL" style={styles.time}>
              {`в ${time}`}
            </Typography>
          )}
          <ButtonsGroup flexDirection="column">
            <Button color="g200" onPress={() => void addMeeting().then(close)}>
              Добавить в календарь
            </Button>
            <Button color="g200" onPress={discuss}>
              Обсудить дату с велто
            </Button>
          </ButtonsGroup>
        </>
      )}
    </SheetScreen>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  content: { paddingTop: spaces[8], paddingHorizontal: spaces[6] },
  title: { marginBottom: spaces[4] },
  time: { marginBottom: spaces[10] },
}));
