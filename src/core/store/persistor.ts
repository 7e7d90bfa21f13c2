import type { Store } from '@reduxjs/toolkit';
import { crashReporter } from '../../platform/crashReporter';
import { secureStorage } from '../../platform/storage';
import type { RootState } from './rootReducer';

/**
 * The record "root": what outlasts the process, one encrypted entry a slice, so that only what changed is written.
 * For each slice the flags that tell of work under way: no work is under way after a restart.
 */
const persisted = {
  app: [],
  auth: [],
  shop: ['loadingBanner', 'shoppingProfile.show_dropdown'],
  advocate: [
    'loadingLead',
    'loadingOder',
    'loadingPersonalChart',
    'loadingEarning',
    'loadingService',
    'loadingBranchChart',
    'loadingBranchDashboard',
    'serviceProgress.loading',
  ],
  userprofile: [
    'loading',
    'hasFailed',
    'loadingKitsCollect',
    'notifications.loading',
    'notifications.isLoadingMore',
    'suggestionsForYou.loading',
  ],
  reports: [
    'testReports.loading',
    'testReports.hasFailed',
    'genericReports.loading',
    'sampleReports.loading',
    'previewReports.loading',
  ],
  cart: ['cart.loading', 'cart.showNoti'],
  geneWallet: [],
  global: ['articles.loading', 'hasConfigFailed'],
  answers: [],
} as const satisfies Partial<Record<keyof RootState, readonly string[]>>;

type SliceName = keyof typeof persisted;
export type RestoredState = Partial<Pick<RootState, SliceName>>;
type Members = Record<string, unknown>;

const names = Object.keys(persisted) as SliceName[];
const entryOf = (name: SliceName) => `root/${name}`;
const SETTLE_MS = 1000;

const isRecord = (value: unknown): value is Members =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

function withFlagsOff(slice: Members, flags: readonly string[]): Members {
  const result = { ...slice };
  for (const flag of flags) {
    const [first = '', second] = flag.split('.');
    const group = result[first];
    if (second === undefined) result[first] = false;
    else if (isRecord(group) && group[second] !== undefined) result[first] = { ...group, [second]: false };
  }
  return result;
}

/** Initial values under the stored ones, one level deep: members that a newer client added exist. */
function restoreSlice(initial: Members, stored: Members, flags: readonly string[]): Members {
  const merged: Members = { ...initial };
  for (const [name, value] of Object.entries(stored)) {
    const first = initial[name];
    merged[name] = isRecord(first) && isRecord(value) ? { ...first, ...value } : value;
  }
  return withFlagsOff(merged, flags);
}

/** A process that ends right now must neither bring back who has signed out nor lose what somebody has answered. */
const urgentOf = ({ auth, answers }: RootState) => [auth.login.access_token, answers] as const;

export interface Persistor {
  /** Fulfilled when the stored state is back, or when there is none that can be read. */
  ready: Promise<void>;
  /** Writes at once what has changed. */
  flush: () => Promise<void>;
}

export function createPersistor(store: Store<RootState>, restore: (state: RestoredState) => void): Persistor {
  let written: Partial<Record<SliceName, unknown>> = {};
  let timer: ReturnType<typeof setTimeout> | undefined;
  let writing: Promise<void>;
  let urgent = urgentOf(store.getState());

  async function read(): Promise<void> {
    const entries = await secureStorage.readAll();
    const initial = store.getState();
    const restored: Record<string, unknown> = {};
    for (const name of names) {
      const text = entries[entryOf(name)];
      if (text) restored[name] = restoreSlice({ ...initial[name] }, JSON.parse(text), persisted[name]);
    }
    restore(restored as RestoredState);
  }

  async function writeChanges(): Promise<void> {
    const state = store.getState();
    const changed = names.filter((name) => state[name] !== written[name]);
    if (!changed.length) return;
    // Together, so that a sign-out never leaves one user's data beside another's token
    const entries = Object.fromEntries(changed.map((name) => [entryOf(name), JSON.stringify(state[name])]));
    await secureStorage.write(entries, changed.includes('auth'));
    written = { ...written, ...Object.fromEntries(changed.map((name) => [name, state[name]])) };
  }

  function flush(): Promise<void> {
    clearTimeout(timer);
    timer = undefined;
    writing = writing.then(writeChanges).catch((error) => crashReporter.capture(error));
    return writing;
  }

  function onChange(): void {
    const now = urgentOf(store.getState());
    const isUrgent = now.some((part, index) => part !== urgent[index]);
    urgent = now;
    if (isUrgent) flush();
    else timer ??= setTimeout(flush, SETTLE_MS);
  }

  const ready = read()
    .then(() => {
      const state = store.getState();
      written = Object.fromEntries(names.map((name) => [name, state[name]]));
    })
    .catch(async (error) => {
      crashReporter.capture(error);
      await secureStorage.clear().catch(() => undefined);
    })
    .then(() => {
      urgent = urgentOf(store.getState());
      store.subscribe(onChange);
    });
  // A write before that would put a new phone's state over the stored one
  writing = ready;

  return { ready, flush };
}
