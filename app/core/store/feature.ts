import type { Reducer } from '@reduxjs/toolkit';
import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';

import type { Worker } from '../backend/worker';
import type { Routes, ScreenProps } from '../navigation/navigation';
import type { SheetData } from '../overlay-actions';
import type { Fields } from './slice-fields';
import type { RootState } from './state';

/** The props of every bottom sheet. */
export interface SheetProps<Type extends keyof SheetData> {
  data: SheetData[Type];
  onClose: () => void;
}

type Workers = Pick<Worker<never>, 'watch'>[];

/** What a feature gives to app/main. Every start of the app reads this; `contents` holds the rest. */
export interface Feature<OwnRoutes = object> {
  reducers?: { [Slice in keyof RootState]?: Reducer<RootState[Slice]> };
  /** Fields that survive a restart. */
  persisted?: Fields;
  /** Secret fields that survive a restart, in the protected storage. */
  persistedSecret?: Fields;
  /** Fields that stay after signing out. All others are cleared. */
  keptAfterSignOut?: Fields;
  /** All of actions.ts. The first action that is dispatched fetches the workers, and waits for them. */
  actions?: object;
  /** The screens by name, each with its options for the navigator. */
  screens?: { [Name in keyof OwnRoutes & keyof Routes]: StackNavigationOptions };
  /** Bottom sheets that only this feature can draw. */
  sheets?: (keyof SheetData)[];
  /** Fetched in one piece when the feature is first used, or when the app is idle. */
  contents?: () => Promise<{ default: Contents<OwnRoutes> }>;
  /** Its first screen needs these features, too: their contents are fetched right after its own. */
  asks?: Feature[];
  /** Workers that run from the start. Only core has them: a feature's workers are in its contents. */
  workers?: Workers;
}

/** The rest of a feature, in contents.ts. A screen's code runs when its function is called. */
export interface Contents<OwnRoutes = object> {
  workers?: Workers;
  screens?: {
    [Name in keyof OwnRoutes & keyof Routes]: () => ComponentType<ScreenProps<Name>>;
  };
  sheets?: { [Type in keyof SheetData]?: () => ComponentType<SheetProps<Type>> };
}
