import type {
  GeneTestState,
  NewProfile,
  Relationship,
  TestPackage,
  TrackingProfile,
} from '../../src/core/profiles/records';
import type { Page } from '../../src/core/request/types';
import { userType } from '../../src/foundation/constants/permissions';
import { ageOf, inDays } from '../days';
import { accountOf, bodyOf, type Call, page, Refusal, routes, say, tell, withId, worldOf } from '../http';
import { splitNumber } from '../phoneNumbers';
import { ONE_TIME_CODE } from '../samples/accounts/sampleAccount';
import { KIT_CODE, KIT_OF_ANOTHER_ORDER, relationships } from '../samples/kits';
import { isTest, products } from '../samples/products';
import { shopFor } from '../state/carts';
import { profileRecord } from '../state/geneticProfiles';
import { isFor, liteRecord, type Person, sampleSteps } from '../state/people';
import { words } from '../words';
import type { Account } from '../world';

/** The tested person whom the path names. */
export const personOf = (c: Call, id: unknown = c.req.param('id')): Person => withId(accountOf(c).people, id);
const flowOf = (person: Person) => `person-${person.id}`;

/** Why no new person can have this kit. */
function refuseKit(c: Call, code: string): void {
  const kit = code.toUpperCase();
  const isOf = (account: Account) => account.people.some(({ tessaron_id }) => tessaron_id === kit);
  if (worldOf(c).accounts.some(isOf)) {
    throw new Refusal(
      400,
      words(
        `Kit ID ${kit} has already been registered. If it isn’t yours, please call us.`,
        `Mã kit ${kit} đã được đăng ký. Nếu không phải do bạn đăng ký, vui lòng gọi cho chúng tôi.`,
        `采样盒编号 ${kit} 已被登记。如非您本人登记，请致电我们。`,
      ),
    );
  }
  if (kit === KIT_OF_ANOTHER_ORDER) {
    throw new Refusal(
      400,
      words(
        `Kit ID ${kit} belongs to another order. Please use the kit that was sent to you.`,
        `Mã kit ${kit} thuộc đơn hàng khác. Vui lòng dùng bộ kit được gửi cho bạn.`,
        `采样盒编号 ${kit} 属于其他订单。请使用寄给您的采样盒。`,
      ),
    );
  }
  if (!KIT_CODE.test(kit)) {
    throw new Refusal(
      400,
      words(
        `We don’t know kit ID ${kit}. Please compare it with the label on the tube.`,
        `Không tìm thấy mã kit ${kit}. Vui lòng kiểm tra lại mã in trên ống lấy mẫu.`,
        `找不到采样盒编号 ${kit}。请与采样管上的标签核对。`,
      ),
    );
  }
}

const TRAITS_PANEL = 2;
const FOR_TWO = 257;
/** They go with no others. */
const ALONE = [214, 223];

/** What can be chosen for a new person: the traits panel comes first, and goes with everything. */
const packagesFor = (dob: string, gender: number) =>
  products
    .filter((product) => isTest(product) && product.id !== FOR_TWO)
    .filter((product) => product.id === TRAITS_PANEL || isFor(product, { dob, gender }))
    .sort((one, other) => Number(other.id === TRAITS_PANEL) - Number(one.id === TRAITS_PANEL))
    .map(({ id, name, colour }) => ({
      id: 7000 + id,
      name,
      representative_color_code: colour,
      test_category_id: id,
      rule_data: { and: id === TRAITS_PANEL ? [String(id)] : [], or: ALONE.includes(id) ? [String(id)] : [] },
    }));

function newPerson(c: Call, { tessaron_id = '', name = '', ...told }: Partial<NewProfile>): Person {
  const { dob = '', gender: sex = 0, phone, test_categories: chosen = [] } = told;
  refuseKit(c, tessaron_id);
  const age = ageOf(dob);
  const wanted = packagesFor(dob, sex).filter(({ id }) => chosen.includes(id));
  if (!name.trim() || !wanted.length || !(age >= 0)) {
    throw new Refusal(400, words('Something is missing.', 'Thiếu thông tin.', '信息不完整。'));
  }
  const id = 20_000 + worldOf(c).nextNumber();
  const [day = '', month = '', year] = dob.split('/');
  return {
    id,
    tessaron_id: tessaron_id.toUpperCase(),
    name: name.trim(),
    gender: sex,
    dob: [day.padStart(2, '0'), month.padStart(2, '0'), year].join('/'),
    phone,
    way: [inDays(0)],
    tests: wanted.map(({ test_category_id: product }, place) => ({ id: id * 10 + place + 1, product })),
  };
}

/** The tested persons and their samples. */
export const profiles = routes()
  .get('/api/v3/customers/', (c) => {
    const search = c.req.query('filter[search]')?.toLowerCase() ?? '';
    const people = accountOf(c).people.filter(({ name }) => name.toLowerCase().includes(search));
    if (c.req.query('sort') === 'name') people.sort((one, other) => one.name.localeCompare(other.name));
    return c.json(tell<Page<TrackingProfile>>(c, page(c, people.map(profileRecord))));
  })
  .get('/api/v1/gene-test/:id/full-states/', (c) =>
    c.json(tell<GeneTestState[]>(c, sampleSteps(personOf(c, Number(c.req.param('id')) / 10)))),
  )
  .post('/api/v1/customer/verify-tessaron-id/', async (c) => {
    refuseKit(c, (await bodyOf<{ tessaron_id: string }>(c)).tessaron_id ?? '');
    return c.json({});
  })
  .get('/api/v1/relationship/', (c) => c.json(tell<Page<Relationship>>(c, { results: relationships })))
  .get('/api/v1/test-category/', (c) => {
    const packages = packagesFor(c.req.query('dob') ?? '', Number(c.req.query('gender')));
    return c.json(tell<Page<TestPackage>>(c, page(c, packages, Number(c.req.query('page[size]')) || undefined)));
  })
  .post('/api/v1/customer/', async (c) => {
    const account = accountOf(c);
    const { people, profile } = account;
    const wanted = await bodyOf<NewProfile>(c);
    const person = newPerson(c, wanted);
    people.push(person);
    shopFor(account, person, wanted.relationship);
    if (profile.user_type === userType.USER_TYPE_FRESH) profile.user_type = userType.USER_TYPE_WAITING_FOR_REPORT_ONLY;
    return c.json({}, 201);
  })
  .get('/api/v1/customer/lite-customers/', (c) => c.json(accountOf(c).people.map(liteRecord)))
  .post('/api/v1/customer/:id/request-otp/', async (c) => {
    const { phone = '' } = await bodyOf<{ phone: string }>(c);
    if (splitNumber(phone).national.length < 6) {
      throw new Refusal(
        400,
        words('This number does not exist.', 'Số điện thoại này không tồn tại.', '该号码不存在。'),
      );
    }
    worldOf(c).flows.set(flowOf(personOf(c)), phone);
    return c.json({});
  })
  .put('/api/v1/customer/:id/update-phone/', async (c) => {
    const { phone = '', otp } = await bodyOf<{ phone: string; otp: string }>(c);
    const person = personOf(c);
    const { flows } = worldOf(c);
    if (otp !== ONE_TIME_CODE || flows.get(flowOf(person)) !== phone) {
      const detail = say(c, words('The code is wrong.', 'Mã không đúng.', '验证码错误。'));
      return c.json({ message: { detail } }, 400);
    }
    flows.delete(flowOf(person));
    person.phone = phone;
    return c.json({});
  });
