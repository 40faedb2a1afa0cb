import { Children, isValidElement, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import { Card } from '../layout/Card';
import { Pulsing } from '../motion/Pulsing';

/**
 * Draws the layout of its children as grey blocks: give it the final layout, with any text as a
 * placeholder. Sizes have to be in the `style` of the elements themselves.
 */
export function SkeletonLoader({ children }: { children: ReactNode }) {
  const t = useTexts();
  return (
    <Pulsing accessible role="progressbar" aria-label={t('general.please_wait')}>
      {blocksOf(children)}
    </Pulsing>
  );
}

interface Shape {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const blocksOf = (children: ReactNode): ReactNode =>
  Children.toArray(children).map((child, at) => {
    if (!isValidElement<Shape>(child)) return <View key={at} style={[styles.block, styles.bar]} />;
    const { style, children: inside } = child.props;
    const shape = typeof style === 'function' ? undefined : style;
    if (Children.toArray(inside).length === 0)
      return <View key={at} style={[styles.block, shape, styles.grey]} />;
    const Frame = child.type === Card ? Card : View;
    return (
      <Frame key={at} style={shape}>
        {blocksOf(inside)}
      </Frame>
    );
  });

const styles = StyleSheet.create({
  block: { borderRadius: 6, backgroundColor: Colors.PLACEHOLDER_COLOR },
  grey: { backgroundColor: Colors.PLACEHOLDER_COLOR },
  bar: { width: 100, maxWidth: '100%', height: 14, marginVertical: 3 },
});
