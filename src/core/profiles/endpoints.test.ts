import { checkRequests, record } from '../../../testing/requests';
import * as profiles from './endpoints';

checkRequests(profiles, {
  getTrackingProfile: [
    [{ 'filter[search]': 'an', sort: 'name' }],
    'GET /api/v3/customers/?filter[search]=an&sort=name',
  ],
  getLiteCustomer: [[], 'GET /api/v1/customer/lite-customers/'],
  verifyTessaronID: [['KIT1'], 'POST /api/v1/customer/verify-tessaron-id/', { tessaron_id: 'KIT1' }],
  getRelationship: [[], 'GET /api/v1/relationship/'],
  getGroupPackages: [[{ gender: 1, 'page[size]': 30 }], 'GET /api/v1/test-category/?gender=1&page[size]=30'],
  createProfile: [[record], 'POST /api/v1/customer/', record],
  getTrackingID: [[7], 'GET /api/v1/gene-test/7/full-states/'],
  getAvailableKitsToCollect: [[], 'GET /api/v1/user-profile/available-kits-to-collect/'],
  submitCollectionRequests: [[record], 'POST /api/v1/sample-collection-requests/', record],
  getTessaronanInfos: [[7], 'GET /api/v1/payment-request/7/tessaronan-infos/'],
  submitTessaronanInfos: [[7, record], 'POST /api/v1/payment-request/7/tessaronan-infos/', record],
  requestOtpCustomer: [[7, record], 'POST /api/v1/customer/7/request-otp/', record],
  updatePhoneCustomer: [[7, record], 'PUT /api/v1/customer/7/update-phone/', record],
});
