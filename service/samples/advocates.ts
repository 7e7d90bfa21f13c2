import { ADVOCATE_ORDER_STATE } from '../../src/foundation/constants/commerce';
import { leadDefinitionGroup } from '../../src/foundation/constants/leads';
import { gender } from '../../src/foundation/constants/persons';
import { removeAccents } from '../../src/foundation/formats/words';
import { inDays } from '../days';
import type { StoredOrder } from '../state/advocateOrders';
import type { StoredLead, StoredRelative } from '../state/leads';
import { isTest, onlyFor, products } from './products';

/** A lead as it is written down in a file, or made up here. */
export interface SampleLead
  extends Pick<StoredLead, 'id' | 'holds' | 'isContacted' | 'completed' | 'person' | 'facts'> {
  interests: number[];
  relatives?: Omit<StoredRelative, 'id'>[];
  /** The newest first. */
  orders?: SampleOrder[];
}

interface SampleOrder extends Pick<StoredOrder, 'state' | 'made' | 'ended' | 'isByLead' | 'details'> {
  /** Products for the lead, then for each of the relatives. */
  tests: number[][];
}

const { PENDING, DONE, CANCEL, FAIL, NEW_PENDING } = ADVOCATE_ORDER_STATE;

const surnames = 'Huỳnh Phan Vũ Võ Đặng Bùi Đỗ Hồ Ngô Dương Lý Đinh Mai Trịnh Nguyễn Trần Lê Phạm Hoàng'.split(' ');

/** None of them is among the leads of the files. */
const givenNames: Readonly<Record<number, string[]>> = {
  [gender.FEMALE]: [
    ...['Bích Ngọc', 'Thu Trang', 'Minh Châu', 'Kim Oanh', 'Hoài Thương', 'Lan Anh', 'Quỳnh Như', 'Tường Vi'],
    ...['Diễm My', 'Thanh Hà', 'Bảo Trân', 'Mai Phương', 'Thu Thảo', 'Cẩm Tú', 'Hồng Nhung', 'Ánh Tuyết', 'Xuân Mai'],
  ],
  [gender.MALE]: [
    ...['Hữu Nghĩa', 'Đức Thịnh', 'Công Danh', 'Xuân Trường', 'Thành Long', 'Nhật Minh', 'Bá Lộc', 'Trọng Nhân'],
    ...['Quang Vinh', 'Mạnh Hùng', 'Tấn Lực', 'Thái Sơn', 'Việt Anh', 'Duy Khánh', 'Hoàng Nam', 'Chí Công'],
  ],
};

const places = [
  'Phường Bến Thành, TP. Hồ Chí Minh',
  'Phường Tân Định, TP. Hồ Chí Minh',
  'Phường Thảo Điền, TP. Hồ Chí Minh',
  'Phường Ba Đình, Hà Nội',
  'Phường An Phú, TP. Hồ Chí Minh',
  'Phường Hải Châu, Đà Nẵng',
  'Phường Cầu Giấy, Hà Nội',
];

const tiers = ['Ruby', 'Gold', undefined, 'Diamond', undefined];

const pick = <T>(list: readonly T[], index: number): T => list[index % list.length] as T;

/** Each thing happens at a time of day of its own. */
const ago = (days: number, seed: number) => inDays(-days, 8 + ((seed * 37) % 720) / 60);

/** The same number is always the same person. */
function personOf(number: number): StoredLead['person'] & { name: string; gender: number } {
  const sex = number % 2 ? gender.MALE : gender.FEMALE;
  const place = Math.floor(number / 2);
  const name = `${pick(surnames, place)} ${pick(givenNames[sex] ?? [], place)}`;
  const year = 1958 + ((number * 11) % 42);
  const date = [1 + ((number * 7) % 28), 1 + ((number * 5) % 12)].map((part) => String(part).padStart(2, '0'));
  return {
    name,
    gender: sex,
    // Of some an advocate doesn't know all
    ...(number % 7 < 6 && { dob: [...date, year].join('/') }),
    ...(number % 5 < 4 && { address: `${1 + ((number * 13) % 180)} Lê Lợi, ${pick(places, number)}` }),
    ...(number % 3 < 2 && {
      email: `${removeAccents(name).split(' ').slice(1).join('')}${year}@example.com`.toLowerCase(),
    }),
  };
}

const BREAST_CANCER = 202;

/** The tests for one grown-up person of this sex. */
const testsFor = (sex: number) =>
  products.filter(
    (product) =>
      isTest(product) &&
      product.unlockPrice &&
      !product.report?.isForChildren &&
      (onlyFor[product.id] ?? sex) === sex &&
      (product.id !== BREAST_CANCER || sex === gender.FEMALE),
  );

function factsOf(number: number, group: string): StoredLead['facts'] {
  const isMarried = number % 3 > 0;
  return {
    marital_status: Number(isMarried),
    number_children: isMarried ? number % 4 : 0,
    ...(group !== leadDefinitionGroup.BASIC && {
      cif: String(20_000_000 + number * 7919),
      contact_type: pick(tiers, number),
    }),
  };
}

/** How far those have come who haven't bought anything yet. */
const ways: readonly { age: number; isContacted?: boolean; ordered?: number; completed?: number }[] = [
  { age: 4 },
  { age: 33, isContacted: true },
  { age: 178, isContacted: true },
  { age: 12, isContacted: true, ordered: 2, completed: 9 },
  { age: 95 },
  { age: 45, completed: 40 },
  { age: 58, isContacted: true, ordered: 8, completed: 20 },
  { age: 181 },
  { age: 21, isContacted: true, completed: 19 },
];

interface Wanted {
  advocate: number;
  group: string;
  /** The id of the first one; the others follow. */
  first: number;
  /** How many have bought something, and how many haven't yet. */
  customers: number;
  others: number;
}

/** Of the advocates who have accounts. */
export const ownHoldings: readonly Wanted[] = [
  { advocate: 31, group: leadDefinitionGroup.BASIC, first: 3109, customers: 8, others: 0 },
  { advocate: 33, group: leadDefinitionGroup.VOZ, first: 3300, customers: 23, others: 34 },
  { advocate: 34, group: leadDefinitionGroup.BASIC, first: 3400, customers: 6, others: 7 },
];

/** Customers come from as many days as the charts tell of at least. */
const YEAR = 385;

/** The person with this number, who has bought something so many days ago. */
function customerOrders(number: number, bought: number, [first = 0, second = 0]: number[]): SampleOrder[] {
  const order = (state: number, ended: number, product: number): SampleOrder => ({
    state,
    made: ago(ended + 1, number + state),
    ended: ago(ended, number * 3 + ended),
    tests: [[product]],
  });
  return [
    ...(number % 4 === 1 ? [order(DONE, Math.ceil(bought / 2), second)] : []),
    order(DONE, bought, first),
    ...(number % 5 === 2 ? [order(CANCEL, bought + 3, second)] : []),
    ...(number % 6 === 3 ? [order(FAIL, bought + 5, first)] : []),
  ];
}

/** Leads for an advocate of whose leads no file tells; their people are numbered from the given number on. */
export const inventLeads = ({ advocate, group, first, customers, others }: Wanted, start: number): SampleLead[] =>
  Array.from({ length: customers + others }, (_, index) => {
    const id = first + index;
    const number = start + index;
    const person = personOf(number);
    const fitting = testsFor(person.gender);
    const tests = [0, 3].map((place) => pick(fitting, number * 7 + place).id);
    const facts = factsOf(number, group);
    const lead = { id, person: { ...person, phone: `+8490${String(id).padStart(7, '1')}` }, facts, interests: tests };

    if (index < customers) {
      // Evenly over the year, and for each advocate on other days
      const bought = 2 + ((index * Math.floor(YEAR / customers) + advocate * 323) % YEAR);
      const holds = [{ advocate, since: ago(bought + 9, number) }];
      return { ...lead, holds, isContacted: true, orders: customerOrders(number, bought, tests) };
    }
    const { age, isContacted, ordered, completed } = pick(ways, advocate + index);
    const state = number % 2 ? PENDING : NEW_PENDING;
    return {
      ...lead,
      holds: [{ advocate, since: ago(age, number) }],
      isContacted,
      completed: completed ? ago(completed, number + 5) : undefined,
      orders: ordered ? [{ state, made: ago(ordered, number), tests: [tests] }] : [],
    };
  });
