/*
 * Checks the pick-up of samples in two ways: the plain rules by themselves, then the card as a
 * buyer sees it, against a simulated service. The rules cover emptying lower divisions, choosing
 * kits and building the request. The later tests press through the dialogs, with enterAddress as
 * their shared path, and push rules into the service to make a request fail or lose its answer.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { showCard } from '../../../testing/showCard';
import { profileKept } from '../../core/account/userProfileSlice';
import PickUpCard from './PickUpCard';
import { collectionRequest, type Division, toggledKit, withDivision } from './pickUpRules';

/**
 * The district and the ward have ids without names, since the rules go by the id.
 */
const hue: Division = { province: { id: 1, name: 'Huế' }, district: { id: 2 }, ward: { id: 3 } };

// The same id again gives back the very same object, so nothing below it is emptied.
it('empties what lies below another province or district', () => {
  expect(withDivision(hue, 'province', { id: 9 })).toEqual({ province: { id: 9 }, district: {}, ward: {} });
  expect(withDivision(hue, 'district', { id: 9 })).toEqual({ ...hue, district: { id: 9 }, ward: {} });
  expect(withDivision(hue, 'province', { id: 1 })).toBe(hue);
});

it('keeps one kit chosen, and sends for nothing without a ward and a street', () => {
  const [one, two] = [
    { id: 1, tessaron_id: 'TS1' },
    { id: 2, tessaron_id: 'TS2' },
  ] as const;
  expect(toggledKit([one], one)).toEqual([one]);
  // Taken away and chosen again, a kit goes to the end, and the request keeps that order.
  expect(toggledKit(toggledKit([one, two], one), one)).toEqual([two, one]);
  const pickUp = { userId: 7, kits: [two, one], division: hue, street: '12 Lê Lợi', note: '' };
  expect(collectionRequest(pickUp)?.tessaron_ids).toEqual(['TS2', 'TS1']);
  expect(collectionRequest({ ...pickUp, street: '  ' })).toBeUndefined();
  expect(collectionRequest({ ...pickUp, division: { ...hue, ward: {} } })).toBeUndefined();
});

async function enterAddress() {
  fireEvent.press(await screen.findByTestId('add-address'));
  // The order matters: a field is disabled until the level above it is chosen.
  for (const level of ['province', 'district', 'ward']) {
    fireEvent.press(await screen.findByTestId(`choose-${level}`));
    const [first] = await screen.findAllByRole('radio');
    if (first) fireEvent.press(first);
    // The dialog is back once the list has gone; until then its former self may still fade out
    await waitFor(() => expect(screen.queryAllByRole('radio').length).toBe(0));
  }
  fireEvent.changeText(await screen.findByTestId('input-street'), '12 Lê Lợi');
  fireEvent.press(screen.getByTestId('confirm-address'));
}

it('asks for a pick-up; a refusal keeps what was entered, and the thanks outlast the card', async () => {
  const { service, sent } = await showCard(PickUpCard, 'buyer');
  fireEvent.press(screen.getByText('Ask Tessaron to come'));
  await screen.findByText('ID: TSR4817K009906');
  // A kit is already chosen, but the address is still lacking.
  expect(screen.getByTestId('send-pick-up')).toBeDisabled();

  await enterAddress();
  fireEvent.changeText(await screen.findByTestId('input-note'), 'Ring twice');

  const path = '/api/v1/sample-collection-requests/';
  // With times at 1 the refusal hits the first attempt alone, so the second can succeed.
  service.world.rules.push({ path, status: 400, body: { message: 'Nobody is free' }, times: 1 });
  fireEvent.press(screen.getByTestId('send-pick-up'));
  await screen.findByText('Nobody is free');
  fireEvent.press(screen.getByText('OK'));
  expect(screen.getByTestId('input-note').props.value).toBe('Ring twice');

  // Long enough for no double tap
  await act(() => new Promise<void>((resolve) => setTimeout(resolve, 500)));
  // The card goes, whether or not the kits can be read again
  service.world.rules.push({ path: '/api/v1/user-profile/available-kits-to-collect/', status: 500 });
  fireEvent.press(screen.getByTestId('send-pick-up'));
  await screen.findByText('Request sent successfully!');
  // The popup may hide what lies under it, so hidden elements are searched too: the card has to be
  // gone, not just covered.
  await waitFor(() => expect(screen.queryByTestId('pick-up', { includeHiddenElements: true })).not.toBeOnTheScreen());
  screen.getByText('Request sent successfully!');
  // One refused and one accepted: the failed reading of the kits must not lead to a third.
  expect(sent().filter((request) => request.endsWith(path))).toHaveLength(2);
});

it('thanks for a pick-up whose answer got lost, and needs no address in the profile', async () => {
  const { service, store } = await showCard(PickUpCard, 'buyer');
  const { userprofile } = store.getState().userprofile;
  // The cast gets null past the type, to stand for a profile without divisions.
  act(() => void store.dispatch(profileKept({ ...userprofile, geo_division_data: null as never })));
  fireEvent.press(screen.getByText('Ask Tessaron to come'));
  await enterAddress();
  // The request goes out but its answer is lost; the thanks must follow even so.
  service.world.rules.push({ path: '/api/v1/sample-collection-requests/', losesAnswer: true, times: 1 });
  fireEvent.press(await screen.findByTestId('send-pick-up'));
  await screen.findByText('Request sent successfully!');
});
