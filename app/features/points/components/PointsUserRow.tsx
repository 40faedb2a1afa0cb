/*
 * Shows one person with their points and the picture of a level. MyStanding uses it for the user,
 * with the level's name, and LevelPodium for the ranked users, where the heading already names the
 * level.
 */
import { StyleSheet, View } from 'react-native';

import { PersonRow } from '@/components/lists/PersonRow';
import { Picture } from '@/components/pictures/Picture';
import { useTexts } from '@/i18n';

interface Props {
  userID: string;
  userName: string;
  /**
   * Zero is shown when it is missing.
   */
  userPoint?: number;
  /** Left out if the level is already clear. */
  level?: string;
  levelImageURL?: string;
}

/** A participant, with the badge of their level. */
export function PointsUserRow({ userID, userName, userPoint, level, levelImageURL }: Props) {
  const t = useTexts();
  return (
    <PersonRow
      id={userID}
      name={userName}
      lines={[
        `${t('points.my_points.point')} : ${userPoint ?? 0}`,
        level && `${t('points.my_points.level')} : ${level}`,
      ]}
    >
      <View style={styles.badge}>
        <Picture source={levelImageURL} />
      </View>
    </PersonRow>
  );
}

const styles = StyleSheet.create({ badge: { width: 40, height: 40 } });
