import type { GeneTestState, LiteCustomer, TrackingProfile } from '../../src/core/profiles/records';
import type { Page } from '../../src/core/request/types';
import { accountOf, bodyOf, type Call, notFound, page, Refusal, routes, say, tell, worldOf } from '../http';
import { splitNumber } from '../phoneNumbers';
import { ONE_TIME_CODE } from '../samples/accounts/sampleAccount';
import { profileRecord } from '../state/geneticProfiles';
import { type Person, sampleSteps } from '../state/people';
import { words } from '../words';

function personWhere(c: Call, matches: (person: Person) => boolean): Person {
  const found = accountOf(c).people.find(matches);
  if (!found) throw notFound();
  return found;
}

const liteRecord = ({ id, name, phone }: Person): LiteCustomer => {
  const { dialCode, national } = splitNumber(phone);
  return { id, name, phone: dialCode + national, country_code: dialCode, national_number: national };
};

/** The tested person whom the path names. */
export const personOf = (c: Call) => personWhere(c, ({ id }) => String(id) === c.req.param('id'));
const flowOf = (person: Person) => `person-${person.id}`;

/** The tested persons and their samples. */
export const profiles = routes()
  .get('/api/v3/customers/', (c) => {
    const search = c.req.query('filter[search]')?.toLowerCase() ?? '';
    const people = accountOf(c).people.filter(({ name }) => name.toLowerCase().includes(search));
    if (c.req.query('sort') === 'name') people.sort((one, other) => one.name.localeCompare(other.name));
    return c.json(tell<Page<TrackingProfile>>(c, page(c, people.map(profileRecord))));
  })
  .get('/api/v1/gene-test/:id/full-states/', (c) =>
    c.json(tell<GeneTestState[]>(c, sampleSteps(personWhere(c, ({ id }) => String(id * 10) === c.req.param('id'))))),
  )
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
