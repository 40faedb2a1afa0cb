/*
 * Draws one article as a card of the list, with title and date on the left and the cover on the
 * right, and exports a placeholder for a whole page of such cards. The texts and the handlers for
 * opening and sharing come from useArticle, so the card only lays them out. The placeholder uses
 * the same card, row and column styles, which keeps its shape close to that of the loaded list.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { SkeletonLoader } from '@/components/loading/SkeletonLoader';
import { Picture } from '@/components/pictures/Picture';
import { Caption, Text } from '@/components/text/Typography';
import { Colors, Images } from '@/core/theme';

import type { ArticleRecord } from '../types';
import { useArticle } from '../use-article';
import { ShareLink } from './ShareLink';

export function ArticleCard({ article }: { article: ArticleRecord }) {
  const { title, date, cover, open, share } = useArticle(article);
  // The share link goes in through actions and not among the children, because it has its own
  // press handler beside that of the card. It lies over the bottom left corner.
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
      <View style={styles.row}>
        <View style={styles.texts}>
          <Caption weight="bold" numberOfLines={4}>
            {title}
          </Caption>
          <Text color={Colors.TEXT_ASH}>{date}</Text>
        </View>
        <View style={styles.picture}>
          <Picture source={cover} placeholder={Images.place_holders.general.image} fit="cover" />
        </View>
      </View>
    </Card>
  );
}

/**
 * The bottom padding of 44 under the texts equals the minimum height of ShareLink, so change the
 * two together or a long title may run under the link. The card has no padding, which lets the
 * cover reach its edge. The styles coming, line and edge serve only the placeholder, whose five
 * cards match the page size of five in the query.
 */
const styles = StyleSheet.create({
  card: { overflow: 'hidden', padding: 0 },
  row: { flexDirection: 'row', minHeight: 140 },
  // Leaves room for the link, which is a button of its own.
  texts: { flex: 1, gap: 4, padding: 16, paddingBottom: 44 },
  picture: { width: '38%' },
  share: { position: 'absolute', bottom: 0, left: 0 },
  coming: { marginBottom: 12 },
  line: { width: '80%', height: 14, marginBottom: 4 },
  edge: { borderRadius: 0 },
});

/** A page of them. */
export const articlesPlaceholder = (
  <SkeletonLoader>
    {[1, 2, 3, 4, 5].map((each) => (
      <Card key={each} style={[styles.card, styles.coming]}>
        <View style={styles.row}>
          <View style={styles.texts}>
            <View style={styles.line} />
            <View style={styles.line} />
          </View>
          <View style={[styles.picture, styles.edge]} />
        </View>
      </Card>
    ))}
  </SkeletonLoader>
);
