import { emptyProfile } from '../src/core/account/emptyProfile';
import type { UserProfile } from '../src/core/account/records';
import type { Survey } from '../src/core/content/records';
import type { DeliveryInfo } from '../src/core/payments/records';
import type { NotificationData } from '../src/core/push/records';
import type { SignedInDevice } from '../src/core/session/records';
import { splitNumber } from './phoneNumbers';
import { sampleAccounts } from './samples/accounts';
import type { SampleAccount } from './samples/accounts/sampleAccount';
import { eachNotification, usualNotifications } from './samples/notifications';
import { surveys } from './samples/surveys';
import type { SampleVoucher } from './samples/vouchers';
import { type BookingState, seedBookings } from './state/bookings';
import { type Carts, type Shopper, seedCarts, seedShoppers } from './state/carts';
import { seedDelivery } from './state/deliveries';
import { seedDevices } from './state/devices';
import { seedLeads } from './state/holdings';
import type { StoredLead } from './state/leads';
import { chooseBest } from './state/lineVouchers';
import { type StoredNotification, seedNotifications } from './state/notifications';
import { type StoredPayment, seedPayments } from './state/payments';
import { type Person, seedPeople } from './state/people';
import { type StoredContribution, seedContributions } from './state/projects';
import { type Questions, seedQuestions } from './state/questions';
import { invite, seedBalance } from './state/referral';
import { seedVouchers } from './state/vouchers';
import { type MoneyState, seedMoney } from './state/wallets';
import type { Worded } from './words';

/** What the service keeps of one account; each domain adds its part. */
export interface Account {
  sample: SampleAccount;
  email: string;
  profile: UserProfile & { id: number };
  pushTokens: Set<string>;
  /** Where the user is signed in; the newest comes first. */
  devices: Worded<SignedInDevice>[];
  /** The tested persons with their samples and reports. */
  people: Person[];
  /** Everybody for whom the user shops. */
  shoppers: Shopper[];
  carts: Carts;
  payments: StoredPayment[];
  /** Rewards that may pay part of an order, in đồng. */
  balance: number;
  /** Where the last order went. */
  delivery: Worded<DeliveryInfo>;
  vouchers: SampleVoucher[];
  /** The birthday voucher has been shown. */
  hasOpenedGift?: boolean;
  /** What the user does with rewards for referrals; absent: keeps them. */
  rewardType?: number;
  bookings: BookingState;
  money: MoneyState;
  /** Free sessions for questions, which the user may decline for good. */
  freeQuestions?: 'offered' | 'accepted' | 'declined';
  notifications: StoredNotification[];
  surveys: Worded<Survey>[];
  questions: Questions;
  contributions: StoredContribution[];
  /** Whom an advocate knows as this one. */
  lead?: StoredLead;
  /** Whose referral code the user has used, and when. */
  invitation?: { inviter: Account; since: string };
}

export interface Session {
  account: Account;
  accessToken: string;
  sessionToken: string;
}

export interface LoggedRequest {
  number: number;
  time: string;
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: unknown;
  status?: number;
}

/** Makes a path fail or answer late, so often as told. */
export interface Rule {
  method?: string;
  /** The beginning of the path. */
  path: string;
  status?: number;
  body?: unknown;
  /** Milliseconds before the service gets to it. */
  delay?: number;
  /** Milliseconds on the way back: the reply tells how things were before. */
  returnDelay?: number;
  /** The service acts, and its answer gets lost on the way. */
  losesAnswer?: boolean;
  times?: number;
}

export interface PushMessage {
  notification?: { title?: string; body?: string };
  data: NotificationData;
}

type PushListener = (message: PushMessage) => void;

function seed(sample: SampleAccount, leads: readonly StoredLead[]): Account {
  const { id, email = `${sample.name}@example.com` } = sample;
  const lead = leads.find((each) => each.id === sample.lead);
  const people = seedPeople(id, sample.people);
  const { dialCode, national } = splitNumber(sample.phone);
  const profile = {
    ...emptyProfile,
    name: sample.name,
    email: email || null,
    phone: sample.phone ?? '',
    phone_country_code: dialCode && `+${dialCode}`,
    phone_national_number: national,
    tessaron_id: people[0]?.tessaron_id ?? null,
    gift_box: sample.hasGift ? { id: id * 10 } : null,
    // A copy throughout: what an account changes of itself ends with a fresh start
    ...structuredClone(sample.profile),
    ...(lead && { name: String(lead.person.name), gender: lead.person.gender, dob: String(lead.person.dob) }),
    id,
  };
  const shoppers = seedShoppers(id, profile, people, lead);
  const carts = seedCarts(id, shoppers, people, sample, lead);
  const account: Account = {
    sample,
    email,
    profile,
    pushTokens: new Set(),
    devices: seedDevices(sample.devices),
    people,
    shoppers,
    carts,
    payments: [],
    balance: seedBalance(sample),
    delivery: seedDelivery(sample),
    vouchers: seedVouchers(sample),
    bookings: seedBookings(id, people, sample),
    money: seedMoney(sample),
    freeQuestions: sample.isOfferedQuestions ? 'offered' : undefined,
    notifications: [],
    surveys: sample.hasSurveys ? surveys() : [],
    questions: seedQuestions(sample.hasOnboarding),
    contributions: seedContributions(sample),
    lead,
  };
  if (lead) lead.customer = account;
  seedPayments(account);
  chooseBest(account, carts.own.lines);
  account.notifications = seedNotifications(
    id,
    sample.hasEachNotification ? eachNotification(account) : usualNotifications(account),
  );
  return account;
}

/** All that the service remembers; a new one is a fresh start. */
export class World {
  /** Of all advocates, the newest first. */
  leads = seedLeads();
  accounts = sampleAccounts.map((sample) => seed(sample, this.leads));
  sessions: Session[] = [];
  requests: LoggedRequest[] = [];
  rules: Rule[] = [];
  /** One-time codes under way: what was asked for by which attempt. */
  flows = new Map<string, string>();
  /** Pictures that users have sent, by their file names. */
  uploads = new Map<string, File>();
  private listeners = new Map<string, Set<PushListener>>();
  private made = 0;

  constructor() {
    for (const account of this.accounts) {
      const inviter = this.find(account.sample.invitedBy ?? '');
      if (inviter) invite(account, inviter);
    }
  }

  /** Listeners stay: the client's connection outlasts a fresh start of the data. */
  reset(): void {
    const { listeners } = this;
    Object.assign(this, new World(), { listeners });
  }

  nextNumber(): number {
    this.made += 1;
    return this.made;
  }

  /** By e-mail address, phone number or short name. */
  find(name: string): Account | undefined {
    return this.accounts.find(({ sample, email }) => name && [sample.name, email, sample.phone].includes(name));
  }

  /** Whoever comes for the first time begins as the newcomer does, without a name yet. */
  signUp(contact: string): Account {
    const newcomer = sampleAccounts.find(({ name }) => name === 'newcomer');
    if (!newcomer) throw new Error('No account to begin with');
    const id = 5000 + this.nextNumber();
    const isEmail = contact.includes('@');
    const account = seed(
      {
        ...newcomer,
        id,
        name: contact,
        email: isEmail ? contact : '',
        phone: isEmail ? undefined : contact,
        profile: { name: null },
      },
      this.leads,
    );
    this.accounts.push(account);
    return account;
  }

  signIn(account: Account): Session {
    const secret = () => `${account.sample.name}-${this.nextNumber()}-${Math.random().toString(36).slice(2)}`;
    const session = { account, accessToken: secret(), sessionToken: account.sample.withoutSession ? '' : secret() };
    this.sessions.push(session);
    return session;
  }

  signOutEverywhere(account: Account): void {
    this.sessions = this.sessions.filter((session) => session.account !== account);
    account.devices = [];
    account.pushTokens.clear();
  }

  /** "Bearer" takes session tokens; "Token" and the DAO server's "UserPortalToken" take access tokens. */
  sessionFor(authorization = ''): Session | undefined {
    const [scheme, token] = authorization.split(' ');
    if (!token) return undefined;
    return this.sessions.find(({ accessToken, sessionToken }) =>
      scheme === 'Bearer'
        ? sessionToken === token
        : ['Token', 'UserPortalToken'].includes(scheme ?? '') && accessToken === token,
    );
  }

  listen(pushToken: string, listener: PushListener): () => void {
    const listeners = this.listeners.get(pushToken) ?? new Set();
    this.listeners.set(pushToken, listeners.add(listener));
    return () => listeners.delete(listener);
  }

  push(account: Account, message: PushMessage): number {
    const reached = [...account.pushTokens].flatMap((token) => [...(this.listeners.get(token) ?? [])]);
    for (const listener of reached) listener(message);
    return reached.length;
  }
}
