import { USER_PEMISSION } from '../../foundation/constants/permissions';
import { arrayFormat } from '../../foundation/formats/lists';
import { canAccessFeature } from '../session/access';
import { newest } from '../store/answers';
import { put, type Worker, watchLatest } from '../store/effects';
import { getState } from '../store/storeAccess';
import { getListBlockchainWallet } from './endpoints';
import { actionGetGeneWallet, actionUpdateGeneWallet } from './geneWalletSlice';
import { orderWallets } from './orderWallets';

const loadWallets = newest(getListBlockchainWallet, {});

export function* sagaGetBlockchainWallet(): Worker {
  if (!canAccessFeature(USER_PEMISSION.ACCESS_GENE_WALLET)) return;
  const { body } = yield* loadWallets();
  if (!body) return;
  const { selectWallet } = getState().geneWallet.geneWallet;
  yield* put(actionUpdateGeneWallet({ listWallet: orderWallets(arrayFormat(body.results), selectWallet) }));
}

export function* geneWalletSaga(): Worker {
  yield* watchLatest(actionGetGeneWallet, sagaGetBlockchainWallet);
}
