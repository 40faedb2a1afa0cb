/*
 * Shows one bidder of an auction as a person's row, with the amount of the bid in short form as
 * its content.
 */
import { StyleSheet, View } from 'react-native';

import { PersonRow } from '@/components/lists/PersonRow';

import type { AuctionBidder } from '../types';
import { ShortAmount } from './ShortAmount';

export const BidderRow = ({ userId, name, bidAmount }: AuctionBidder) => (
  <View style={styles.row}>
    <PersonRow id={userId} name={name}>
      <ShortAmount>{bidAmount}</ShortAmount>
    </PersonRow>
  </View>
);

const styles = StyleSheet.create({ row: { paddingVertical: 10 } });
