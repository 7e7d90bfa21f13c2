import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { WithdrawalDoubt } from '../dao/sendWithdrawal';
import { actionClearData } from '../store/sharedActions';
import type { BlockchainWallet } from './records';

interface GeneWalletState {
  geneWallet: {
    /** Token balances are shown in clear. */
    showQuvo: boolean;
    /** The wallet that the user last opened. */
    selectWallet?: BlockchainWallet;
  };
  /** Sent without an answer: the DORU may be on their way. */
  doubtfulWithdrawal?: WithdrawalDoubt;
}

const initialState: GeneWalletState = { geneWallet: { showQuvo: false } };

const geneWalletSlice = createSlice({
  name: 'geneWallet',
  initialState,
  reducers: {
    actionUpdateGeneWallet: (state, { payload }: PayloadAction<Partial<GeneWalletState['geneWallet']>>) => {
      Object.assign(state.geneWallet, payload);
    },
    actionSetDoubtfulWithdrawal: (state, { payload }: PayloadAction<WithdrawalDoubt | undefined>) => {
      state.doubtfulWithdrawal = payload;
    },
  },
  extraReducers: (builder) => builder.addCase(actionClearData, () => initialState),
});

export const { actionSetDoubtfulWithdrawal, actionUpdateGeneWallet } = geneWalletSlice.actions;
export default geneWalletSlice.reducer;
