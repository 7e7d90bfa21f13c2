/*
 * Renders the consultation card of one report with a store and a service behind it. The table
 * checks what the in-depth button says, and the last test which route each way of booking opens.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { showCard } from '../../../testing/showCard';
import { profileKept } from '../../core/account/userProfileSlice';
import { actionUpdateAdvocateMode } from '../../core/advocate/advocateSlice';
import ConsultationReport from './ConsultationReport';

const report = { id: 501, name: 'Nutrition', consultation_session_length: 30 };
const lists = { available: [{ customer: { id: 9902 }, test_reports: [report] }] };
const Card = () => <ConsultationReport listBooking={lists} dataReport={report} />;

it.each([
  ['with its length', report, 'In depth, 30 minutes'],
  ['without one that the service hasn’t told', { id: 501, name: 'Nutrition' }, 'In depth'],
  ['without one of reports that it can’t name', { ...report, service_id: 7 }, 'In depth'],
])('offers a session %s', async (_, offered, text) => {
  // Only the offered record changes from row to row; the report on which the card stands stays the
  // same.
  const listBooking = { available: [{ customer: { id: 9902 }, test_reports: [offered] }] };
  await showCard(() => <ConsultationReport listBooking={listBooking} dataReport={report} />, 'free');
  expect(screen.getByTestId('book-in-depth')).toHaveTextContent(text);
});

it('books with bought time as a customer, and without payment as an advocate, who has no page for it', async () => {
  // One mounted card serves both presses, so `opened` collects the two routes in their order.
  const { store, opened } = await showCard(Card, 'rich');
  fireEvent.press(screen.getByText('Book'));
  // Both changes are made before the second press, and `act` lets the card render with them first.
  // The profile is spread so that the rest of the account stays.
  act(() => {
    store.dispatch(profileKept({ ...store.getState().userprofile.userprofile, affiliator: { id: 1 } }));
    store.dispatch(actionUpdateAdvocateMode({ affiliateMode: true }));
  });
  fireEvent.press(screen.getByTestId('book-in-depth'));
  expect(opened.map(([route]) => route)).toEqual(['ConsultationAppointmentBook', 'AppointmentBooking']);
});
