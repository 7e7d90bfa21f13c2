import { startClient } from '../../../testing/startClient';
import { actionClearData } from '../store/sharedActions';
import { inTurn } from './inTurn';

const settle = () => new Promise((resolve) => setTimeout(resolve, 5));

it('runs one after another, whatever became of the former one; the next user waits for none, and sends none of them', async () => {
  const { store, signIn } = await startClient();
  signIn('plain');
  const begun: string[] = [];
  const run = (name: string, end: Promise<unknown> = Promise.resolve()) =>
    inTurn('cart', async () => {
      begun.push(name);
      await end;
      return name;
    });
  const refused = run('first', Promise.reject(new Error('Refused')));
  let answer = (): void => undefined;
  const slow = run(
    'second',
    new Promise<void>((resolve) => {
      answer = resolve;
    }),
  );
  const late = run('third');
  await expect(refused).rejects.toThrow('Refused');
  await settle();
  expect(begun).toEqual(['first', 'second']);

  store.dispatch(actionClearData());
  signIn('rich');
  expect(await run('of the next user')).toBe('of the next user');
  answer();
  expect([await slow, await late]).toEqual(['second', undefined]);
  expect(begun).toEqual(['first', 'second', 'of the next user']);
});
