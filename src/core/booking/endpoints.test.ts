import { checkRequests, record } from '../../../testing/requests';
import * as booking from './endpoints';

checkRequests(booking, {
  getListBooking: [
    [{ test_report_id: 11 }],
    'GET /api/v1/consultation-appointment/search-by-user/?show_all_appointments=1&test_report_id=11',
  ],
  getListBookingV2: [
    [{ show_all_appointments: 0 }],
    'GET /api/v2/consultation-appointment/search-by-user/?show_all_appointments=0',
  ],
  getListBookingTrackConsultation: [[], 'GET /api/v1/booking-track/consultation/'],
  getChannelSession: [[{ test_report_ids: '4,5' }], 'GET /api/v1/consultation-method/?test_report_ids=4,5'],
  getListDuration: [[{ test_report_ids: '4,5' }], 'GET /api/v2/consultation-appointment/duration/?test_report_ids=4,5'],
  getListSlot: [[{ days_range: 90 }], 'GET /api/v1/consultation-appointment/available-time/?days_range=90'],
  getListSlotV2: [[{ days_range: 90 }], 'GET /api/v2/consultation-appointment/available-time/?days_range=90'],
  createBooking: [[record], 'POST /api/v1/consultation-appointment/', record],
  createFamilyBooking: [[record], 'POST /api/v1/consultation-appointment/family-booking/', record],
  createAppointment: [[record], 'POST /api/v2/consultation-appointment/', record],
  reScheduledConsultant: [[7, record], 'POST /api/v1/consultation-appointment/7/rescheduled/', record],
  cancelAppointment: [[7], 'POST /api/v1/consultation-appointment/7/cancel-booking/'],
  getPendingConsultation: [[7], 'GET /api/v1/pending-consultation-appointment/7/'],
  seenBookingAvailableList: [
    [[4, 5]],
    'POST /api/v1/consultation-appointment/seen-reports/',
    { test_report_ids: [4, 5] },
  ],
  qnABulkCreate: [[record], 'POST /api/v1/q-and-a-question/bulk-create/', record],
  rejectQnA: [[7], 'POST /api/v1/user-profile/7/reject-q-and-a/'],
});
