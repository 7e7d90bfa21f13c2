import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { BookingSlot } from '../../core/booking/records';
import { setInFront } from '../../platform/foreground/index.node';
import { useSlots } from './useOffers';

const HOUR = 3600;
const slotAt = (time: number): BookingSlot => [time, time + HOUR];

it.each([
  ['runs with the service’s', 0],
  ['is two months behind', 60 * 24 * HOUR],
  ['is two months ahead', -60 * 24 * HOUR],
  ['can’t be compared with it: then the service alone says which are free', undefined],
])('a slot that has begun is none, also where the phone’s clock %s', async (_, ahead) => {
  const now = Math.floor(Date.now() / 1000) + (ahead ?? 0);
  const headers = ahead === undefined ? {} : { date: new Date(now * 1000).toUTCString() };
  const [begun, free] = [slotAt(now - 60), slotAt(now + HOUR)];
  const data = [begun, free, 'closed', [1]] as BookingSlot[];
  const ask = jest.fn(async () => ({ status: 200, headers: headers as Record<string, string>, data }));
  const { result } = renderHook(() => useSlots('slots', ask, true));
  await waitFor(() => expect(result.current.content).toEqual(ahead === undefined ? [begun, free] : [free]));

  // Left for a while, and taken up again
  act(() => setInFront(false));
  expect(ask).toHaveBeenCalledTimes(1);
  await act(async () => setInFront(true));
  expect(ask).toHaveBeenCalledTimes(2);
});
