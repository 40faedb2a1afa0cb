/*
 * Draws a coloured pill with an icon and a short text that sums up the state of one auction. The
 * component keeps no state and no timer: `lookOf` turns the auction, the time left and the
 * translator into text, icon and colour in one go, so the three always match. A countdown
 * therefore moves only when the parent renders again with a smaller `timeLeft`.
 */
import { Image, StyleSheet, View } from 'react-native';

import { momentOf, shownDay } from '@/components/text/dates';
import { Text } from '@/components/text/Typography';
import { now } from '@/core/clock';
import { msToTime } from '@/core/format';
import { Colors, Images } from '@/core/theme';
import { useTexts, type Translate } from '@/i18n';

import type { AuctionSummary } from '../types';

interface Props {
  auction: AuctionSummary;
  /** The milliseconds left of a running auction. */
  timeLeft?: number;
}

/** Says when an auction begins, how long it still runs, or how it ended. */
export function AuctionBadge({ auction, timeLeft = 0 }: Props) {
  const t = useTexts();
  const { text, icon, color } = lookOf(auction, timeLeft, t);
  return (
    <View style={[styles.badge, { backgroundColor: color }]}>
      <Image source={icon} style={styles.icon} />
      <Text weight="bold" style={styles.text}>
        {text}
      </Text>
    </View>
  );
}

const { ic_calendar, ic_timer, ic_trophy, ic_double_check } = Images.icons.general;

/**
 * The order of the tests matters: `isWinner` is read only once ONGOING and UPCOMING are ruled out,
 * and every other status ends in one of the last two looks.
 */
function lookOf(auction: AuctionSummary, timeLeft: number, t: Translate) {
  const { status, startTime, endTime, isWinner } = auction;
  if (status === 'ONGOING')
    return {
      text: msToTime(timeLeft),
      icon: ic_timer,
      color: Colors.BACKGROUND_RAZZMATAZZ_COLOR,
    };
  if (status === 'UPCOMING') {
    // This compares calendar days, not a span of 24 hours: at 23:00, an auction that starts at
    // 01:00 gets its date rather than its hour.
    const isToday = momentOf(startTime).isSame(now(), 'day');
    const text = isToday
      ? `${t('auction.starts_at')} ${momentOf(startTime).format('h:mm A')}`
      : `${t('auction.starts_on')} ${shownDay(startTime)}`;
    return { text, icon: ic_calendar, color: Colors.PRIMARY_COLOR };
  }
  if (isWinner)
    return { text: t('auction.winner'), icon: ic_trophy, color: Colors.ICON_GREEN_COLOR };
  // Only one of the two languages ends this text with a blank.
  const text = `${t('auction.auction_finished').trim()} ${shownDay(endTime)}`;
  return { text, icon: ic_double_check, color: Colors.TEXT_ASH };
}

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderRadius: 13,
  },
  icon: { width: 16, height: 16, resizeMode: 'contain', tintColor: Colors.TEXT_WHITE_COLOR },
  text: { flexShrink: 1, color: Colors.TEXT_WHITE_COLOR, fontVariant: ['tabular-nums'] },
});
