import { runSaga, stdChannel } from 'redux-saga';
import { startClient } from '../../../testing/startClient';
import { reported } from '../../platform/crashReporter/index.node';
import { secureStorage, stored } from '../../platform/storage/index.node';
import { actionUpdateUserProfile } from '../account/userProfileSlice';
import { actionUpdateListBooking } from '../booking/bookingSlice';
import { actionUpdateCartInfo } from '../cart/cartSlice';
import { actionUpdateConfigData } from '../content/globalSlice';
import { changeLanguageAction } from '../session/appSlice';
import { createStore } from './createStore';
import { call, on, sideBySide, type Worker, watchLatest, watchQueue } from './effects';
import { actionClearData } from './sharedActions';

describe('a restart', () => {
  it('restores what outlasts the process, with no work under way', async () => {
    const first = await startClient();
    const account = first.signIn('rich');
    first.store.dispatch(actionUpdateUserProfile(account.profile));
    first.store.dispatch(actionUpdateCartInfo({ id: 5, items: [{ id: 1 }], count: 1, loading: true, showNoti: true }));
    first.store.dispatch(actionUpdateListBooking({ done: [{ id: 3 }] }));
    await first.persistor.flush();

    const state = (await first.restart()).store.getState();
    expect(state.auth).toEqual(first.store.getState().auth);
    expect(state.userprofile.userprofile.name).toBe(account.profile.name);
    expect(state.cart.cart).toEqual({ id: 5, items: [{ id: 1 }], count: 1, loading: false, showNoti: false });
    expect(state.booking.booking.done).toEqual([]);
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

  it('with a record that cannot be read starts empty, and stores again', async () => {
    const first = await startClient();
    first.signIn('rich');
    await first.persistor.flush();
    stored.set('root/cart', '{"cart":');
    reported.length = 0;

    const second = await first.restart();
    expect(second.store.getState().auth.login.access_token).toBe('');
    expect(reported).toHaveLength(1);
    second.signIn('plain');
    await second.persistor.flush();
    expect((await second.restart()).store.getState().auth.login.access_token).toMatch(/^plain/);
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
