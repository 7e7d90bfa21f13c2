import { useOneAtATime } from '../../core/request/useOneAtATime';
import * as shopByPerson from '../../core/shop/byPerson';
import { removeShopper, renameShopper } from '../../core/shop/changeShopper';
import { useShopperList } from '../../core/shop/loads';
import type { ShoppingProfile } from '../../core/shop/records';
import { actionUpdateShopFor } from '../../core/shop/shopSlice';
import { useNewShopper } from '../../core/shop/useNewShopper';
import { useAppDispatch } from '../../core/store/hooks';
import type { Id } from '../../foundation/id';
import { showAlert, showConfirm } from '../../foundation/popup';
import { useTexts } from '../../foundation/texts/useTexts';

/** What the header does with the persons for whom the user shops. */
export function useShoppers() {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const { isBusy, run } = useOneAtATime();
  const createOnce = useNewShopper();

  const list = useShopperList();
  const choose = (select_profile: ShoppingProfile) =>
    dispatch(actionUpdateShopFor({ select_profile, show_dropdown: false }));

  /** The new person is chosen, and the list stays open. */
  const create = (name: string, onEnd: () => void) =>
    run(async (isWanted) => {
      const { is, body: profile, text } = await createOnce(shopByPerson.createShoppingProfile, { name });
      if (text) showAlert('', text);
      if (!isWanted()) return;
      if (is === 'accepted' && profile) dispatch(actionUpdateShopFor({ select_profile: profile }));
      onEnd();
    });

  const rename = (id: Id, name: string) =>
    run(async () => {
      const { text } = await renameShopper(id, shopByPerson.updateShoppinngProfile(id, { name }), { name });
      if (text) showAlert('', text);
    });

  const remove = (id: Id) =>
    showConfirm('', t('cart_and_shop.woulld_like_delete_profile'), t('yes'), t('no'), (answer) => {
      if (answer !== t('yes')) return;
      void run(async () => {
        const text = await removeShopper(id, shopByPerson.deleteShoppingProfile(id));
        if (text) showAlert('', text);
      });
    });

  return { isBusy, choose, create, rename, remove, list };
}
