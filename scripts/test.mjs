// Everything that must hold before a change lands. `--fast` leaves out what needs a browser or a bundle.
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import {
  clientFolder,
  ensureBrowser,
  ensureClient,
  ensureNode,
  ensurePackages,
  firstScripts,
  quiet,
  root,
  run,
  runPackage,
  say,
} from './steps.mjs';

const FIRST_LOAD_KB = 450;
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

const flows = (browser) => {
  const file = join(build, 'flows.json');
  return suite(
    'browser flows',
    file,
    () => runPackage('playwright', ['test'], { env: { CHROMIUM: browser, FLOW_RESULTS: file } }),
    ({ stats }) => ({ passed: stats.expected + stats.flaky, failed: stats.unexpected }),
  );
};

function firstLoad() {
  const scripts = firstScripts(clientFolder);
  const kilobytes = scripts.reduce((sum, file) => sum + gzipSync(readFileSync(file)).length, 0) / 1024;
  const output = `The first screen loads ${kilobytes.toFixed(0)} KB of scripts, gzipped; at most ${FIRST_LOAD_KB} KB are allowed.`;
  return { code: scripts.length > 0 && kilobytes <= FIRST_LOAD_KB ? 0 : 1, output };
}

const bundle = (platform) =>
  runPackage('expo', ['export', '-p', platform, '--no-bytecode', '--output-dir', join(build, platform)], {
    env: quiet,
  });

/** Generates the native projects in a copy, so that a developer's own stay as they are. */
async function nativeProjects() {
  const copy = join(build, 'native');
  rmSync(copy, { recursive: true, force: true });
  mkdirSync(copy, { recursive: true });
  const files = readdirSync(root).filter(
    (name) => !['node_modules', 'build', 'dist', 'android', 'ios', '.git', '.expo'].includes(name),
  );
  await run('cp', ['-r', ...files, copy]);
  await run('ln', ['-s', join(root, 'node_modules'), join(copy, 'node_modules')]);
  return runPackage('expo', ['prebuild', '--no-install'], { env: quiet, cwd: copy });
}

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
  await check('first load', async () => firstLoad());
  await flows(browser);
  await check('android bundle', () => bundle('android'));
  await check('ios bundle', () => bundle('ios'));
  await check('native projects', nativeProjects);
}

say(`${tally.passed} passed, ${tally.failed} failed`);
process.exitCode = tally.failed ? 1 : 0;
