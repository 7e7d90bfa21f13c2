/*
 * Registers listeners on several levels and checks the order in which a press reaches them.
 */
import { listenToBack, pressBack } from './listeners';

test('what floats is asked before the screens, and the newest first', () => {
  const asked: string[] = [];
  const listen = (name: string, level: number, usesUp = false) =>
    listenToBack(() => {
      asked.push(name);
      return usesUp;
    }, level);

  const removals = [listen('screen', 0), listen('popup', 5), listen('newer screen', 0), listen('sheet', 3)];
  expect(pressBack()).toBe(false);
  expect(asked).toEqual(['popup', 'sheet', 'newer screen', 'screen']);

  // The new sheet uses the press up, so the older sheet and both screens are not asked.
  asked.length = 0;
  removals.push(listen('newer sheet', 3, true));
  expect(pressBack()).toBe(true);
  expect(asked).toEqual(['popup', 'newer sheet']);

  // The list belongs to the module and would outlast this test.
  for (const remove of removals) remove();
  expect(pressBack()).toBe(false);
});
