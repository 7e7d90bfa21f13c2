import { runSaga } from 'redux-saga';
import type { Answer } from '../request/types';
import { newest } from './answers';

/** A request whose answers come when the test says so. */
function heldRequest() {
  const answers: ((body?: string, status?: number) => void)[] = [];
  const request = (): Answer<string | undefined> =>
    new Promise((resolve) => {
      answers.push((data, status = 200) => resolve({ status, headers: {}, data }));
    });
  return { request, answers };
}

const run = (load: ReturnType<typeof newest<[], string | undefined>>) => runSaga({}, load).toPromise();

it('an answer older than the last one used is dropped, and is no failure', async () => {
  const { request, answers } = heldRequest();
  const load = newest(request);
  const runs = [run(load), run(load), run(load)];
  answers[1]?.('second');
  answers[0]?.('first');
  answers[2]?.('third');
  expect(await Promise.all(runs)).toEqual([
    { failed: false, isOutdated: true },
    { failed: false, body: 'second' },
    { failed: false, body: 'third' },
  ]);
});

it('an answer that a write may have outdated is asked for again', async () => {
  const { request, answers } = heldRequest();
  const load = newest(request);
  const outcome = run(load);
  load.outdate();
  answers[0]?.('before');
  await new Promise(setImmediate);
  answers[1]?.('after');
  expect(await outcome).toEqual({ failed: false, body: 'after' });
  expect(answers).toHaveLength(2);
});

it.each([
  ['a status that is no success', 'text', 302, { failed: true }],
  ['no body', undefined, 200, { failed: false, body: 'nothing' }],
])('%s', async (_, body, status, expected) => {
  const { request, answers } = heldRequest();
  const outcome = run(newest(request, 'nothing'));
  answers[0]?.(body, status);
  expect(await outcome).toEqual(expected);
});

it('a failed call hands its error on and leaves the way to older answers', async () => {
  const { request, answers } = heldRequest();
  const fails = [false, true];
  const load = newest(() => (fails.shift() ? Promise.reject({ message: 'Down' }) : request()));
  const first = run(load);
  expect(await run(load)).toEqual({ failed: true, error: { message: 'Down' } });
  answers[0]?.('late');
  expect(await first).toEqual({ failed: false, body: 'late' });
});
