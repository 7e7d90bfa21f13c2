import { runSaga, stdChannel } from 'redux-saga';
import { startClient } from '../../../testing/startClient';
import { reported } from '../../platform/crashReporter/index.node';
import { secureStorage, stored } from '../../platform/storage/index.node';
import { emptyProfile } from '../account/emptyProfile';
import { actionUpdateUserProfile } from '../account/userProfileSlice';
import { answerKept, answerSettled, unsentOf } from '../answers/answersSlice';
import type { AnswerPost } from '../answers/records';
import { actionSetDoubtful } from '../booking/bookingSlice';
import { actionUpdateCartInfo } from '../cart/cartSlice';
import { actionUpdateConfigData } from '../content/globalSlice';
import { changeCurrencyAction, changeLanguageAction } from '../session/appSlice';
import { saveAccessToken } from '../session/authSlice';
import { createStore } from './createStore';
import { call, on, sideBySide, type Worker, watchLatest, watchQueue } from './effects';
import { actionClearData } from './sharedActions';

const post: AnswerPost = { form: 'onboarding', question_id: 1, answer: { answer_ids: [2], is_skipped: false } };

const profile = { ...emptyProfile, id: 70415, name: 'Minh Anh' };

/** A store whose workers don't send what is kept. */
async function open() {
  const client = createStore();
  await client.persistor.ready;
  return client;
}
function openNew() {
  stored.clear();
  return open();
}

describe('a restart', () => {
  it('restores what outlasts the process, with no work under way', async () => {
    const first = await startClient();
    const account = first.signIn('rich');
    first.store.dispatch(actionUpdateUserProfile(account.profile));
    first.store.dispatch(actionUpdateCartInfo({ id: 5, items: [{ id: 1 }], count: 1, loading: true, showNoti: true }));
    first.store.dispatch(actionSetDoubtful({ start: 1, reportIds: [3] }));
    await first.persistor.flush();

    const state = (await first.restart()).store.getState();
    expect(state.auth).toEqual(first.store.getState().auth);
    expect(state.userprofile.userprofile.name).toBe(account.profile.name);
    expect(state.cart.cart).toEqual({ id: 5, items: [{ id: 1 }], count: 1, loading: false, showNoti: false });
    expect(state.booking.doubtful).toBeUndefined();
    expect(state.insist.appState).toBe(0);
  });

  it('right after a sign-out brings nobody back, and keeps language and configuration', async () => {
    const first = await startClient();
    first.store.dispatch(changeLanguageAction('vi'));
    first.store.dispatch(actionUpdateConfigData({ features_access: [{ type: 9, can_you_access_feature: true }] }));
    const account = first.signIn('rich');
    first.store.dispatch(actionUpdateUserProfile(account.profile));
    await first.persistor.flush();
    first.store.dispatch(actionClearData());
    await new Promise(setImmediate);

    const state = (await first.restart()).store.getState();
    expect(state.auth.login.access_token).toBe('');
    expect(state.userprofile.userprofile.id).toBeNull();
    expect(state.app.language).toBe('vi');
    expect(state.global.configData.features_access).toHaveLength(1);
  });

  it.each([
    ['that another version has written', 'root/version', '0', 0],
    ['with an entry that cannot be read', 'root/cart', '{"cart":', 1],
  ])('with a record %s brings back sign-in, settings and unsent answers alone', async (_, entry, text, reports) => {
    const first = await openNew();
    first.store.dispatch(saveAccessToken({ key: 'token', session_token: 'session' }));
    first.store.dispatch(changeLanguageAction('vi'));
    first.store.dispatch(actionUpdateUserProfile(profile));
    first.store.dispatch(actionUpdateCartInfo({ id: 5 }));
    first.store.dispatch(answerKept({ key: 'a', post }));
    await first.persistor.flush();
    stored.set(entry, text);
    reported.length = 0;

    const second = await open();
    const { auth, app, answers, userprofile, cart } = second.store.getState();
    expect([auth.login, app.language, unsentOf(answers)]).toEqual([
      first.store.getState().auth.login,
      'vi',
      { a: post },
    ]);
    expect([userprofile.userprofile.name, cart.cart.id]).toEqual([null, null]);
    expect(reported).toHaveLength(reports);

    // From now on the record is one of this version
    second.store.dispatch(actionUpdateCartInfo({ id: 6 }));
    await second.persistor.flush();
    const third = (await open()).store.getState();
    expect([third.cart.cart.id, third.userprofile.userprofile.name]).toEqual([6, null]);
  });

  it('finds what two windows of one user have answered and set, also half a second before', async () => {
    const one = await openNew();
    one.store.dispatch(actionUpdateUserProfile(profile));
    one.store.dispatch(answerKept({ key: 'a', post }));
    await one.persistor.flush();
    const other = await open();
    one.store.dispatch(answerKept({ key: 'b', post }));
    one.store.dispatch(answerSettled('a'));
    one.store.dispatch(changeLanguageAction('vi'));
    other.store.dispatch(answerKept({ key: 'c', post }));
    other.store.dispatch(changeCurrencyAction('USD'));
    await new Promise(setImmediate);

    const { app, answers } = (await open()).store.getState();
    expect([app.language, app.currency]).toEqual(['vi', 'USD']);
    expect(Object.keys(unsentOf(answers)).sort()).toEqual(['b', 'c']);
    expect([...stored.keys()].join()).not.toContain(String(profile.id));
  });

  it('after a fault that nothing else ends keeps the settings and the answers, for their own user', async () => {
    const first = await openNew();
    first.store.dispatch(saveAccessToken({ key: 'token' }));
    first.store.dispatch(changeLanguageAction('vi'));
    first.store.dispatch(actionUpdateConfigData({ features_access: [{ type: 9 }] }));
    first.store.dispatch(actionUpdateUserProfile(profile));
    first.store.dispatch(answerKept({ key: 'a', post }));
    await first.startAfresh();

    const { store } = await open();
    const { auth, app, global, answers } = store.getState();
    expect([auth.login.access_token, app.language, global.configData, unsentOf(answers)]).toEqual(['', 'vi', {}, {}]);
    store.dispatch(actionUpdateUserProfile(profile));
    expect(unsentOf(store.getState().answers)).toEqual({ a: post });
  });

  it('that is left before the stored state is back loses nothing', async () => {
    const first = await startClient();
    first.signIn('rich');
    await first.persistor.flush();
    const { readAll } = secureStorage;
    jest.spyOn(secureStorage, 'readAll').mockImplementationOnce(() => new Promise(setImmediate).then(readAll));
    await createStore().persistor.flush();
    expect((await first.restart()).store.getState().auth.login.access_token).toMatch(/^rich/);
  });

  it('gives members that the stored record lacks their initial values', async () => {
    const first = await startClient();
    await first.persistor.flush();
    stored.set('root/cart', JSON.stringify({ cart: { id: 9 } }));
    expect((await first.restart()).store.getState().cart).toMatchObject({
      cart: { id: 9, count: 0, items: [] },
      cartPayLater: [],
    });
  });
});

describe('workers', () => {
  const load = Object.assign((payload?: object) => ({ type: 'load', payload }), { type: 'load' });
  const save = Object.assign((payload: number) => ({ type: 'save', payload }), { type: 'save' });

  function run(watcher: () => Worker) {
    const channel = stdChannel();
    const task = runSaga({ channel, dispatch: (action: { type: string }) => channel.put(action) }, watcher);
    return { task, dispatch: (action: { type: string }) => channel.put(action) };
  }

  it('of a load: a fault ends one run, a newer one ends the spinner of the one before', async () => {
    const done: string[] = [];
    const { task, dispatch } = run(() =>
      watchLatest(load, function* ({ payload }) {
        if (!payload) throw new Error('fault');
        yield* call(() => new Promise((resolve) => setTimeout(resolve, 5)));
        done.push('worked');
      }),
    );
    dispatch(load());
    dispatch(load({ callback: () => done.push('released') }));
    dispatch(load({}));
    await new Promise((resolve) => setTimeout(resolve, 20));
    expect(done).toEqual(['released', 'worked']);
    expect(task.isRunning()).toBe(true);
  });

  it('side by side: a fault in one is reported and keeps no other from its end', async () => {
    reported.length = 0;
    const done: string[] = [];
    await run(() =>
      sideBySide(
        // biome-ignore lint/correctness/useYield: it fails before it waits
        function* () {
          throw new Error('fault');
        },
        function* () {
          yield* call(() => new Promise((resolve) => setTimeout(resolve, 5)));
          done.push('slowest');
        },
      ),
    ).task.toPromise();
    expect([done, reported.length]).toEqual([['slowest'], 1]);
  });

  it('of writes: one after another, none lost', async () => {
    const order: string[] = [];
    const { dispatch } = run(() =>
      watchQueue(
        on(save, function* ({ payload }) {
          order.push(`start ${payload}`);
          yield* call(() => new Promise((resolve) => setTimeout(resolve, 10 - payload * 4)));
          if (payload === 1) throw new Error('fault');
          order.push(`end ${payload}`);
        }),
      ),
    );
    dispatch(save(1));
    dispatch(save(2));
    await new Promise((resolve) => setTimeout(resolve, 40));
    expect(order).toEqual(['start 1', 'start 2', 'end 2']);
  });
});
