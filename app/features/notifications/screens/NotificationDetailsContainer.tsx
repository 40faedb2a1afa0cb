/*
 * Shows one notification in full: picture, title, age, description and, if it has an action, a
 * button at the bottom. The record passed by the route is shown first and gives the id to load the
 * details with. Once these arrive they replace it as a whole, so the texts, the button's label and
 * its action come from the same record.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { BottomBar } from '@/components/layout/BottomBar';
import { Card } from '@/components/layout/Card';
import { Divider } from '@/components/layout/Divider';
import { Screen } from '@/components/layout/Screen';
import { ScrollPage } from '@/components/layout/ScrollPage';
import { Picture } from '@/components/pictures/Picture';
import { StyledText } from '@/components/text/StyledText';
import { Subtitle, Text } from '@/components/text/Typography';
import { useRecord } from '@/core/loading/loaded';
import type { ScreenProps } from '@/core/navigation/navigation';
import { Colors } from '@/core/theme';
import { useTime } from '@/core/use-time';
import { useTexts } from '@/i18n';

import { getNotificationDetails } from '../actions';
import { actionLabel, onNotificationActionPress } from '../notification-action';
import { getTime } from '../received-time';

export default function NotificationDetailsContainer({
  route,
}: ScreenProps<'NotificationDetailsContainer'>) {
  const { notificationData } = route.params;
  const t = useTexts();
  // Handed to getTime, so the age is counted from this time and not from that function's own
  // default.
  const time = useTime('minute');
  const details = useRecord(getNotificationDetails, { notificationId: notificationData.id });
  // Shows what the inbox already knows until the details have loaded.
  const notification = details.value ?? notificationData;
  // Width divided by height of the picture's frame. It starts at 5:3 and follows the picture once
  // that has loaded: 1200 by 800 gives 1.5.
  const [shape, setShape] = useState(5 / 3);

  const { title, receivedDate, image, description, textLink } = notification;
  // Without a textLink actionLabel is not asked, and without a label the bottom bar is left out.
  const label = textLink && actionLabel(notification, t);
  return (
    <Screen>
      <ScrollPage>
        <Card style={styles.card}>
          {!!image && (
            <View style={[styles.picture, { aspectRatio: shape }]}>
              <Picture
                source={image}
                ground={Colors.PLACEHOLDER_COLOR}
                onLoad={({ width, height }) => setShape(width / height)}
              />
            </View>
          )}
          <Subtitle role="heading" level={1} weight="bold">
            {title}
          </Subtitle>
          <Text style={styles.time}>{getTime(receivedDate, t, time)}</Text>
          {!!description && (
            <>
              <Divider />
              <StyledText style={styles.description}>{description}</StyledText>
            </>
          )}
        </Card>
      </ScrollPage>
      {label && (
        <BottomBar>
          <Button filled onPress={() => onNotificationActionPress(notification)}>
            {label}
          </Button>
        </BottomBar>
      )}
    </Screen>
  );
}

/**
 * The gap of 12 and the margin of -8 leave 4 between the title and the time.
 */
const styles = StyleSheet.create({
  card: { gap: 12 },
  picture: { overflow: 'hidden', width: '100%', borderRadius: 16 },
  time: { marginTop: -8, color: Colors.TEXT_ASH },
  description: { lineHeight: 22 },
});
