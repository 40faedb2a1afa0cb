import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { UserPhoto } from '@/components/pictures/UserPhoto';
import { momentOf } from '@/components/text/dates';
import { Caption } from '@/components/text/Typography';
import { msToTime } from '@/core/format';
import { tokenObject } from '@/core/session/app-selectors';
import { useSelector } from '@/core/store/state';
import { Colors, Images } from '@/core/theme';
import { useTime } from '@/core/use-time';
import { useTexts } from '@/i18n';

interface Props {
  /** Missing or invalid if there is no time limit. */
  expiredTime?: string;
  onTimeOut: () => void;
}

/** Shows the player and the time left. */
export function QuizCountdownHeader({ expiredTime, onTimeOut }: Props) {
  const t = useTexts();
  const { id = '', name = 'N/A' } = useSelector(tokenObject);
  const clockLead = useSelector(({ quizReducer }) => quizReducer.clockLead);
  const end = momentOf(expiredTime).add(clockLead);
  return (
    <View style={styles.header}>
      <UserPhoto id={id} name={name} />
      <Caption weight="bold" numberOfLines={2} style={styles.name}>
        {name}
      </Caption>
      <View style={styles.pill}>
        <Image source={Images.icons.general.ic_timer} style={styles.timer} />
        <Caption role="timer" weight="bold" style={styles.time}>
          {end.isValid() ? (
            <TimeLeft end={end.valueOf()} onTimeOut={onTimeOut} />
          ) : (
            t('quiz.no_time_limit')
          )}
        </Caption>
      </View>
    </View>
  );
}

interface TimeLeftProps extends Pick<Props, 'onTimeOut'> {
  /** The end of the attempt by the phone's clock, in milliseconds. */
  end: number;
}

/** Calculated from the clock each second, because timers stop while a phone sleeps. */
function TimeLeft({ end, onTimeOut }: TimeLeftProps) {
  const left = end - useTime().valueOf();
  const isOver = left <= 0;
  useEffect(() => {
    if (isOver) onTimeOut();
  }, [isOver, onTimeOut]);
  return msToTime(left);
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 20,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: Colors.LIGHT_LINE_DISABLED_COLOR,
  },
  name: { flex: 1 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 32,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: Colors.ERROR_RED_COLOR,
  },
  timer: { width: 16, height: 16, tintColor: Colors.TEXT_WHITE_COLOR },
  // All digits have the same width, so that the text does not move.
  time: { fontVariant: ['tabular-nums'], color: Colors.TEXT_WHITE_COLOR },
});
