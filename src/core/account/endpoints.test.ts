import { checkRequests, record } from '../../../testing/requests';
import * as account from './endpoints';

checkRequests(account, {
  getUserInfor: [[], 'GET /api/v1/user-profile/'],
  updateUserInfo: [[7, record], 'PATCH /api/v1/user-profile/7/', record],
  getCountData: [[7], 'GET /api/v1/user-profile/7/count-data/'],
  getGiftBoxInfo: [[7], 'GET /api/v1/gift-box/7/'],
  claimGiftBox: [[7], 'GET /api/v1/gift-box/7/claim/'],
  getWalletInfo: [[], 'GET /api/v1/wallet/my-wallet/'],
  getListCountries: [[], 'GET /api/v1/country/'],
  getListProvinces: [[7], 'GET /api/v1/province/?country_id=7'],
  getListWards: [[7], 'GET /api/v1/ward/?province_id=7'],
  getListCity: [[], 'GET /api/v1/geo-division/'],
  getListDistrict: [[7], 'GET /api/v1/geo-division/7/children/'],
});
