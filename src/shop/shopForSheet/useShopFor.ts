import { useRef, useState } from 'react';
import { showRefusal } from '../../cart/cartNotices/showRefusal';
import { isDoubleTap } from '../../components/layers/floating';
import { useCartAdd } from '../../core/cart/useCartAdd';
import type { Relationship } from '../../core/profiles/records';
import { bodyOf } from '../../core/request/reply';
import { useLoaded } from '../../core/request/useLoaded';
import { useOneAtATime } from '../../core/request/useOneAtATime';
import { cartAdditionShown } from '../../core/session/insistSlice';
import { removeShopper, renameShopper } from '../../core/shop/changeShopper';
import * as currentShop from '../../core/shop/current';
import type { BuyingProfile, ShoppingProfile, ShopService } from '../../core/shop/records';
import { useNewShopper } from '../../core/shop/useNewShopper';
import { useAppDispatch } from '../../core/store/hooks';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { arrayFormat } from '../../foundation/formats/lists';
import type { Id } from '../../foundation/id';
import { logEvent } from '../../foundation/logEvent';
import { showAlert, showConfirm } from '../../foundation/popup';
import { useTexts } from '../../foundation/texts/useTexts';
import { inOrder, reasonFor } from './buyers';

/** What the sheet asks for: one of the persons, or the details of one. */
type Choice =
  | { is: 'none' }
  | { is: 'chosen'; profile: ShoppingProfile }
  | { is: 'other' }
  | { is: 'editing'; profile: ShoppingProfile };

const NOBODY: Choice = { is: 'none' };
const { shopV2 } = AnalyticTracking;

interface Options {
  item: ShopService;
  close: () => void;
  /** Loads the product anew, with its persons. */
  reload: () => void;
}

/** For whom a product is bought: never guessed, and forgotten when the sheet closes. */
export function useShopFor({ item, close, reload }: Options) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const { isAdding, add: addToCart } = useCartAdd();
  const { isBusy, run } = useOneAtATime();
  const createOnce = useNewShopper();
  const [choice, setChoice] = useState<Choice>(NOBODY);
  const [relationship, setRelationship] = useState<Relationship>();
  const [name, setName] = useState('');

  /** Counts on when the sheet is left: whoever is saved meanwhile isn't chosen the next time. */
  const visit = useRef(0);
  const {
    content: relationships = [],
    isLoading,
    hasFailed,
    reload: loadRelationships,
  } = useLoaded(['relationships'], async () => bodyOf(await currentShop.relationshipsShopping()));

  const go = (next: Choice) => {
    setChoice(next);
    const edited = next.is === 'editing' ? next.profile : undefined;
    setName(edited?.name ?? '');
    setRelationship(edited?.relationship);
  };

  const buyers: BuyingProfile[] = inOrder(arrayFormat(item.shopping_profiles));
  const picked = choice.is === 'chosen' ? choice.profile : undefined;
  // Whoever has just been renamed may be somebody who can't get the test
  const canBuy = !buyers.some((buyer) => buyer.id === picked?.id && reasonFor(buyer));
  const chosen = canBuy ? picked : undefined;
  const isForm = choice.is === 'other' || choice.is === 'editing' || (!buyers.length && !chosen);

  const add = async (person: Id, should_override?: true): Promise<void> => {
    const params = { shopping_profile_id: person, should_override, test_categoty_ids: [item.id] };
    logEvent(shopV2.ADD_ITEM_TO_CART, params);
    const result = await addToCart({ serviceID: item.id, shopping_profile_id: person, should_override });
    if (!result) return;
    logEvent(result.is === 'added' ? shopV2.ADD_ITEM_TO_CART_SUCCESS : shopV2.ADD_ITEM_TO_CART_FAILED, params);
    if (result.is === 'added') {
      close();
      dispatch(cartAdditionShown(true));
    } else showRefusal(result, (override) => void add(person, override));
  };

  const save = () =>
    run(async (isWanted) => {
      const begun = visit.current;
      const typed = name.trim();
      if (!typed || !relationship) return;
      const isEdit = choice.is === 'editing';
      const data = { name: typed, relationship: relationship.id };
      logEvent(isEdit ? shopV2.SUBMIT_EDIT_SHOPPING_PROFILE : shopV2.SUBMIT_CREATE_SHOPPING_PROFILE, data);
      const { person: profile, text } = isEdit
        ? await renameShopper(choice.profile.id, currentShop.updateShoppinngProfile(choice.profile.id, data), data)
        : await createOnce(currentShop.createShoppingProfile, data).then(({ body, text }) => ({ person: body, text }));
      if (text) {
        logEvent(isEdit ? shopV2.EDIT_SHOPPING_PROFILE_FAILED : shopV2.CREATE_SHOPPING_PROFILE_FAILED, data);
        showAlert('', text);
      }
      if (!profile || !isWanted()) return;
      // Also where the product had nobody yet: another press only adds, and creates nobody twice
      if (visit.current === begun) go({ is: 'chosen', profile });
      reload();
      if (choice.is === 'none') await add(profile.id);
    });

  const remove = ({ id }: BuyingProfile) =>
    showConfirm('', t('cart_and_shop.woulld_like_delete_profile'), t('yes'), t('no'), (answer) => {
      if (answer !== t('yes')) return;
      void run(async () => {
        const text = await removeShopper(id, currentShop.deleteShoppingProfile(id));
        if (text) return showAlert('', text);
        // Nobody orders for somebody who has gone
        setChoice((now) => ('profile' in now && now.profile.id === id ? NOBODY : now));
      });
    });

  /** The first choice takes the note above away and moves the rows: the second of two quick presses meets another one. */
  const chosenAt = useRef(0);
  const once = (act: () => void) => {
    if (!isDoubleTap(chosenAt.current)) act();
  };

  const own = choice.is === 'editing' ? choice.profile.relationship : undefined;
  return {
    buyers,
    choice,
    chosen,
    isForm,
    isBusy: isBusy || isAdding,
    canSelect: isForm ? Boolean(relationship && name.trim()) : chosen !== undefined,
    select: () => {
      if (isForm) void save();
      else if (chosen) void add(chosen.id);
    },
    choose: (profile: BuyingProfile) =>
      once(() => {
        chosenAt.current = Date.now();
        go({ is: 'chosen', profile });
      }),
    edit: (profile: BuyingProfile) => go({ is: 'editing', profile }),
    addOther: () =>
      once(() => {
        if (hasFailed) loadRelationships();
        go({ is: 'other' });
      }),
    remove,
    reset: () => {
      visit.current += 1;
      go(NOBODY);
    },
    form: {
      isLoading,
      hasFailed,
      reload: loadRelationships,
      // The user's own is offered to the user alone
      relationships: own?.code === 'yourself' ? [own, ...relationships] : relationships,
      chosen: relationship,
      onChoose: setRelationship,
      name,
      onName: setName,
    },
  };
}
