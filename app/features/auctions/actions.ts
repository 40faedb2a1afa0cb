import { createAction } from '@reduxjs/toolkit';

/** Opens one auction, if it is still there. */
export const requestAuction = createAction<{ id: string }>('AUCTION/REQUEST_AUCTION');
