/*
 * Shows the user's level picture and points in a small pill that opens the points screen. The
 * record is requested for company users only, and the pill renders nothing until a record with a
 * live session is there.
 */
import { StyleSheet, View } from 'react-native';

import { Tappable } from '@/components/buttons/Tappable';
import { Chevron } from '@/components/pictures/Chevron';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/text/Typography';
import { useRecord } from '@/core/loading/loaded';
import { navigateToMyPoints } from '@/core/navigation/destinations';
import { isCompanyUserSelector } from '@/core/session/app-selectors';
import { useSelector } from '@/core/store/state';
import { Colors } from '@/core/theme';
import { requestUserPoint } from '@/features/points/public';
import { useTexts } from '@/i18n';

/** Shown while users can win points. */
export function PointsPill() {
  const t = useTexts();
  const isCompanyUser = useSelector(isCompanyUserSelector);
  // False for other users, so nothing is requested for them.
  const wanted = isCompanyUser && { inBackground: true };
  const { value: userPoint } = useRecord(requestUserPoint, wanted, { reload: 'always' });
  // Also covers a record that hasn't loaded: undefined is not 'live', so there is neither a
  // placeholder nor a failed look.
  if (userPoint?.sessionStatus !== 'live') return null;
  return (
    <Tappable onPress={() => navigateToMyPoints()} style={styles.target}>
      <View style={styles.pill}>
        <View style={styles.level}>
          <Picture source={userPoint.levelImageUrl} />
        </View>
        <Text weight="bold" color={Colors.PRIMARY_COLOR}>
          {userPoint.currentPoint ?? 0} {t('points.my_points.point')}
        </Text>
        <Chevron to="right" size={12} />
      </View>
    </Tappable>
  );
}

/**
 * The pill is centred in its target, which leaves (44 - 28) / 2 = 8 above and below it. The bottom
 * margin of -8 takes back the lower part, so change these numbers together.
 */
const styles = StyleSheet.create({
  // The touch target is higher than the pill.
  target: { justifyContent: 'center', minHeight: 44, marginTop: 4, marginBottom: -8 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 28,
    paddingLeft: 7,
    paddingRight: 10,
    borderRadius: 14,
    backgroundColor: Colors.BACKGROUND_WHITE_COLOR,
  },
  level: { width: 18, height: 18 },
});
