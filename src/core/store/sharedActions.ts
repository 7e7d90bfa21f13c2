import { createAction } from '@reduxjs/toolkit';

/** Actions that several slices answer. This module imports no slice, so every slice may import it. */

/** Sign-out: every slice resets itself by its own rule. */
export const actionClearData = createAction('userprofile/actionClearData');

/** The home data load. */
export const actionGetAllNeed = createAction<{ callback?: () => void } | undefined>('userprofile/actionGetAllNeed');

export interface CountData {
  pending_notifications?: number;
  vouchers?: number;
  cart_items?: number;
}

export const actionUpdateCountData = createAction<CountData>('userprofile/actionUpdateCountData');
