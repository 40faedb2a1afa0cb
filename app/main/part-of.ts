/*
 * Turns a name within a feature into a component that loads the feature when first drawn; only
 * screens get a waiting and a failure screen from here.
 */
import type { ComponentType } from 'react';

import { lazyComponent } from '@/components/loading/lazy-component';
import type { Contents, Feature } from '@/core/store/feature';
import type { AppStore } from '@/core/store/store';

import { ComingScreen } from './ComingScreen';
import { MissingScreen } from './FailedScreen';

/**
 * `never` lets components with differing props share one record; the cast in `partOf` restores the
 * props that the caller expects.
 */
type Drawings = Record<string, (() => ComponentType<never>) | undefined>;

/** A screen or a sheet of a feature, whose contents are fetched when it is first drawn. */
export const partOf = <Props extends object>(
  { load }: Pick<AppStore, 'load'>,
  feature: Feature,
  kind: 'screens' | 'sheets',
  name: string,
) =>
  lazyComponent(
    async () => {
      const contents: Contents = await load(feature);
      // A feature may lack sheets or screens altogether.
      const parts: Drawings = contents[kind] ?? {};
      return { default: parts[name]?.() as ComponentType<Props> };
    },
    kind === 'screens' ? ComingScreen : undefined,
    kind === 'screens' ? MissingScreen : undefined,
  );
