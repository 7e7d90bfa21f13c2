import type { DaoContribution } from '../src/core/dao/records';
import { createService } from './createService';
import { content } from './samples/content';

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
  expect([an?.id, an?.tessaron_id, an?.tests[0]]).toEqual([9901, 'TS9901', { id: 501, product: 211, issued: 4 }]);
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
