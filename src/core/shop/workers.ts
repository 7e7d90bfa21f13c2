import { checkAffiliateMode } from '../../foundation/access';
import { arrayFormat } from '../../foundation/formats/lists';
import { getState } from '../../foundation/storeAccess';
import { newest } from '../store/answers';
import { put, type Worker, watchLatest } from '../store/effects';
import { getListBanner, getListShoppingProfile, getShopCategory, shopCategoryProfile } from './endpoints';
import {
  actionGetListBanner,
  actionGetListBannerFailed,
  actionGetListService,
  actionGetListServiceFailed,
  actionGetListServiceProfile,
  actionGetListShoppingProfile,
  actionUpdateHighlightServiceShopfor,
  actionUpdateListBanner,
  actionUpdateListService,
  actionUpdateShopFor,
} from './shopSlice';

const loadServices = newest(getShopCategory, {});
const loadBanners = newest(getListBanner, []);
const loadShoppingProfiles = newest(getListShoppingProfile);
const loadProfileServices = newest(shopCategoryProfile, {});

export function* sagaGetServiceList(): Worker {
  const [isAdvocateMode] = checkAffiliateMode();
  const org_id = isAdvocateMode ? getState().advocate.affiliate.organization?.id : undefined;
  const { body, isOutdated } = yield* loadServices({ org_id });
  if (isOutdated) return;
  if (!body) {
    yield* put(actionGetListServiceFailed());
    return;
  }
  const [results, highlight_results] = [arrayFormat(body.results), arrayFormat(body.highlight_results)];
  yield* put(actionUpdateListService({ results, highlight_results }));
}

export function* sagaGetMobileBanner(): Worker {
  const { body } = yield* loadBanners();
  yield* put(
    Array.isArray(body)
      ? actionUpdateListBanner([...body].sort((one, other) => (one.order_number ?? 0) - (other.order_number ?? 0)))
      : actionGetListBannerFailed(),
  );
}

export function* sagaGetListShoppingProfile(): Worker {
  const { body } = yield* loadShoppingProfiles();
  // Some versions of the service give the bare list
  if (body) yield* put(actionUpdateShopFor({ listProfile: Array.isArray(body) ? { results: body } : body }));
}

const selectedId = () => getState().shop.shoppingProfile.select_profile?.id;

export function* sagaGetServiceProfile(action?: ReturnType<typeof actionGetListServiceProfile>): Worker {
  const shopping_profile_id = selectedId();
  const { body } = shopping_profile_id ? yield* loadProfileServices({ shopping_profile_id }) : { body: undefined };
  // Prices are those of one person
  if (body && selectedId() === shopping_profile_id) {
    yield* put(actionUpdateShopFor({ shop_category: arrayFormat(body.results) }));
    yield* put(actionUpdateHighlightServiceShopfor(arrayFormat(body.highlight_results)));
  }
  action?.payload?.callback?.();
}

export function* shopSaga(): Worker {
  yield* watchLatest(actionGetListService, sagaGetServiceList);
  yield* watchLatest(actionGetListBanner, sagaGetMobileBanner);
  yield* watchLatest(actionGetListShoppingProfile, sagaGetListShoppingProfile);
  yield* watchLatest(actionGetListServiceProfile, sagaGetServiceProfile);
}
