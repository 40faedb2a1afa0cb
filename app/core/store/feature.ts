import type { Reducer } from '@reduxjs/toolkit';
import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';

import type { Worker } from '../backend/worker';
import type { Routes, ScreenProps } from '../navigation/navigation';
import type { SheetData } from '../overlay-actions';
import type { Fields } from './slice-fields';
import type { RootState } from './state';

/** What every kind of bottom sheet is drawn with. */
export interface SheetProps<Type extends keyof SheetData> {
  data: SheetData[Type];
  onClose: () => void;
}

type Workers = Pick<Worker<never>, 'watch'>[];

/** What a folder of app/features gives to app/main: here what every start needs, in `contents` the rest. */
export interface Feature<OwnRoutes = object> {
  reducers?: { [Slice in keyof RootState]?: Reducer<RootState[Slice]> };
  /** Fields that survive a restart. */
  kept?: Fields;
  /** Secret fields that survive a restart, in the protected storage. */
  keptSecret?: Fields;
  /** Signing out empties every slice of a feature but for these. */
  keptAfterSignOut?: Fields;
  /** All of actions.ts: whoever dispatches the first one fetches the workers, which find it waiting. */
  actions?: object;
  /** The screens by name, each with its options for the navigator. */
  screens?: { [Name in keyof OwnRoutes & keyof Routes]: StackNavigationOptions };
  /** Bottom sheets that only this feature can draw. */
  sheets?: (keyof SheetData)[];
  /** Fetched in one piece when the feature is first used, or when the app has nothing else to do. */
  contents?: () => Promise<{ default: Contents<OwnRoutes> }>;
  /** Its first screen asks these at once: their contents are fetched right after its own. */
  asks?: Feature[];
  /** Workers that run from the start. For core alone: those of a feature belong to its contents. */
  workers?: Workers;
}

/** All of a feature that no start needs: contents.ts. A screen's code runs when its function is called. */
export interface Contents<OwnRoutes = object> {
  workers?: Workers;
  screens?: {
    [Name in keyof OwnRoutes & keyof Routes]: () => ComponentType<ScreenProps<Name>>;
  };
  sheets?: { [Type in keyof SheetData]?: () => ComponentType<SheetProps<Type>> };
}
