import { arrayFormat } from '../../foundation/formats/lists';
import { newest } from '../store/answers';
import { put, type Worker, watchLatest } from '../store/effects';
import * as classicShop from './classic';
import {
  actionGetListBannerFailed,
  actionGetListService,
  actionUpdateListBanner,
  actionUpdateListService,
} from './shopSlice';

const loadServices = newest(classicShop.getShopCategory, {});
const loadBanners = newest(classicShop.getListBanner, []);

export function* sagaGetServiceList(): Worker {
  const { body } = yield* loadServices();
  if (body) yield* put(actionUpdateListService(arrayFormat(body.results)));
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
}
