import { streamSSE } from 'hono/streaming';
import { bodyOf, notFound, routes, worldOf } from './http';
import type { PushMessage, Rule } from './world';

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
    return c.json({ reached: worldOf(c).push(target, { notification, data: data ?? {} }) });
  })
  .post('/__reset', (c) => {
    worldOf(c).reset();
    return c.json({});
  })
  /** Push messages for a browser, by its push token. */
  .get('/__events', (c) => {
    const world = worldOf(c);
    return streamSSE(c, async (stream) => {
      const stop = world.listen(c.req.query('token') ?? '', (message) => {
        stream.writeSSE({ data: JSON.stringify(message) });
      });
      stream.onAbort(() => {
        stop();
      });
      while (!stream.aborted) {
        await stream.writeSSE({ event: 'alive', data: '' });
        await stream.sleep(20_000);
      }
    });
  });
