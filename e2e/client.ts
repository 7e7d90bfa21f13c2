import { test as base, expect } from '@playwright/test';
import { serve } from '../service/serve';
import { expectAccessible } from './accessible';

type Service = Awaited<ReturnType<typeof serve>>;

/** Each worker runs a service of its own, whose memory a flow may read; each flow starts it afresh. */
export const test = base.extend<{ service: Service }, { running: Service }>({
  running: [
    // biome-ignore lint/correctness/noEmptyPattern: the runner reads the names of the fixtures here
    async ({}, use) => {
      const service = await serve(0, 'dist');
      // The first picture loads the renderer, for seconds during which the service answers nobody
      await fetch(`${service.address}/site/pictures/icon/dna-5086F2.png`);
      await use(service);
      await service.close();
    },
    { scope: 'worker' },
  ],
  service: async ({ running }, use) => {
    running.world.reset();
    await use(running);
  },
  /** Wherever a flow ends, the page is fit for everybody. Others on its way it checks with a line of its own. */
  page: async ({ page }, use, flow) => {
    // What the client does while nobody waits would meet a flow here or there, as the machine is busy. `context.newPage()` has it
    await page.addInitScript('window.requestIdleCallback = () => 0');
    await use(page);
    if (!page.isClosed() && flow.status === flow.expectedStatus) await expectAccessible(page);
  },
  baseURL: async ({ running }, use) => use(running.address),
});

export { expect };
