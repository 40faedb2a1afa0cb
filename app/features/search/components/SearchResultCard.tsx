/*
 * Shows one search result as a card with a picture, a title, an excerpt and a date. Pressing it
 * hands the article over to the portal, which takes the user's tokens and language as well as the
 * id and address of the result.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Picture } from '@/components/pictures/Picture';
import { dateText } from '@/components/text/dates';
import { StyledText } from '@/components/text/StyledText';
import { Caption, Text } from '@/components/text/Typography';
import { navigateToArticles } from '@/core/navigation/portal-handoff';
import { selectedLanguage, tokenObject } from '@/core/session/app-selectors';
import { useSelector } from '@/core/store/state';
import { Colors, Images } from '@/core/theme';

import type { SearchResult } from '../types';

/**
 * The excerpt can contain markup such as "<b>clinic</b>" and therefore goes through StyledText,
 * while the title is plain. Both are cut off after a few lines, so a long text cannot stretch the
 * card.
 */
export function SearchResultCard({ result }: { result: SearchResult }) {
  const { id, title, excerpt, image, publishDate, url } = result;
  const tokens = useSelector(tokenObject);
  const language = useSelector(selectedLanguage);
  return (
    <Card
      testID="SEARCH_RESULT_SELECT_BUTTON"
      style={styles.card}
      onPress={() => navigateToArticles(tokens, language, id, url)}
    >
      <View style={styles.picture}>
        <Picture source={image} placeholder={Images.place_holders.general.image} fit="cover" />
      </View>
      <View style={styles.texts}>
        <Caption weight="bold" numberOfLines={2}>
          {title}
        </Caption>
        <StyledText numberOfLines={4} style={styles.faint}>
          {excerpt}
        </StyledText>
        <Text style={styles.faint}>{dateText(publishDate, 'DD MMM YYYY')}</Text>
      </View>
    </Card>
  );
}

/**
 * The card has no padding, so that the picture reaches its edges, and the texts bring their own.
 */
const styles = StyleSheet.create({
  card: { overflow: 'hidden', padding: 0 },
  // All covers have this shape.
  picture: { aspectRatio: 5 / 3 },
  texts: { gap: 8, padding: 16 },
  faint: { color: Colors.TEXT_ASH },
});
