import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Loaded } from '@/components/loading/Loaded';
import { RowsPlaceholder } from '@/components/loading/RowsPlaceholder';

interface Props<Value> extends Omit<ComponentProps<typeof Loaded<Value>>, 'small' | 'placeholder'> {
  /** The height of the placeholder. */
  height?: number;
}

/** A card that loads and fails on its own: `<LoadedCard {...useRecord(getTips)}>`. */
export function LoadedCard<Value>({ height, ...record }: Props<Value>) {
  const content = (
    <Loaded small {...record} placeholder={<View style={{ height }}>{placeholder}</View>} />
  );
  return record.value === undefined ? <Card>{content}</Card> : content;
}

const placeholder = <RowsPlaceholder lined plain count={1} />;
