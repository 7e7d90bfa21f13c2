import { startClient } from '../../../testing/startClient';
import { meetingType } from '../../foundation/constants/booking';
import { reloadProfile } from '../account/profile';
import { paymentCart } from '../cart/endpoints';
import { buySession } from './buySession';

it('an order of the cart is never taken for the session whose answer was lost', async () => {
  const client = await startClient();
  const { carts, bookings, people } = client.signIn('rich');
  const { rules } = client.service.world;
  await reloadProfile();
  const start_time = Math.floor(new Date(2030, 5, 3, 9).getTime() / 1000);
  const buy = () =>
    buySession({
      start_time,
      end_time: start_time + 1800,
      consultation_method_id: meetingType.google_meet,
      family_members: [{ customer_id: people[0]?.id ?? 0, test_report_ids: [...bookings.inDepth].slice(0, 1) }],
      duration_selected: { duration: 60, type: 'Product' },
      payment_type: 'BANK',
      is_family: true,
    });
  carts.own.lines.push({ id: 1, product: 202 });
  const before = bookings.appointments.length;
  rules.push({ method: 'POST', path: '/api/v2/consultation-appointment/', status: 500, times: 1 });
  expect(await buy()).toMatchObject({ is: 'refused' });
  await paymentCart({ cart: carts.own.id, payment_type: 'BANK', amount_flight_from_wallet: 0 });

  rules.push({ method: 'POST', path: '/api/v2/consultation-appointment/', losesAnswer: true, times: 1 });
  expect(await buy()).toMatchObject({ is: 'accepted', body: { id: bookings.appointments.at(-1)?.id, isFound: true } });
  expect(bookings.appointments).toHaveLength(before + 1);
});
