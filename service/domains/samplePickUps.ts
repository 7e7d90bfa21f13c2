/*
 * Lists the kits that wait to be collected and takes requests to collect them. A request is
 * accepted as a whole or not at all, and the only thing it changes is a mark on each person.
 */
import type { CollectionRequest, KitToCollect } from '../../src/core/profiles/records';
import { accountOf, bodyOf, Refusal, routes } from '../http';
import { kitRecord, waitsForPickUp } from '../state/people';
import { words } from '../words';

/** Kits that the service collects from its customers. */
export const samplePickUps = routes()
  .get('/api/v1/user-profile/available-kits-to-collect/', (c) =>
    c.json(accountOf(c).people.filter(waitsForPickUp).map(kitRecord) satisfies KitToCollect[]),
  )
  .post('/api/v1/sample-collection-requests/', async (c) => {
    const { tessaron_ids: kits = [], customer_location, customer_address } = await bodyOf<CollectionRequest>(c);
    // Keeps only persons whose kit is both asked for and still waiting.
    const people = accountOf(c).people.filter((person) => waitsForPickUp(person) && kits.includes(person.tessaron_id));
    // Fewer persons than ids means that some kit is unknown, not waiting or named twice: two ids
    // with one match are refused. An empty request is refused too.
    if (!kits.length || people.length !== kits.length) {
      throw new Refusal(
        400,
        words(
          'One of these kits has been asked for already.',
          'Một trong các bộ kit này đã được yêu cầu thu.',
          '其中一个采样盒已申请过收取。',
        ),
      );
    }
    if (!customer_location || !customer_address?.trim()) {
      throw new Refusal(400, words('The address is missing.', 'Thiếu địa chỉ.', '缺少地址。'));
    }
    // Set after both checks, so a refused request marks nobody.
    for (const person of people) person.isPickUpAsked = true;
    return c.json({}, 201);
  });
