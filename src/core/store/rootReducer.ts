import { combineReducers } from '@reduxjs/toolkit';
import userprofile from '../account/userProfileSlice';
import advocate from '../advocate/advocateSlice';
import booking from '../booking/bookingSlice';
import cart from '../cart/cartSlice';
import global from '../content/globalSlice';
import reports from '../reports/reportsSlice';
import app from '../session/appSlice';
import auth from '../session/authSlice';
import insist from '../session/insistSlice';
import shop from '../shop/shopSlice';
import geneWallet from '../wallet/geneWalletSlice';

export const rootReducer = combineReducers({
  app,
  auth,
  shop,
  advocate,
  userprofile,
  reports,
  booking,
  cart,
  geneWallet,
  global,
  insist,
});

export type RootState = ReturnType<typeof rootReducer>;
