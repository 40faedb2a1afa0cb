/*
 * Shows one article in a large card, with the cover above the title and the date, and offers a
 * placeholder of the same build. As in the small card, useArticle supplies the texts and the
 * handlers, and the share link is handed over separately from the pressable content. Which article
 * is the top one is decided by the caller.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { SkeletonLoader } from '@/components/loading/SkeletonLoader';
import { Picture } from '@/components/pictures/Picture';
import { Subtitle, Text } from '@/components/text/Typography';
import { Colors, Images } from '@/core/theme';

import type { ArticleRecord } from '../types';
import { useArticle } from '../use-article';
import { ShareLink } from './ShareLink';

/** The newest article in a large card. The list below shows it again. */
export function TopArticle({ article }: { article: ArticleRecord }) {
  const { title, date, cover, open, share } = useArticle(article);
  return (
    <Card
      style={styles.card}
      onPress={open}
      actions={
        <View style={styles.share}>
          <ShareLink title={title} onPress={share} />
        </View>
      }
    >
      <View style={styles.picture}>
        <Picture source={cover} placeholder={Images.place_holders.general.image} fit="cover" />
      </View>
      <View style={styles.texts}>
        <Subtitle weight="bold" numberOfLines={3}>
          {title}
        </Subtitle>
        <Text style={styles.date}>{date}</Text>
      </View>
    </Card>
  );
}

/**
 * Shares the card, picture and text styles with the real card, so the space for the cover is
 * already right: on a card 300 wide the picture is 180 high in both.
 */
export const TopArticlePlaceholder = () => (
  <SkeletonLoader>
    <Card style={styles.card}>
      <View style={styles.picture} />
      <View style={[styles.texts, styles.coming]}>
        <View style={styles.line} />
        <View style={styles.line} />
      </View>
    </Card>
  </SkeletonLoader>
);

/**
 * The link lies over the bottom right corner, beside the date. The right padding of 80 on the date
 * keeps the two apart, so a longer link text needs more of it.
 */
const styles = StyleSheet.create({
  card: { overflow: 'hidden', padding: 0 },
  // All covers have this shape.
  picture: { aspectRatio: 5 / 3 },
  texts: { gap: 4, paddingHorizontal: 16, paddingBottom: 16 },
  date: { paddingRight: 80, color: Colors.TEXT_ASH },
  share: { position: 'absolute', right: 0, bottom: 2 },
  coming: { paddingTop: 12 },
  line: { width: '60%', height: 18 },
});
