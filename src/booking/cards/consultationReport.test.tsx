import { act, fireEvent, screen } from '@testing-library/react-native';
import { showCard } from '../../../testing/showCard';
import { actionUpdateUserProfile } from '../../core/account/userProfileSlice';
import { actionUpdateAdvocateMode } from '../../core/advocate/advocateSlice';
import ConsultationReport from './ConsultationReport';

const report = { id: 501, name: 'Nutrition', consultation_session_length: 30 };
const lists = { available: [{ customer: { id: 9902 }, test_reports: [report] }] };
const Card = () => <ConsultationReport listBooking={lists} dataReport={report} />;

it('books with bought time as a customer, and without payment as an advocate, who has no page for it', async () => {
  const { store, opened } = await showCard(Card, 'rich');
  fireEvent.press(screen.getByText('Book'));
  act(() => {
    store.dispatch(actionUpdateUserProfile({ ...store.getState().userprofile.userprofile, affiliator: { id: 1 } }));
    store.dispatch(actionUpdateAdvocateMode({ affiliateMode: true }));
  });
  fireEvent.press(screen.getByTestId('book-in-depth'));
  expect(opened.map(([route]) => route)).toEqual(['ConsultationAppointmentBook', 'AppointmentBooking']);
});
