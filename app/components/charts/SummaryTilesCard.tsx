/*
 * Collects flat props, named after the four corners, into tiles for `GradientTiles` inside a
 * collapsible card. The keys of `places` build both the names of the props and the lookups at run
 * time, so renaming a key changes what callers must pass. Missing words become "N/A" and a missing
 * first value becomes 0.
 */
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/core/theme';

import { Button } from '../buttons/Button';
import { CollapsibleCard } from '../layout/CollapsibleCard';
import { GradientTiles, type Tile } from './GradientTiles';

/** The first colours of the charts, in the same order, each round a tone on which white can be read. */
const places = {
  topLeft: [Colors.GRADIENT_BELORA_ROYAL_BLUE, Colors.PRIMARY_COLOR],
  topRight: [Colors.ACCENT_COLOR, Colors.BACKGROUND_RAZZMATAZZ_COLOR],
  bottomLeft: [Colors.KIVO_GREEN_COLOR, Colors.ICON_GREEN_COLOR],
  bottomRight: [Colors.QR_AMBER, Colors.TEXT_AMBER_COLOR],
} as const;

type Place = keyof typeof places;

/**
 * The mapped parts yield names such as `topLeftText`, `topLeftSecondaryValue` and
 * `topLeftButtonPress`, one set for each key of `places`.
 */
type Props = {
  headingText?: string;
  /** Follows the heading, unless it is 0. */
  totalValue?: number;
  subTitle?: string;
  /** What the tiles count: "People". */
  typeText?: string;
  typeSecondaryText?: string;
  /** All four tiles in place of the upper two. */
  isCallTree?: boolean;
  onPressButton?: () => void;
  buttonText?: string;
  startsOpen?: boolean;
  testID?: string;
} & { [Name in `${Place}Text`]?: string } & {
  [Name in `${Place}Value` | `${Place}SecondaryValue`]?: number;
} & { [Name in `${Place}ButtonPress`]?: () => void };

export function SummaryTilesCard(props: Props) {
  const { headingText, totalValue, typeText, isCallTree, onPressButton, buttonText } = props;
  // The order is the order on the screen: with two tiles to a line, the last two form the lower
  // row.
  const shown: Place[] = isCallTree
    ? ['topLeft', 'topRight', 'bottomLeft', 'bottomRight']
    : ['topLeft', 'topRight'];
  const tiles = shown.map((place, id): Tile => {
    // Only `undefined` leaves out the second line; a 0 is shown as a figure. With a second value
    // the tile changes from a single figure to rows.
    const second = props[`${place}SecondaryValue`];
    // The ground is used for both ends of the gradient, which makes it one flat colour inside the
    // frame.
    const [edge, ground] = places[place];
    return {
      id,
      heading: props[`${place}Text`] || (place === 'bottomLeft' && typeText) || 'N/A',
      values: [
        { type: typeText || 'N/A', value: props[`${place}Value`] ?? 0 },
        ...(second === undefined
          ? []
          : [{ type: props.typeSecondaryText || 'N/A', value: second }]),
      ],
      onPress: props[`${place}ButtonPress`],
      edge,
      gradientStart: ground,
      gradientEnd: ground,
    };
  });
  return (
    <CollapsibleCard
      heading={headingText && totalValue ? `${headingText}: ${totalValue}` : headingText}
      subHeading={props.subTitle}
      startsOpen={props.startsOpen}
      contentStyle={styles.content}
      testID={props.testID}
    >
      <GradientTiles cardData={tiles} />
      {onPressButton && buttonText && (
        <View style={styles.button}>
          <Button filled onPress={onPressButton}>
            {buttonText}
          </Button>
        </View>
      )}
    </CollapsibleCard>
  );
}

/**
 * The 11 here and the 5 around each tile add up to 16, and the button gets the same 5 to line up
 * with the tiles.
 */
const styles = StyleSheet.create({
  content: { gap: 16, paddingHorizontal: 11 },
  button: { paddingHorizontal: 5 },
});
