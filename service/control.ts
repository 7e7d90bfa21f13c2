import { randomUUID } from 'node:crypto';
import { streamSSE } from 'hono/streaming';
import { bodyOf, clientLanguage, notFound, routes, worldOf } from './http';
import { linksPage } from './linksPage';
import { type Arrival, awaitedTransfers, sampleGoesOn } from './state/arrivals';
import { inLanguage } from './words';
import type { PushMessage, Rule } from './world';

const HEARTBEAT_MS = 20_000;

/** Push services carry texts only. */
const asTexts = (data: object = {}) =>
  Object.fromEntries(
    Object.entries(data).map(([name, value]) => [name, typeof value === 'string' ? value : JSON.stringify(value)]),
  );

/** For people and tests: what the service was asked, how it shall fail, what it pushes. */
export const control = routes()
  .get('/__requests', (c) => c.json(worldOf(c).requests))
  .delete('/__requests', (c) => {
    worldOf(c).requests = [];
    return c.json({});
  })
  .post('/__rules', async (c) => {
    const rule = await bodyOf<Rule>(c);
    if (!rule.path) throw notFound();
    worldOf(c).rules.push({ ...rule, path: rule.path });
    return c.json({});
  })
  .post('/__push', async (c) => {
    const { account = '', notification, data } = await bodyOf<PushMessage & { account: string }>(c);
    const target = worldOf(c).find(account);
    if (!target) throw notFound();
    const message = { messageId: randomUUID(), notification, data: asTexts(data) };
    return c.json({ reached: worldOf(c).push(target, message) });
  })
  .get('/__links', linksPage)
  /** What would take days happens now. */
  .post('/__arrive', async (c) => {
    const { account: name = '', payment, sample, hasFailed } = await bodyOf<Arrival>(c);
    const account = worldOf(c).find(name);
    const transfer = account && awaitedTransfers(worldOf(c), account).find(({ id }) => id === payment);
    const person = account?.people.find(({ id }) => id === sample);
    if (!account || !(transfer || person)) throw notFound();
    transfer?.arrive();
    if (person && hasFailed) person.hasFailed = true;
    else if (person) {
      for (const { title, content, detail } of sampleGoesOn(account, person)) {
        const language = clientLanguage(c);
        const notification = { title: inLanguage(language, title), body: inLanguage(language, content) };
        worldOf(c).push(account, { notification, data: asTexts(detail) });
      }
    }
    return c.json({});
  })
  .post('/__reset', (c) => {
    worldOf(c).reset();
    return c.json({});
  })
  /** Push messages for a browser, by its push token. */
  .get('/__events', (c) =>
    streamSSE(
      c,
      (stream) =>
        new Promise((end) => {
          // The first one also tells the browser that it is connected
          const beat = () => stream.writeSSE({ event: 'alive', data: '' });
          const timer = setInterval(beat, HEARTBEAT_MS);
          const stop = worldOf(c).listen(c.req.query('token') ?? '', (message) => {
            stream.writeSSE({ data: JSON.stringify(message) });
          });
          stream.onAbort(() => {
            clearInterval(timer);
            stop();
            end();
          });
          beat();
        }),
    ),
  );
