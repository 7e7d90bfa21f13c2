import type { Id } from '../../foundation/id';
import { path } from '../request/path';
import service from '../request/serviceClient';
import type { Page } from '../request/types';
import type {
  CollectionRequest,
  GeneTestState,
  KitToCollect,
  LiteCustomer,
  NewProfile,
  Relationship,
  TestedPersonInfos,
  TestedPersonSubmission,
  TestPackage,
  TestPackageQuery,
  TrackingProfile,
} from './records';

/** The user's tested persons with their tests and reports. */
export const getTrackingProfile = (params?: { 'filter[search]'?: string; sort?: string }) =>
  service.call<Page<TrackingProfile>>({ url: '/api/v3/customers/', params });

export const getLiteCustomer = () => service.call<LiteCustomer[]>({ url: '/api/v1/customer/lite-customers/' });

// Registering a person

/** Whether a kit's code may be used for a new person. */
export const verifyTessaronID = (tessaron_id: string) =>
  service.call({ url: '/api/v1/customer/verify-tessaron-id/', method: 'POST', data: { tessaron_id } });

export const getRelationship = () => service.call<Page<Relationship>>({ url: '/api/v1/relationship/' });

/** The tests that fit the person. */
export const getGroupPackages = (params: TestPackageQuery) =>
  service.call<Page<TestPackage>>({ url: '/api/v1/test-category/', params: { ...params } });

export const createProfile = (data: NewProfile) => service.call({ url: '/api/v1/customer/', method: 'POST', data });

// Samples

export const getTrackingID = (geneTestId: Id) =>
  service.call<GeneTestState[]>({ url: path`/api/v1/gene-test/${geneTestId}/full-states/` });

export const getAvailableKitsToCollect = () =>
  service.call<KitToCollect[]>({ url: '/api/v1/user-profile/available-kits-to-collect/' });

export const submitCollectionRequests = (data: CollectionRequest) =>
  service.call({ url: '/api/v1/sample-collection-requests/', method: 'POST', data });

/** For whom the tests of a paid order are. */
export const getTessaronanInfos = (paymentRequestId: Id) =>
  service.call<TestedPersonInfos>({ url: path`/api/v1/payment-request/${paymentRequestId}/tessaronan-infos/` });

export const submitTessaronanInfos = (paymentRequestId: Id, data: TestedPersonSubmission) =>
  service.call({ url: path`/api/v1/payment-request/${paymentRequestId}/tessaronan-infos/`, method: 'POST', data });

// A person's contact number

export const requestOtpCustomer = (personId: Id, data: { phone: string }) =>
  service.call({ url: path`/api/v1/customer/${personId}/request-otp/`, method: 'POST', data });

export const updatePhoneCustomer = (personId: Id, data: { phone: string; otp: string; appointment_id?: Id }) =>
  service.call({ url: path`/api/v1/customer/${personId}/update-phone/`, method: 'PUT', data });
