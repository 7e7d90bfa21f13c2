// Everything that must hold before a change lands. `--fast` leaves out what needs a browser or a bundle.
import { existsSync, mkdirSync, readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { checkNativeProjects } from './nativeProjects.mjs';
import { ensureBrowser, ensureClient, ensureNode, ensurePackages, quiet, root, runPackage, say } from './steps.mjs';

const build = join(root, 'build');

const tally = { passed: 0, failed: 0 };

function count(name, passed, failed, output, started) {
  tally.passed += passed;
  tally.failed += failed;
  const seconds = ((Date.now() - started) / 1000).toFixed(0);
  say(`${failed ? 'FAILED' : 'ok    '}  ${name} (${passed} passed${failed ? `, ${failed} failed` : ''}, ${seconds} s)`);
  if (failed) say(output.trim());
}

/** A check with one outcome. */
async function check(name, work) {
  const started = Date.now();
  const { code, output } = await work();
  count(name, code === 0 ? 1 : 0, code === 0 ? 0 : 1, output, started);
}

/** A runner that writes its own counts; one that ends badly without any counts as one failure. */
async function suite(name, resultFile, work, read) {
  const started = Date.now();
  rmSync(resultFile, { force: true });
  const { code, output } = await work();
  const counts = existsSync(resultFile) ? read(JSON.parse(readFileSync(resultFile, 'utf8'))) : { passed: 0, failed: 0 };
  count(name, counts.passed, Math.max(counts.failed, code === 0 ? 0 : 1), output, started);
}

const jest = () => {
  const file = join(build, 'jest.json');
  return suite(
    'logic and components',
    file,
    () => runPackage('jest', ['--json', `--outputFile=${file}`, '--silent'], { env: { CI: '1' } }),
    ({ numPassedTests, numFailedTests, numRuntimeErrorTestSuites }) => ({
      passed: numPassedTests,
      failed: numFailedTests + numRuntimeErrorTestSuites,
    }),
  );
};

/** What flows have measured, a line each. */
const measuredIn = ({ suites = [], specs = [] }) => [
  ...suites.flatMap(measuredIn),
  ...specs.flatMap(({ tests }) => tests.flatMap(({ annotations }) => annotations.map((note) => note.description))),
];

const flows = async (browser) => {
  const file = join(build, 'flows.json');
  await suite(
    'browser flows',
    file,
    () => runPackage('playwright', ['test'], { env: { CHROMIUM: browser, FLOW_RESULTS: file } }),
    ({ stats }) => ({ passed: stats.expected + stats.flaky, failed: stats.unexpected }),
  );
  if (!existsSync(file)) return;
  const results = JSON.parse(readFileSync(file, 'utf8'));
  if (results.stats.flaky) say(`        ${results.stats.flaky} of them at the second try`);
  for (const line of measuredIn(results)) say(`        ${line}`);
};

const bundle = (platform) =>
  runPackage('expo', ['export', '-p', platform, '--no-bytecode', '--output-dir', join(build, platform)], {
    env: quiet,
  });

ensureNode();
await ensurePackages();
mkdirSync(build, { recursive: true });

await Promise.all([
  check('format and lint', () => runPackage('biome', ['check', '--error-on-warnings'])),
  check('types', () => runPackage('tsc', ['--noEmit'])),
]);
await jest();

if (!process.argv.includes('--fast')) {
  const browser = await ensureBrowser();
  await ensureClient();
  await flows(browser);
  await check('android bundle', () => bundle('android'));
  await check('ios bundle', () => bundle('ios'));
  await check('native projects', () => checkNativeProjects(build));
}

say(`${tally.passed} passed, ${tally.failed} failed`);
process.exitCode = tally.failed ? 1 : 0;
