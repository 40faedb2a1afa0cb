/*
 * Holds the intro flag and the radius that was loaded last.
 */
import { createReducer } from '@reduxjs/toolkit';

import { setBuildingRadius, setRememberIntro } from './actions';
import type { BuildingRadius } from './api';

interface ScanQRState {
  isRememberIntro: boolean;
  /**
   * Undefined until a radius has arrived, which makes the building saga ask again. An empty object
   * from a reply without data counts as loaded.
   */
  buildingRadius?: BuildingRadius;
}

const initialState: ScanQRState = { isRememberIntro: false };

export const scanQRReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setRememberIntro, (state, { payload }) => {
      state.isRememberIntro = payload;
    })
    .addCase(setBuildingRadius, (state, { payload }) => {
      state.buildingRadius = payload;
    }),
);

declare module '@/core/store/state' {
  interface RootState {
    scanQRReducer: ScanQRState;
  }
}
