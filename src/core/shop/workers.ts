import { arrayFormat } from '../../foundation/formats/lists';
import type { Answer } from '../request/types';
import { checkAffiliateMode } from '../session/access';
import { newest } from '../store/answers';
import { put, type Worker, watchLatest } from '../store/effects';
import { getState } from '../store/storeAccess';
import * as classicShop from './classic';

import type { ShopCategories } from './records';
import {
  actionGetListBanner,
  actionGetListBannerFailed,
  actionGetListService,
  actionGetListServiceFailed,
  actionUpdateListBanner,
  actionUpdateListService,
} from './shopSlice';

/** The customers' shop, or that of an organisation. */
function currentShop() {
  const [isAdvocateMode] = checkAffiliateMode();
  return { isAdvocateMode, org_id: isAdvocateMode ? getState().advocate.affiliate.organization?.id : undefined };
}

/** Which shop it is changes with the mode: an answer of the other one is of no use. */
async function getServices(): Answer<ShopCategories> {
  const { isAdvocateMode, org_id } = currentShop();
  const reply = await classicShop.getShopCategory({ org_id });
  const now = currentShop();
  return reply && (now.isAdvocateMode !== isAdvocateMode || now.org_id !== org_id) ? getServices() : reply;
}

const loadServices = newest(getServices, {});
const loadBanners = newest(classicShop.getListBanner, []);

export function* sagaGetServiceList(): Worker {
  const { body, isOutdated } = yield* loadServices();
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

export function* shopSaga(): Worker {
  yield* watchLatest(actionGetListService, sagaGetServiceList);
  yield* watchLatest(actionGetListBanner, sagaGetMobileBanner);
}
