/*
 * Draws one gallery page that puts the picture components next to each other in differing states.
 * `photo` turns short names into addresses for the carousels and the scaled pictures, while the
 * placeholder and the folder icon come from the app's own `Images`. The page keeps no state and
 * its cards do nothing when pressed, so what it shows depends only on the constants here and on
 * what the picture server answers.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Carousel } from '@/components/lists/Carousel';
import { ImageCarousel } from '@/components/pictures/ImageCarousel';
import { Picture } from '@/components/pictures/Picture';
import { ScaledImage } from '@/components/pictures/ScaledImage';
import { Caption, Text } from '@/components/text/Typography';
import { EnvConfig } from '@/core/settings';
import { Images } from '@/core/theme';

import { Specimen, Specimens } from './Specimen';

/**
 * Takes the path below `sample` without its ending: 'products/chair' gives
 * `/sample/products/chair.png` after the configured base. `map` also passes an index, which is
 * ignored here, so the function can be handed to it directly.
 */
const photo = (name: string) => `${EnvConfig.PICTURES_URL}/sample/${name}.png`;

/**
 * The titles differ in length on purpose of the layout: the card cuts them at three lines, and
 * 'Tea' fills just one.
 */
const articles = [
  { cover: photo('products/laptop'), title: 'Menanam 2.000 Pohon Bersama Keluarga Karyawan' },
  { cover: photo('products/chair'), title: 'Beasiswa Anak Karyawan Dibuka Kembali' },
  { cover: photo('products/gone'), title: 'A picture that cannot be loaded' },
  { cover: photo('products/teapot'), title: 'Tea' },
];

/**
 * The carousels stand outside a `Specimen` card, in a view of their own that can be wider than the
 * cards. Both scaled room pictures use the same address, one with only a width and one with only a
 * height, so that their shapes can be compared.
 */
export default function Pictures() {
  return (
    <Specimens>
      <View style={styles.wide}>
        <ImageCarousel
          label="Office chair"
          data={['products/chair', 'products/lamp', 'products/gone'].map(photo)}
          labelText="Silver"
        />
        <ImageCarousel label="Nothing" data={['']} showCount={false} />
        <Carousel
          label="News"
          itemWidth={0.62}
          items={articles}
          renderItem={({ cover, title }) => (
            <Card onPress={() => undefined} style={styles.article}>
              <View style={styles.cover}>
                <Picture
                  source={cover}
                  placeholder={Images.place_holders.general.image}
                  fit="cover"
                />
              </View>
              <Caption weight="bold" numberOfLines={3} style={styles.title}>
                {title}
              </Caption>
            </Card>
          )}
        />
      </View>
      <Specimen title="Scaled picture">
        <Text>Its own shape, 200 wide</Text>
        <ScaledImage dynamicHeight uri={photo('rooms/board')} width={200} borderRadius={16} />
        <Text>Its own shape, 100 high</Text>
        <ScaledImage dynamicHeight uri={photo('rooms/board')} height={100} />
        <Text>From the app</Text>
        <ScaledImage uri={Images.icons.empty_folder} label="An empty folder" />
      </Specimen>
    </Specimens>
  );
}

/**
 * The negative margin widens the carousels by 20 on each side. `article` drops its padding so that
 * the cover reaches the card's edges, and `title` therefore brings its own.
 */
const styles = StyleSheet.create({
  wide: { gap: 20, marginHorizontal: -20 },
  article: { flexGrow: 1, overflow: 'hidden', padding: 0 },
  cover: { height: 128 },
  title: { padding: 16 },
});
