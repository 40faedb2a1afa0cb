/*
 * Keeps a card's open state in the card itself, with the whole heading as its button. A tap flips
 * the state and asks for a layout animation. Closed content is unmounted, so whatever state its
 * children hold is lost, and they start afresh at the next opening.
 */
import { useState, type ReactNode } from 'react';
import {
  Image,
  LayoutAnimation,
  StyleSheet,
  View,
  type ImageSourcePropType,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { Colors } from '@/core/theme';

import { Tappable } from '../buttons/Tappable';
import { Unfolding } from '../motion/Unfolding';
import { Chevron } from '../pictures/Chevron';
import { Caption, Text } from '../text/Typography';
import { Card } from './Card';

interface Props {
  heading?: string;
  headingWeight?: 'normal' | 'medium' | 'bold';
  subHeading?: string;
  subHeadingColor?: string;
  headerIcon?: ImageSourcePropType;
  startsOpen?: boolean;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Shows its content after a tap on its heading. */
export function CollapsibleCard(props: Props) {
  const { heading, headingWeight = 'bold', subHeading, headerIcon, startsOpen = false } = props;
  const { subHeadingColor = Colors.BACKGROUND_RAZZMATAZZ_COLOR } = props;
  // `startsOpen` counts for the first render alone; changing it later neither opens nor closes the
  // card.
  const [isOpen, setIsOpen] = useState(startsOpen);
  // Tells an opening by tap from content that was there from the start, which appears without
  // `Unfolding`. It turns true together with the first flip of `isOpen`, so open content never
  // changes its wrapper, which would mount it anew.
  const [hasTurned, setHasTurned] = useState(false);
  const toggle = () => {
    // Has to come before the state changes, because it applies to the next layout.
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setIsOpen(!isOpen);
    setHasTurned(true);
  };
  const content = <View style={[styles.content, props.contentStyle]}>{props.children}</View>;
  return (
    <Card style={[styles.card, props.style]}>
      <Tappable aria-expanded={isOpen} testID={props.testID} onPress={toggle} style={styles.header}>
        {headerIcon && <Image source={headerIcon} style={styles.icon} />}
        <View style={styles.headings}>
          <Caption weight={headingWeight} color={Colors.PRIMARY_COLOR}>
            {heading || 'N/A'}
          </Caption>
          {!!subHeading && (
            <Text weight="medium" color={subHeadingColor}>
              {subHeading}
            </Text>
          )}
        </View>
        <Chevron to={isOpen ? 'up' : 'down'} />
      </Tappable>
      {isOpen && (hasTurned ? <Unfolding>{content}</Unfolding> : content)}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: 0 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 52, padding: 16 },
  icon: { width: 32, height: 32, resizeMode: 'contain' },
  headings: { flex: 1 },
  content: { gap: 12, paddingHorizontal: 16, paddingBottom: 16 },
});
