/*
 * Shows an article as a slider card with its cover, title and day. The cover's address is built
 * from the article's id, while the title goes through serverText. A press reports the click first
 * and then hands the article over together with the session's tokens and language.
 */
import { StyleSheet } from 'react-native';

import { longDay } from '@/components/text/dates';
import { Caption, Text } from '@/components/text/Typography';
import { buttonClick } from '@/core/analytics';
import { navigateToArticles } from '@/core/navigation/portal-handoff';
import { selectedLanguage, tokenObject } from '@/core/session/app-selectors';
import { EnvConfig } from '@/core/settings';
import { useSelector } from '@/core/store/state';
import { Colors, moderateScale } from '@/core/theme';
import { useServerText } from '@/i18n';

import type { LatestArticle } from '../types';
import { SliderCard } from './SliderCard';

export function NewsCard({ article }: { article: LatestArticle }) {
  const serverText = useServerText();
  const tokens = useSelector(tokenObject);
  const language = useSelector(selectedLanguage);
  const { id, publishDateStart, viewDetailUrl } = article;
  const open = () => {
    buttonClick(`BANNER_${id}`, 'banner');
    navigateToArticles(tokens, language, id, viewDetailUrl);
  };
  // Encoding keeps the id within one segment of the path: "a/b" becomes "a%2Fb" and can't change
  // which address is asked for.
  return (
    <SliderCard
      picture={`${EnvConfig.BASE_URL}/cms/article/${encodeURIComponent(id)}/cover`}
      onPress={open}
    >
      <Caption weight="bold" numberOfLines={3} style={styles.title}>
        {serverText(article, 'title')}
      </Caption>
      <Text style={styles.date}>{longDay(publishDateStart)}</Text>
    </SliderCard>
  );
}

const styles = StyleSheet.create({
  // Short titles also take the room of three lines.
  title: { height: moderateScale(60), marginHorizontal: 4 },
  date: { margin: 4, marginTop: 14, color: Colors.TEXT_ASH },
});
