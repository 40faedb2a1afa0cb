/*
 * Shows one post of a challenge as a card: photo, date, description and the reached figures. The
 * component holds no state; changing the photo and removing the post are left to the handlers from
 * the parent. Leaving out `onChangePhoto` makes the card read-only, whereas `ended` keeps the
 * buttons visible but disabled.
 */
import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import { StyleSheet, View } from 'react-native';

import { Button, ButtonRow } from '@/components/buttons/Button';
import { Card } from '@/components/layout/Card';
import { Divider } from '@/components/layout/Divider';
import { Picture } from '@/components/pictures/Picture';
import { dateText } from '@/components/text/dates';
import { Facts } from '@/components/text/Facts';
import { Caption, Text } from '@/components/text/Typography';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import type { ChallengePost, ChallengeType } from '../types';

// The `Do` in the date format, as in "March 5th", is not part of plain dayjs. The plugin extends
// the shared dayjs object, so it is installed once, as the module loads and before a post is
// rendered.
dayjs.extend(advancedFormat);

interface Props {
  post: ChallengePost;
  type?: ChallengeType;
  /** Given for the user's own posts, as is `onRemove`. */
  onChangePhoto?: () => void;
  /**
   * Has an effect only together with `onChangePhoto`, on which the whole button row depends.
   */
  onRemove?: () => void;
  /** The challenge has ended: its posts can no longer be changed. */
  ended?: boolean;
}

export function ChallengePostItem({ post, type, onChangePhoto, onRemove, ended }: Props) {
  const { imageUrl, description, createAt, total, location, duration } = post;
  const t = useTexts();
  // A missing type counts as not being a distance, so a total of 3 reads "3 Times", and a missing
  // total "0 Times".
  const isDistance = type === 'distance';
  return (
    <Card style={styles.card}>
      <View style={styles.picture}>
        <Picture source={imageUrl} placeholder={Images.place_holders.general.image} fit="cover" />
      </View>
      <View style={styles.texts}>
        <Text color={Colors.TEXT_ASH}>{dateText(createAt, 'dddd, MMMM Do YYYY')}</Text>
        <Caption>{description}</Caption>
      </View>
      <Divider />
      <Facts
        lines={[
          [
            {
              label: t(isDistance ? 'challenge.total_distance' : 'challenge.total_amount'),
              value: `${total ?? 0} ${isDistance ? 'Km' : 'Times'}`,
            },
            { label: t('challenge.total_time'), value: duration },
          ],
          [{ label: t('challenge.location'), value: location }],
        ]}
      />
      {onChangePhoto && (
        <ButtonRow>
          <Button plain danger disabled={ended} onPress={onRemove}>
            {t('challenge.delete_post')}
          </Button>
          <Button disabled={ended} onPress={onChangePhoto}>
            {t('challenge.change_photo')}
          </Button>
        </ButtonRow>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  picture: { height: 180, overflow: 'hidden', borderRadius: 16 },
  texts: { gap: 4 },
});
