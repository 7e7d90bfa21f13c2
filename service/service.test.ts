import type { DaoContribution } from '../src/core/dao/records';
import { askAs } from '../testing/askAs';
import { createService } from './createService';
import { ONE_TIME_CODE } from './samples/accounts/sampleAccount';
import { content } from './samples/content';
import { NEW_KIT } from './samples/kits';

type Service = ReturnType<typeof createService>;

function startAs(name: string, service: Service = createService()) {
  const account = service.world.find(name);
  if (!account) throw new Error(`No sample account ${name}`);
  const { sessionToken } = service.world.signIn(account);
  return async (path: string, options: { method?: string; data?: object; language?: string } = {}) => {
    const { method = options.data ? 'POST' : 'GET', data, language = 'un' } = options;
    const headers = { Authorization: `Bearer ${sessionToken}`, 'Accept-Language': language };
    const reply = await service.handle(
      new Request(`http://service.test${path}`, { method, headers, body: data && JSON.stringify(data) }),
    );
    return { status: reply.status, body: await reply.json() };
  };
}

it.each([
  ['un', 'Heart and blood vessels'],
  ['vi', 'Tim mạch và đột quỵ'],
  ['zh-CN', '心脑血管'],
])(
  'replies in the language "%s", down to the last record, with pictures that can be fetched',
  async (language, name) => {
    const ask = startAs('full');
    const { body } = await ask('/api/v2/shop-category/', { language });
    const product = body.results[0].test_categories[2];
    expect(product.name).toBe(name);
    expect(JSON.stringify(body)).not.toMatch(/"(en|vi|zh)":/);
    expect(product.images[0].medium).toMatch(/^http:\/\/service\.test\/site\/pictures\//);
  },
);

it('draws its pictures', async () => {
  const { handle } = createService();
  const pictureOf = (name: string) => handle(new Request(`http://service.test/site/pictures/${name}`));
  const reply = await pictureOf('banner/heartbeat-D31648.png?words=Tim%20khỏe&width=320');
  const bytes = new DataView(await reply.arrayBuffer());
  expect([reply.headers.get('Content-Type'), bytes.getUint32(16), bytes.getUint32(20)]).toEqual([
    'image/png',
    320,
    160,
  ]);
  expect((await pictureOf('card/constructor-D31648.png')).status).toBe(404);
});

it('keeps the known persons the same in all accounts, with their reports and dates counted from today', () => {
  const { world } = createService();
  const ids = world.accounts.map(({ profile }) => profile.id);
  expect([new Set(ids).size, ids[1], world.find('full')?.profile.id]).toEqual([ids.length, 1002, 1003]);
  const [an] = world.find('lab')?.people ?? [];
  expect([an?.id, an?.tessaron_id, an?.tests[0]]).toEqual([
    9901,
    'TSR4817K009901',
    { id: 501, product: 211, issued: 4 },
  ]);
  const contributions = content<Record<string, DaoContribution>>('advocate/dao-contributions');
  expect(contributions[3]?.created_at).toMatch(/^\d{4}-\d\d-\d\dT/);
});

it('lets no browser keep what it answers, but for its drawings', async () => {
  const { world, handle } = createService();
  world.rules.push({ path: '/api/v1/voucher/', status: 500 });
  const paths = ['api/v1/user-profile/', 'api/v1/voucher/', 'site/contact', 'site/pictures/icon/dna-5086F2.png'];
  const replies = await Promise.all(paths.map((path) => handle(new Request(`http://service.test/${path}`))));
  expect(replies.map(({ headers }) => headers.get('Cache-Control'))).toEqual([
    'no-store',
    'no-store',
    'no-store',
    'public, max-age=86400',
  ]);
});

it('signs up whoever is new, and follows the first sample up to its report', async () => {
  const { world, handle } = createService();
  let token = '';
  const ask = async (path: string, data?: object) => {
    const options = { method: data ? 'POST' : 'GET', body: data && JSON.stringify(data) };
    const headers = { Authorization: `Bearer ${token}` };
    return (await handle(new Request(`http://service.test${path}`, { ...options, headers }))).json();
  };
  const auth = '/api/v1/mobile-auth/signup/';
  const otp_key = '+84987654321';
  const { data } = await ask(auth, { otp_key });
  const proof = { otp_key, flow_id: data.data.flow_id };
  expect((await ask(`${auth}otp-verify/`, { ...proof, otp: '000000' })).key).toBeUndefined();
  expect(world.find(otp_key)).toBeUndefined();
  token = (await ask(`${auth}otp-verify/`, { ...proof, otp: ONE_TIME_CODE })).session_token;

  const person = { tessaron_id: NEW_KIT, name: 'Lê Văn Ba', dob: '1/2/1990', gender: 1, relationship: 2 };
  await ask('/api/v1/customer/', { ...person, test_categories: [7206] });
  const sample = async () => (await ask('/api/v3/customers/')).results[0];
  expect((await sample()).gene_test).toMatchObject({
    time_until_report_issuance: null,
    current_external_state: { current_step: 1, name: 'Waiting for your sample' },
  });
  const id = world.find(otp_key)?.people[0]?.id;
  const arrive = (more = {}) => ask('/__arrive', { account: otp_key, sample: id, ...more });
  for (let step = 0; step < 5; step += 1) await arrive();
  await arrive({ hasFailed: true });
  expect((await sample()).gene_test.current_external_state.name).toBe('Too little DNA');
  await arrive();
  expect((await sample()).gene_test.current_external_state.current_step).toBe(1);
  for (let step = 0; step < 8; step += 1) await arrive();
  const { test_reports } = await sample();
  expect(test_reports.map(({ has_issued }: { has_issued: boolean }) => has_issued)).toEqual([true]);
  // Nobody is told somebody else's variant
  expect(test_reports[0].summary).toBe('No pathogenic variant');
});

it('a package gives a report on each of its topics, and isn’t sold again', async () => {
  const { account, ask } = askAs('newcomer');
  const person = { tessaron_id: NEW_KIT, name: 'Hân', dob: '1/2/1990', gender: 2, relationship: 2 };
  await ask('/api/v1/customer/', { ...person, test_categories: [7240] });
  for (let step = 0; step < 8; step += 1)
    await ask('/__arrive', { account: 'newcomer', sample: account.people[0]?.id });
  const { test_reports } = (await ask('/api/v3/customers/')).results[0];
  expect(test_reports).toMatchObject([203, 204, 205, 242].map((id) => ({ has_issued: true, service: { id } })));
  const again = { test_category_ids: [240], shopping_profile_id: account.shoppers.at(-1)?.id };
  expect((await ask('/api/v6/cart/add-item/', again)).errors_detail).toMatchObject({ code: 1202 });
});

it('gives the promised voucher for answers, not for questions that were skipped', async () => {
  const vouchersAfter = async (...answers: number[][]) => {
    const { account, ask } = askAs('newcomer');
    for (const [index, answer_ids] of answers.entries()) {
      await ask('/api/v1/survey/answer/', { question_id: 311 + index, answer_ids });
    }
    return account.vouchers.map(({ id }) => id);
  };
  expect(await vouchersAfter([3110], [3120])).toEqual([901]);
  expect(await vouchersAfter([3110], [])).toEqual([]);
});

it('refuses to sell a person a test twice, unless the user insists', async () => {
  const ask = startAs('rich');
  const { body } = await ask('/api/v1/shopping-profile/');
  const addition = { test_category_ids: [211], shopping_profile_id: body.results[0].id };
  expect(await ask('/api/v3/cart/add-item/', { data: addition, language: 'vi' })).toEqual({
    status: 400,
    body: {
      message: 'Người này đã có báo cáo này.',
      errors_detail: { code: 1202, detail: { overlapped_service_name: ['Dinh dưỡng'] } },
    },
  });
  const { body: cart } = await ask('/api/v3/cart/add-item/', { data: { ...addition, should_override: true } });
  expect(cart.shopping_profiles[0].items).toHaveLength(1);
});

it('shows nobody what belongs to others', async () => {
  const service = createService();
  const ask = startAs('plain', service);
  const person = service.world.find('rich')?.people[0]?.id;
  const gift = service.world.find('rich')?.profile.gift_box?.id;
  const paths = [
    `/api/v2/customer/${person}/`,
    `/api/v1/gift-box/${gift}/`,
    '/api/v3/advocate-admin/31/personal-leads/',
    '/api/v3/advocate-admin/branches/81/data-chart/',
  ];
  const replies = await Promise.all(paths.map((path) => ask(path)));
  expect(replies.map(({ status }) => status)).toEqual([404, 404, 404, 403]);
});

it('offers each area its own branches', async () => {
  const ask = startAs('boss');
  const branchesIn = async (area: number): Promise<string[]> => {
    const { body } = await ask(`/api/v3/advocate-organization-branch/filter-branch/?type=branch&parent_id=${area}`);
    return body.results.map(({ name }: { name: string }) => name);
  };
  expect(await branchesIn(801)).toEqual(['Sài Gòn', 'Thủ Đức']);
  expect(await branchesIn(802)).toContain('Cầu Giấy');
});
