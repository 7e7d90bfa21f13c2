import type { Id } from '../../foundation/id';
import { path } from '../request/path';
import service from '../request/serviceClient';
import type { Page, QueryRecord } from '../request/types';
import type {
  BookingDurations,
  BookingRequest,
  BookingSlot,
  Bookings,
  BookingTrack,
  BoughtBookingRequest,
  ConsultationMethod,
  ConsultationQuestions,
  CreatedBooking,
  FamilyBookingRequest,
  RescheduleRequest,
  SlotQuery,
} from './records';

// Who may buy consultation time is served by the second version of the service

export const getListBooking = (params?: QueryRecord) =>
  service.call<Bookings>({
    url: '/api/v1/consultation-appointment/search-by-user/',
    params: { show_all_appointments: 1, ...params },
  });

export const getListBookingV2 = (params?: QueryRecord) =>
  service.call<Bookings>({
    url: '/api/v2/consultation-appointment/search-by-user/',
    params: { show_all_appointments: 1, ...params },
  });

/** The consultation time that the user owns. */
export const getListBookingTrackConsultation = () =>
  service.call<BookingTrack[]>({ url: '/api/v1/booking-track/consultation/' });

/** Marks offered consultations as seen. */
export const seenBookingAvailableList = (test_report_ids: Id[]) =>
  service.call({
    url: '/api/v1/consultation-appointment/seen-reports/',
    method: 'POST',
    data: { test_report_ids },
  });

// Choosing channel, length and time

export const getChannelSession = (params: QueryRecord) =>
  service.call<Page<ConsultationMethod>>({ url: '/api/v1/consultation-method/', params });

export const getListDuration = (params: { test_report_ids: string }) =>
  service.call<BookingDurations>({ url: '/api/v2/consultation-appointment/duration/', params });

/** For questions and answers. */
export const getListSlot = (params: SlotQuery) =>
  service.call<BookingSlot[]>({ url: '/api/v1/consultation-appointment/available-time/', params: { ...params } });

export const getListSlotV2 = (params: SlotQuery) =>
  service.call<BookingSlot[]>({ url: '/api/v2/consultation-appointment/available-time/', params: { ...params } });

// Booking

export const createBooking = (data: BookingRequest) =>
  service.call<CreatedBooking>({ url: '/api/v1/consultation-appointment/', method: 'POST', data });

export const createFamilyBooking = (data: FamilyBookingRequest) =>
  service.call<CreatedBooking>({ url: '/api/v1/consultation-appointment/family-booking/', method: 'POST', data });

/** Books time that the user owns or buys. */
export const createAppointment = (data: BoughtBookingRequest) =>
  service.call<CreatedBooking>({ url: '/api/v2/consultation-appointment/', method: 'POST', data });

/** The questions for a booked session. */
export const qnABulkCreate = (data: ConsultationQuestions) =>
  service.call({ url: '/api/v1/q-and-a-question/bulk-create/', method: 'POST', data });

export const reScheduledConsultant = (appointmentId: Id, data: RescheduleRequest) =>
  service.call({ url: path`/api/v1/consultation-appointment/${appointmentId}/rescheduled/`, method: 'POST', data });

export const cancelAppointment = (appointmentId: Id) =>
  service.call({ url: path`/api/v1/consultation-appointment/${appointmentId}/cancel-booking/`, method: 'POST' });

/** For how many seconds a booking is held until it is paid. */
export const getPendingConsultation = (appointmentId: Id) =>
  service.call<{ expired_count_time?: number }>({
    url: path`/api/v1/pending-consultation-appointment/${appointmentId}/`,
  });

/** Declines the free sessions for questions. */
export const rejectQnA = (userId: Id) =>
  service.call({ url: path`/api/v1/user-profile/${userId}/reject-q-and-a/`, method: 'POST' });
