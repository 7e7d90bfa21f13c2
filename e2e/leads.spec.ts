/*
 * Takes advocates, a manager and a supporter through the work with leads: creating, finding,
 * assigning, ordering and deleting. The flows prepare or read the service's `world` and compare
 * the recorded requests at the end, for a page may look right although something was sent twice.
 * Where a button is pressed with `dblclick`, the second press is there to show that it does no
 * harm.
 */
import { inDays } from '../service/days';
import { heldBy, type StoredLead, stageOf, trackedServices, typeOf } from '../service/state/leads';
import { expectAccessible } from './accessible';
import { expect, test } from './client';
import { afterDoubleTap, enterMode, front, goBack, tab } from './steps';

test('two quick presses on "Create lead" open the form, and press nothing there', async ({ page, service }) => {
  await enterMode(page, service.address, 'bank');
  const place = await tab(page, 'Create lead').boundingBox();
  if (!place) throw new Error('No tab');
  // Both presses go to one point of the window, whatever lies there by the second one. If the form
  // has opened by then, that press would fall on it.
  await page.mouse.dblclick(place.x + place.width / 2, place.y + place.height / 2);
  await expect(front(page, 'input-name')).toBeVisible();
  // A complaint would need a moment to appear. Without the pause the check for none would pass at
  // once.
  await page.waitForTimeout(500);
  await expect(page.getByText('This field is required')).toHaveCount(0);
});

test('a new lead comes to a first order, which can be paid; each step is told to the service once', async ({
  page,
  service: { address, world },
}) => {
  // Compares the whole path, so a longer one with the same beginning is not counted.
  const sent = (method: string, path: string) =>
    world.requests.filter((request) => request.method === method && request.path === path);
  await enterMode(page, address, 'adv');
  await front(page, 'detail-CLICK_VIEW_PERSONAL_LEADS').click();
  await expect(front(page, 'lead-count')).toHaveText('6 Leads');
  await expectAccessible(page);
  await front(page, 'new-lead').click();
  await front(page, 'input-name').fill('Đặng Thùy Trâm');
  await front(page, 'input-phone').fill('0901 555 777');
  await front(page, 'service-of-interest-202').click();
  await expectAccessible(page);
  await front(page, 'create-lead').dblclick();
  await front(page, 'order-now').click();

  await front(page, 'for-lead').click();
  await front(page, 'search-services').click();
  await front(page, 'input-search').fill('nutri');
  await front(page, 'service-211').click();
  await expect(front(page, 'chosen-service')).toContainText('Nutrition');
  await expectAccessible(page);
  await front(page, 'services-next').click();
  await front(page, 'input-delivery_address').fill('12 Example Road');
  await front(page, 'submit-order').dblclick();
  await front(page, 'order-transfer').click();
  await expect(page.getByText('1.520.000đ').filter({ visible: true })).toBeVisible();

  await front(page, 'button-back').click();
  // Back from the payment is the lead, not the order form, so the order cannot be sent again that
  // way.
  await expect(page.getByRole('heading', { name: 'Đặng Thùy Trâm' })).toBeVisible();
  await expect(page.getByText('Orders created').filter({ visible: true })).toBeVisible();
  // The lead has its order, and the offer to create a first one is gone.
  await expect(front(page, 'create-order')).toHaveCount(0);
  await afterDoubleTap(page);
  await front(page, 'button-back').click();
  // Six leads at the start and seven now, although the button was pressed twice.
  await expect(front(page, 'lead-count')).toHaveText('7 Leads');

  expect(sent('POST', '/api/v1/affiliate-lead/')).toHaveLength(1);
  expect(sent('POST', '/api/v3/advocate/affiliate-orders/')).toHaveLength(1);
  expect(sent('POST', '/api/v1/payment-request/create-payment-request-by-affiliate-order/')).toHaveLength(1);
});

test('each list of leads finds who is looked for', async ({ page, service: { address, world } }) => {
  await enterMode(page, address, 'bank');
  const held = heldBy(world.leads, 33);
  /** Looks for one of them by the last name alone, with blanks around it. */
  const find = async (isIt: (lead: StoredLead) => unknown, shown?: string) => {
    // Drops the first word: "One Two Three" is looked for as " Two Three ". If no lead fits, the
    // name becomes the text "undefined", which no row is expected to show.
    const name = String(held.find(isIt)?.person.name);
    await front(page, 'input-search').fill(` ${name.split(' ').slice(1).join(' ')} `);
    await expect(front(page, 'lead-row').first()).toContainText(shown ?? name);
    await expectAccessible(page);
    // Each call begins on a list and leaves it again, so the next step finds the page from which
    // that list was opened.
    await goBack(page);
  };
  await front(page, 'detail-CLICK_VIEW_PERSONAL_LEADS').click();
  await front(page, 'filter-leads').click();
  // The same words may stand in the list beneath, so the last of the visible ones is taken.
  await page.getByText('Late Adopter', { exact: true }).filter({ visible: true }).last().click();
  await expect(front(page, 'lead-row').first()).toContainText('Late Adopter');
  await find((lead) => typeOf(lead) === 'KHACH_HANG_CHUYEN_DOI_MUON');
  await front(page, 'detail-CLICK_DETAIL_PERSONAL_LEAD_STATUS').click();
  await front(page, 'lead-stage-2').click();
  await find((lead) => stageOf(lead) === 2);
  await front(page, 'detail-CLICK_VIEW_PERSONAL_CUSTOMER').click();
  await find((lead) => stageOf(lead) === 4);
  await front(page, 'detail-CLICK_VIEW_PERSONAL_SERVICE_PROCESS').click();
  await front(page, 'service-stage-3').click();
  // Gives the first service of the third group, or undefined if the lead has none there. It serves
  // both to choose the lead and to name the service.
  const atLaboratory = (lead: StoredLead) => trackedServices(lead)[2]?.[0];
  // These rows are recognised by the service, not by the person. Writing the name to JSON and
  // reading it back gives a plain object, as a client would receive it, and the English text is
  // taken from that.
  await find(atLaboratory, JSON.parse(JSON.stringify(held.map(atLaboratory).find(Boolean)?.name)).en);
});

test('a manager hands twenty leads to somebody else in one go', async ({ page, service: { address, world } }) => {
  await enterMode(page, address, 'boss');
  await front(page, 'detail-CLICK_VIEW_CORPORATE_LEAD_MANAGEMENT').click();
  await expect(front(page, 'non-active-preview')).toBeVisible();
  // More of them than the branch has by itself
  const advocates = [3201, 3202, 3203, 3204, 3205, 3206, 3207, 3208, 3209];
  const longAgo = inDays(-90);
  for (const { holds, orders } of heldBy(world.leads, ...advocates)) {
    // Leaves each lead one hold, that of its latest holder, begun 90 days ago. The new entry is
    // put together before `splice` empties the list, so the first hold can still be copied.
    holds.splice(0, holds.length, { ...holds[0], advocate: holds.at(-1)?.advocate ?? 0, since: longAgo });
    // Without orders and with an old hold, nothing recent is left to keep the lead from counting
    // as not active.
    orders.length = 0;
  }
  await front(page, 'assign-leads').click();
  await expectAccessible(page);

  let picked = 0;
  // Goes from holder to holder until twenty are picked. With groups of 12 and 11 it takes 12 of
  // the first, then the smaller of 11 and 20 - 12 = 8 of the second.
  for (let group = 0; picked < 20; group += 1) {
    const card = front(page, 'holder-group').nth(group);
    const all = card.getByTestId('show-all');
    // A group may show a part of its leads at first; the button is there when it has more.
    if (await all.count()) await all.click();
    const rows = card.getByTestId('lead-row');
    const count = Math.min(await rows.count(), 20 - picked);
    for (let index = 0; index < count; index += 1) await rows.nth(index).click();
    picked += count;
  }
  // What is picked stays, whatever is looked for meanwhile
  await front(page, 'input-search').fill('nobody');
  await expect(page.getByText('No leads found.').filter({ visible: true })).toBeVisible();
  await front(page, 'select-picked').click();
  await front(page, 'input-search').fill('Phùng');
  // Waits until a single advocate is left, so the press below cannot meet a row of the former
  // list.
  await expect(front(page, 'advocate-row')).toHaveCount(1);
  await front(page, 'advocate-row').click();
  await expectAccessible(page);
  await front(page, 'assign').dblclick();
  // Of the twenty, three are named and 17 are counted.
  await expect(page.getByText('+ 17 others')).toBeVisible();
  await front(page, 'assign-done').click();
  await expect(page.getByText('Non-Active leads').filter({ visible: true }).first()).toBeVisible();

  const sent = world.requests.filter(({ path }) => path.endsWith('/assign-leads/'));
  expect(sent).toHaveLength(1);
  // Twenty IDs in a single request: the length is compared, as it does not matter which leads they
  // were.
  expect(sent[0]?.body).toMatchObject({ lead_ids: { length: 20 } });
  // At least twenty, because this advocate may have held some leads before.
  expect(heldBy(world.leads, 3209).length).toBeGreaterThanOrEqual(20);
});

test('a supporter looks at leads and changes nothing but who holds them', async ({
  page,
  service: { address, world },
}) => {
  await enterMode(page, address, 'sup', 'support');
  await front(page, 'detail-CLICK_VIEW_CORPORATE_LEAD_MANAGEMENT').click();
  await expect(front(page, 'new-lead')).toHaveCount(0);
  await front(page, 'lead-row').first().click();
  // The lead has to be drawn before its buttons are missed, or their absence would say nothing.
  await expect(front(page, 'lead-holder')).toBeVisible();
  for (const id of ['edit-lead', 'create-order', 'edit-interests', 'add-interests', 'edit-order', 'delete-order']) {
    await expect(front(page, id)).toHaveCount(0);
  }
  await front(page, 'lead-holder-head').click();
  await front(page, 'change-advocate').click();
  await front(page, 'advocate-row').first().click();
  await front(page, 'assign').click();
  await front(page, 'assign-done').click();
  await expect(front(page, 'non-active-leads')).toBeVisible();
  // Back from there is the lead, and no assignment that is done already
  await front(page, 'button-back').click();
  await expect(front(page, 'lead-holder')).toBeVisible();

  // Everything sent about leads, orders or assignments, without mere reading and without the logs.
  const writes = world.requests.filter(
    ({ method, path }) => method !== 'GET' && /lead|affiliate|assign/.test(path) && !path.includes('log'),
  );
  // The comparison covers the whole list: one assignment and no other change.
  expect(writes.map(({ path }) => path)).toEqual(['/api/v2/advocate/leads/assign-to-advocate/']);
});

test('an order is paid for, and its samples are fetched; another one is deleted', async ({
  page,
  service: { address, world },
}) => {
  await enterMode(page, address, 'adv');
  await front(page, 'detail-CLICK_VIEW_PERSONAL_ORDERS').click();
  // Looked up anew at each use, so the same locator counts two orders before the deletion and one
  // after it.
  const pending = front(page, 'orders-0').getByTestId('order-row');
  await expect(pending).toHaveCount(2);
  await expectAccessible(page);
  await pending.last().click();
  await expectAccessible(page);
  await front(page, 'delete-order').click();
  await page.getByTestId('confirm-delete').click();
  await expect(pending).toHaveCount(1);

  await front(page, 'order-tab-1').click();
  await front(page, 'orders-1').getByTestId('order-row').first().click();
  await front(page, 'collect-sample').click();
  await front(page, 'input-contact_name').fill('Khải');
  await front(page, 'input-phone').fill('901113102');
  // The parts of the address are chosen one after the other. Which place it is does not matter, so
  // the first choice will do.
  for (const level of [2, 3, 4]) {
    await front(page, `address${level}`).click();
    await page.getByRole('radio').filter({ visible: true }).first().click();
  }
  await front(page, 'input-delivery_address').fill('12 Example Road');
  await expectAccessible(page);
  await front(page, 'send-request').dblclick();
  await page.getByTestId('request-ok').click();
  await expect(front(page, 'order-detail')).toBeVisible();
  // Once the request is made, the order no longer offers it. The detail page is awaited first, so
  // that the button is missed on the right page.
  await expect(front(page, 'collect-sample')).toHaveCount(0);
  // The form was sent with two presses, and the service has heard of one request.
  expect(world.requests.filter(({ path }) => path.includes('save-sample-collection-request'))).toHaveLength(1);
});
