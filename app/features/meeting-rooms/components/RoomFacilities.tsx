/*
 * Shows a room's facilities as tags and, if there are photos, a divider and a row of thumbnails
 * below them. Pressing a thumbnail sets a single flag, which mounts a viewer over the same list of
 * photos; closing the viewer clears the flag.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Tappable } from '@/components/buttons/Tappable';
import { Card } from '@/components/layout/Card';
import { Divider } from '@/components/layout/Divider';
import { Picture } from '@/components/pictures/Picture';
import { PictureViewer } from '@/components/pictures/PictureViewer';
import { CardTitle } from '@/components/text/CardTitle';
import { TagsView } from '@/components/text/TagsView';
import { wordsOf } from '@/core/format';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

interface Props {
  room: string;
  facilities?: string[];
  /**
   * Each entry is both the picture's source and its React key, so the entries must differ from one
   * another.
   */
  photos?: string[];
}

/**
 * The default covers a room without photos, so `length` and `map` below need no further check.
 * `facilities` has no default and reaches `TagsView` as it is.
 */
export function RoomFacilities({ room, facilities, photos = [] }: Props) {
  const t = useTexts();
  // One flag serves the whole set: the viewer is not told which thumbnail was pressed. It is
  // unmounted on closing, so nothing it remembers survives to the next opening.
  const [isViewing, setIsViewing] = useState(false);
  return (
    <Card style={styles.card}>
      <CardTitle>{t('meeting_rooms.room_detail.facilities')}</CardTitle>
      <TagsView tags={facilities} />
      {photos.length > 0 && (
        <>
          <Divider />
          <View style={styles.photos}>
            {photos.map((photo, at) => (
              <Tappable
                key={photo}
                aria-label={wordsOf(room, `${at + 1}/${photos.length}`)}
                onPress={() => setIsViewing(true)}
                style={styles.photo}
              >
                <Picture
                  source={photo}
                  placeholder={Images.place_holders.general.image}
                  fit="cover"
                />
              </Tappable>
            ))}
          </View>
        </>
      )}
      {isViewing && (
        <PictureViewer label={room} pictures={photos} onClose={() => setIsViewing(false)} />
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  photos: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  photo: { width: 66, height: 66, overflow: 'hidden', borderRadius: 10 },
});
