import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Picture } from '@/components/pictures/Picture';
import { Caption, Text } from '@/components/text/Typography';
import { Colors, Images } from '@/core/theme';

import type { ArticleRecord } from '../types';
import { useArticle } from '../use-article';
import { ShareLink } from './ShareLink';

export function ArticleCard({ article }: { article: ArticleRecord }) {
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

const styles = StyleSheet.create({
  card: { overflow: 'hidden', padding: 0 },
  row: { flexDirection: 'row', minHeight: 140 },
  // The room below is for the link, which is no part of the large button.
  texts: { flex: 1, gap: 4, padding: 16, paddingBottom: 44 },
  picture: { width: '38%' },
  share: { position: 'absolute', bottom: 0, left: 0 },
});
