import { touched, whenCalm } from './calm';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('one piece after another runs when nobody has touched the client for a second', async () => {
  const done: string[] = [];
  const piece = (name: string) => () => {
    done.push(name);
    // A press while it runs
    if (name === 'first') touched();
  };
  whenCalm(piece('first'));
  const callOff = whenCalm(piece('called off'));
  whenCalm(piece('last'));

  await jest.advanceTimersByTimeAsync(900);
  touched();
  await jest.advanceTimersByTimeAsync(900);
  expect(done).toEqual([]);
  await jest.advanceTimersByTimeAsync(200);
  expect(done).toEqual(['first']);
  callOff();
  await jest.advanceTimersByTimeAsync(800);
  expect(done).toEqual(['first']);
  await jest.advanceTimersByTimeAsync(300);
  expect(done).toEqual(['first', 'last']);

  whenCalm(piece('later'));
  await jest.advanceTimersByTimeAsync(1100);
  expect(done).toEqual(['first', 'last', 'later']);
});
