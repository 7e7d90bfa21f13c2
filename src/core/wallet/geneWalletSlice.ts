import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { BlockchainWallet } from './records';

interface GeneWalletState {
  geneWallet: {
    /** Token balances are shown in clear. */
    showQuvo: boolean;
    /** The wallet that the user last opened. */
    selectWallet?: BlockchainWallet;
  };
}

const initialState: GeneWalletState = { geneWallet: { showQuvo: false } };

const geneWalletSlice = createSlice({
  name: 'geneWallet',
  initialState,
  reducers: {
    actionUpdateGeneWallet: (state, { payload }: PayloadAction<Partial<GeneWalletState['geneWallet']>>) => {
      Object.assign(state.geneWallet, payload);
    },
  },
});

export const { actionUpdateGeneWallet } = geneWalletSlice.actions;
export default geneWalletSlice.reducer;
