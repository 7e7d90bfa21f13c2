/*
 * Shows the cards for consultations that can be booked or are booked, and opens the window that
 * follows a paid booking. A single customer and three reports are the root of all the data:
 * `entry` is an offer built from them, `session` a booking with its times, and `family` a group of
 * such offers. The cards get these objects as props, and the page itself keeps no state. A change
 * to the shared objects therefore shows in many cards at once.
 */
import AvailableCard from '../../src/booking/cards/AvailableCard';
import AvailableCardV2 from '../../src/booking/cards/AvailableCardV2';
import ConsultationItem from '../../src/booking/cards/ConsultationItem';
import ConsultationReport from '../../src/booking/cards/ConsultationReport';
import ViewBookingSuccess from '../../src/booking/paidBooking/ViewBookingSuccess';
import Text from '../../src/components/elements/Text';
import Touchable from '../../src/components/elements/Touchable';
import { meetingType, TypeConsultationView } from '../../src/foundation/constants/booking';
import { PaymentType } from '../../src/foundation/constants/commerce';
import { FULL_WINDOW, showFullModal } from '../../src/foundation/popup';
import { useTheme } from '../../src/foundation/theme/useTheme';
import { State, States } from '../States';

const customer = { name: 'Nguyễn Thị Hồng Phượng', phone: '+84901234567' };
/**
 * The index from `map` becomes the id and also moves the service id on: 'Ung thư vú' gets id 0 and
 * service 211, 'Dinh dưỡng' 1 and 212, 'Tim mạch và đột quỵ' 2 and 213. The first id is 0, which
 * is falsy, so a bare truth test on it would take that report for one without an id.
 */
const reports = ['Ung thư vú', 'Dinh dưỡng', 'Tim mạch và đột quỵ'].map((name, id) => ({
  id,
  name,
  service_id: 211 + id,
  consultation_session_length: 30,
}));
/**
 * Both lists are the same array, so this customer has no report that lies out of range.
 */
const entry = { customer, test_reports: reports, test_reports_in_range: reports };
/**
 * The common part of the booked cases, which spread it and add their own `consultation_method`.
 * The times are in UTC, from 09:00 to 10:15, so the session lasts 75 minutes; a reader at UTC+7
 * would have it from 16:00 to 17:15.
 */
const session = {
  id: 1,
  customer,
  test_reports: reports,
  scheduled_at: '2026-12-22T09:00:00Z',
  scheduled_end_at: '2026-12-22T10:15:00Z',
};
/**
 * One object three times over: the members share their name, phone and reports, and nothing in
 * them could serve as a distinct key.
 */
const family = [entry, entry, entry];

/**
 * Needs no hook and no state, so it can live outside the component and be passed as a press
 * handler directly. The two numbers in `slotTime` are start and end, 3600 apart, with the earlier
 * one first.
 */
const showSuccess = () =>
  showFullModal(
    <ViewBookingSuccess
      bookingDetail={{ payment_request_id: 1 }}
      familyMembers={family}
      channel={{ id: 3, meeting_type: meetingType.google_meet, text: 'Google Meet' }}
      slotTime={[1798189200, 1798192800]}
      paymentMethod={{ type: PaymentType.MONEY_TRANFER, name: 'Chuyển khoản ngân hàng' }}
    />,
    () => true,
    FULL_WINDOW,
  );

/**
 * In the booked cases `...session` comes first and the case's own fields after it, because a later
 * field wins. The meeting in person relies on that: its `test_reports`, cut to one by `slice(0,
 * 1)`, replaces the three from the session. The offered case passes `entry`, which has no times
 * and no method, and says so with `type`.
 */
export default function ConsultationCardsPage() {
  const { Common, Fonts } = useTheme();
  return (
    <States>
      <Touchable style={Common.button.buttonOutline} onPress={showSuccess} testID="success">
        <Text style={Fonts.text14Semi}>Book a paid session</Text>
      </Touchable>
      <State isWide name="AvailableCard">
        <AvailableCard listAvailable={[entry]} />
      </State>
      <State isWide name="for questions too">
        <AvailableCard listAvailable={[entry, entry]} listAvailableQnA={[entry]} />
      </State>
      <State isWide name="AvailableCardV2">
        <AvailableCardV2 listAvailable={[entry]} />
      </State>
      <State isWide name="on a report">
        <AvailableCardV2 listAvailable={[entry]} fromReport />
      </State>
      <State name="booked, by phone">
        <ConsultationItem item={{ ...session, consultation_method: { id: 2, meeting_type: meetingType.online } }} />
      </State>
      <State name="booked for a family, by video">
        <ConsultationItem
          item={{
            ...session,
            is_family: true,
            family_members: family,
            consultation_method: { id: 3, meeting_type: meetingType.google_meet, text: 'Bạn sẽ nhận được đường dẫn.' },
            consultant: { google_meet_link: 'https://meet.example.com/tessaron-tu-van-di-truyen' },
          }}
        />
      </State>
      <State name="booked, in person">
        <ConsultationItem
          item={{
            ...session,
            test_reports: reports.slice(0, 1),
            consultation_method: { id: 1, meeting_type: meetingType.meetUp, text: '12 Lê Lợi, Quận 1' },
          }}
        />
      </State>
      <State name="offered">
        <ConsultationItem item={entry} type={TypeConsultationView.NEW} />
      </State>
      <State isWide name="ConsultationReport">
        <ConsultationReport
          listBooking={{ available: [entry], available_q_and_a: [entry] }}
          dataReport={{ id: 1, service: { id: 211 } }}
        />
      </State>
    </States>
  );
}
