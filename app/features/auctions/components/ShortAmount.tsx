/*
 * Shows an amount, shortened by `shortAmount`, as a bold caption in a rounded pill.
 */
import { StyleSheet } from 'react-native';

import { Caption } from '@/components/text/Typography';
import { Colors } from '@/core/theme';

import { shortAmount } from '../amounts';

/**
 * The amount may be missing, as a winner's bid can be; undefined is passed on to `shortAmount` as
 * it is.
 */
export const ShortAmount = ({ children }: { children?: number }) => (
  <Caption weight="bold" style={styles.pill}>
    {shortAmount(children)}
  </Caption>
);

/**
 * Without `overflow: 'hidden'`, iOS would paint the background of a text past its rounded corners.
 */
const styles = StyleSheet.create({
  pill: {
    overflow: 'hidden',
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 14,
    color: Colors.PRIMARY_COLOR,
    backgroundColor: Colors.BACKGROUND_LIGHT_SAIL_COLOR,
  },
});
