/*
 * Renders tiles as coloured cards, two to a line. Below its heading a tile shows either one figure
 * with its type or a row for each value, and the number of values alone decides which. `One` and
 * `Several` receive the whole tile and pick what they need from it. The same number decides where
 * the chevron of a pressable tile stands.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/core/theme';

import { Card } from '../layout/Card';
import { Chevron } from '../pictures/Chevron';
import { Caption, Subtitle, Text } from '../text/Typography';

export interface Tile {
  /**
   * The React key of the tile, so it must be unique in the list.
   */
  id: number;
  heading: string;
  /**
   * Exactly one value gives `One`; any other number goes to `Several`, which draws nothing for an
   * empty list. There the types are React keys and must differ within a tile.
   */
  values: { type: string; value: number | string }[];
  onPress?: () => void;
  /**
   * Each end falls back to its own default, so a single colour for the whole tile has to be given
   * twice.
   */
  gradientStart?: string;
  gradientEnd?: string;
  /** The colour of a frame. */
  edge?: string;
}

const white = Colors.TEXT_WHITE_COLOR;

/** Figures on colour, two side by side. */
export const GradientTiles = ({ cardData }: { cardData: Tile[] }) => (
  <View style={styles.tiles}>
    {cardData.map((tile) => (
      <View key={tile.id} style={styles.half}>
        <Card onPress={tile.onPress} style={styles.card}>
          <LinearGradient
            colors={[
              tile.gradientStart ?? Colors.GRADIENT_BELORA_ROYAL_BLUE,
              tile.gradientEnd ?? Colors.PRIMARY_COLOR,
            ]}
            style={[styles.tile, !!tile.edge && { borderWidth: 3, borderColor: tile.edge }]}
          >
            <View style={styles.heading}>
              <Subtitle weight="bold" color={white} style={styles.texts}>
                {tile.heading}
              </Subtitle>
              {/* One figure has it at its side. */}
              {tile.onPress && tile.values.length > 1 && (
                <View style={styles.onward}>
                  <Chevron to="right" size={14} color={white} />
                </View>
              )}
            </View>
            {tile.values.length === 1 ? <One {...tile} /> : <Several {...tile} />}
          </LinearGradient>
        </Card>
      </View>
    ))}
  </View>
);

/**
 * Takes the first value apart right in its parameters, so it must not be rendered with an empty
 * list: reading `type` would throw.
 */
const One = ({ values: [{ type, value }], onPress }: Tile) => (
  <View style={styles.row}>
    <View style={styles.texts}>
      <Subtitle weight="bold" color={white}>
        {value}
      </Subtitle>
      <Caption color={white}>{type}</Caption>
    </View>
    {onPress && <Chevron to="right" color={white} />}
  </View>
);

/**
 * The type takes up the free width, which pushes the figures to the right edge.
 */
const Several = ({ values }: Tile) =>
  values.map(({ type, value }) => (
    <View key={type} style={styles.row}>
      <Text color={white} style={styles.texts}>
        {type}
      </Text>
      <Text weight="bold" align="right" color={white}>
        {value}
      </Text>
    </View>
  ));

/**
 * The space between neighbours is padding inside each half. A horizontal gap would come on top of
 * twice 50% and wrap every second tile.
 */
const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12 },
  half: { width: '50%', paddingHorizontal: 5 },
  card: { flexGrow: 1, padding: 0, borderWidth: 0 },
  tile: { flexGrow: 1, minHeight: 140, padding: 16, borderRadius: 24 },
  heading: { flexDirection: 'row', flexGrow: 1, paddingBottom: 8 },
  onward: { height: 22, justifyContent: 'center', marginRight: -4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  texts: { flex: 1 },
});
