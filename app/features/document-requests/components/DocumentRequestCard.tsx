/*
 * Draws a document request as a card with its icon, name, day and id. It holds no state, and the
 * caller decides what a press does and what stands at the end.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { shownDay } from '@/components/text/dates';
import { Caption, Text } from '@/components/text/Typography';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import { iconOf, useTypeName } from '../request-types';
import type { RequestSummary } from '../types';

interface Props {
  request: RequestSummary;
  onPress?: () => void;
  /** The button at the end of the card. */
  children?: ReactNode;
}

export function DocumentRequestCard({ request, onPress, children }: Props) {
  const t = useTexts();
  const { requestType, requestDate, requestId } = request;
  // A hook, so it has to run on every render, before any condition. When it finds no name, the
  // card shows 'N/A', as it does for a missing id.
  const name = useTypeName(requestType);
  return (
    <Card style={styles.card} onPress={onPress}>
      <View style={styles.box}>
        <Image source={iconOf(requestType)} style={styles.icon} />
      </View>
      <View style={styles.texts}>
        <Caption weight="bold">{name ?? 'N/A'}</Caption>
        <Text color={Colors.TEXT_ASH}>{shownDay(requestDate)}</Text>
        <Text numberOfLines={1} color={Colors.TEXT_ASH}>
          {`${t('document_request.request_id')}:  ${requestId ?? 'N/A'}`}
        </Text>
      </View>
      {children}
    </Card>
  );
}

/**
 * `flex: 1` lets the texts take the free width, which pushes the children to the far end of the
 * card.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  box: { padding: 8, borderRadius: 10, backgroundColor: Colors.BACKGROUND_LIGHT_SAIL_COLOR },
  icon: { width: 28, height: 28, resizeMode: 'contain' },
  texts: { flex: 1, gap: 2 },
});
