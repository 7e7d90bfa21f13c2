/*
 * Runs timeZone() against a faked system: one old name, one current name, and none at all.
 */
import { timeZone } from './timeZone';

it('a zone goes out by its present name, whatever the system calls it', () => {
  const system = jest.spyOn(Intl, 'DateTimeFormat');
  const offset = jest.spyOn(Date.prototype, 'getTimezoneOffset');
  const names = ['Asia/Saigon', 'Asia/Tokyo', undefined].map((timeZoneName, index) => {
    // Offsets 0, 1 and 2 differ, so timeZone() asks the system anew each time instead of returning
    // the name it remembers.
    offset.mockReturnValue(index);
    system.mockReturnValue({ resolvedOptions: () => ({ timeZone: timeZoneName }) } as unknown as Intl.DateTimeFormat);
    return timeZone();
  });
  expect(names).toEqual(['Asia/Ho_Chi_Minh', 'Asia/Tokyo', 'UTC']);
});
