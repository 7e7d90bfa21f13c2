import { defineConfig } from '@playwright/test';
import { findBrowser } from './scripts/browser';

export default defineConfig({
  testDir: 'e2e',
  outputDir: 'build/flows',
  fullyParallel: true,
  workers: 4,
  // A busy machine takes longer, and is no fault of the client
  timeout: 90_000,
  expect: { timeout: 15_000 },
  // In a run of all checks each flow may fall behind once; the run says how many did
  retries: process.env.CI || process.env.FLOW_RESULTS ? 1 : 0,
  reporter: process.env.FLOW_RESULTS ? [['json', { outputFile: process.env.FLOW_RESULTS }], ['line']] : 'list',
  use: {
    viewport: { width: 375, height: 812 },
    hasTouch: true,
    launchOptions: { executablePath: findBrowser() },
    screenshot: 'only-on-failure',
  },
});
