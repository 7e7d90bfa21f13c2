import { test as base, expect } from '@playwright/test';
import { serve } from '../service/serve';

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
  baseURL: async ({ running }, use) => use(running.address),
});

export { expect };
