// Prints what the production build costs a phone, beside a bare app built on the same stack in the same run.
import { cpSync, mkdirSync, readdirSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:http';
import { extname, join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { modulesAtStart } from './modulesAtStart.mjs';
import {
  clientFolder,
  ensureBrowser,
  ensureClient,
  ensureNode,
  ensurePackages,
  firstScripts,
  quiet,
  root,
  runPackage,
  say,
  stop,
} from './steps.mjs';

const SLOWDOWN = 4;
const RUNS = 7;
const build = join(root, 'build');

ensureNode();
await ensurePackages();
const executablePath = await ensureBrowser();
await ensureClient();
const { chromium } = await import('@playwright/test');

async function exportTo(folder, platform, cwd = root, keys = {}) {
  const { code, output } = await runPackage(
    'expo',
    ['export', '-p', platform, '--no-bytecode', '--output-dir', folder],
    { env: { ...quiet, ...keys }, cwd },
  );
  if (code !== 0) stop(output);
}

/** What a measuring script prints about a build, or several, in its last line: Node may have had warnings before. */
async function resultOf(script, ...folders) {
  const { code, output } = await runPackage('tsx', [script, ...folders], { env: { CHROMIUM: executablePath } });
  return code === 0 ? JSON.parse(output.trim().split('\n').at(-1)) : stop(output);
}

function print(rows) {
  for (const [name, ours, theirs, times = theirs ? (ours / theirs).toFixed(2) : ''] of rows) {
    const cell = (value) => String(typeof value === 'number' ? Math.round(value) : value).padStart(14);
    say(`${name.padEnd(54)}${cell(ours)}${cell(theirs)}${cell(times)}`);
  }
}

// Another build, to be compared with this one
const [other] = process.argv.slice(2);
if (other) {
  const presses = await resultOf('scripts/pressSpeed.ts', clientFolder, other);
  print([['first press is answered (ms)', 'client', 'other build', 'times'], ...presses]);
  process.exit();
}

async function buildBareApp() {
  const project = join(build, 'bare');
  rmSync(project, { recursive: true, force: true });
  mkdirSync(project, { recursive: true });
  cpSync(join(root, 'scripts/bare'), project, { recursive: true });
  symlinkSync(join(root, 'node_modules'), join(project, 'node_modules'));
  writeFileSync(join(project, 'package.json'), '{"name":"bare","version":"1.0.0","main":"index.js"}');
  writeFileSync(
    join(project, 'app.json'),
    '{"expo":{"name":"bare","slug":"bare","web":{"bundler":"metro","output":"single"}}}',
  );
  await exportTo(join(project, 'dist'), 'web', project);
  return join(project, 'dist');
}

function serveFolder(folder) {
  const types = {
    '.html': 'text/html',
    '.js': 'text/javascript',
    '.png': 'image/png',
    '.gif': 'image/gif',
    '.ttf': 'font/ttf',
  };
  const server = createServer((request, response) => {
    const path = new URL(request.url, 'http://localhost').pathname;
    const file = extname(path) ? path : '/index.html';
    try {
      const content = readFileSync(join(folder, file));
      response.writeHead(200, { 'Content-Type': types[extname(file)] ?? 'application/octet-stream' }).end(content);
    } catch {
      response.writeHead(404).end();
    }
  });
  return new Promise((resolve) => server.listen(0, () => resolve(server)));
}

/** Runs in the page: counts the modules that run, and notes when each of the given elements is first painted. */
function observe(ids) {
  let define;
  window.measured = { modules: 0 };
  Object.defineProperty(window, '__d', {
    configurable: true,
    get: () =>
      define &&
      ((factory, ...rest) =>
        define(
          (...parts) => {
            window.measured.modules += 1;
            return factory(...parts);
          },
          ...rest,
        )),
    set: (real) => {
      define = real;
    },
  });
  const look = () => {
    for (const id of ids) {
      if (window.measured[id] || !document.querySelector(`[data-testid="${id}"]`)) continue;
      const { modules } = window.measured;
      window.measured[id] = { time: performance.now(), modules };
    }
    requestAnimationFrame(look);
  };
  requestAnimationFrame(look);
}

const median = (numbers) => numbers.sort((a, b) => a - b)[Math.floor(numbers.length / 2)];

async function timesOf(folder, ids) {
  const server = await serveFolder(folder);
  const browser = await chromium.launch({ executablePath });
  const runs = [];
  for (let run = 0; run < RUNS; run += 1) {
    const context = await browser.newContext({ viewport: { width: 375, height: 812 } });
    const page = await context.newPage();
    const session = await context.newCDPSession(page);
    await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
    await page.addInitScript(observe, ids);
    await page.goto(`http://localhost:${server.address().port}/`);
    await page.waitForFunction((last) => window.measured[last], ids.at(-1), { timeout: 60_000 });
    runs.push(
      await page.evaluate(() => ({
        ...window.measured,
        painted: { time: performance.getEntriesByName('first-contentful-paint')[0]?.startTime ?? 0 },
      })),
    );
    await context.close();
  }
  await browser.close();
  server.close();
  return Object.fromEntries(
    ['painted', ...ids].map((id) => [
      id,
      { time: median(runs.map((run) => run[id].time)), modules: runs[0][id].modules },
    ]),
  );
}

const kilobytes = (files) => files.reduce((sum, file) => sum + gzipSync(readFileSync(file)).length, 0) / 1024;

say('Building the bare app, the Android bundle and the store without screens ...');
const bareFolder = await buildBareApp();
const androidFolder = join(build, 'android');
await exportTo(androidFolder, 'android');
const bundleFolder = join(androidFolder, '_expo/static/js/android');
const bundles = readdirSync(bundleFolder).map((name) => join(bundleFolder, name));
const onPhone = modulesAtStart(bundles.map((file) => readFileSync(file, 'utf8')).join('\n'));

const coreFolder = join(build, 'coreSpeed');
await exportTo(coreFolder, 'web', root, { EXPO_OVERRIDE_METRO_CONFIG: 'scripts/coreSpeed/metro.config.js' });

say('Measuring the start ...');
const bare = await timesOf(bareFolder, ['bare']);
const client = await timesOf(clientFolder, ['splash', 'sign-in']);
say('Measuring the home page ...');
const home = await resultOf('scripts/homeSpeed.ts', clientFolder);
say('Measuring reports ...');
const report = await resultOf('scripts/reportSpeed.ts', clientFolder);
say('Measuring the shop ...');
const shop = await resultOf('scripts/shopSpeed.ts', clientFolder);
say('Measuring the first presses after a sign-in ...');
const presses = await resultOf('scripts/pressSpeed.ts', clientFolder);
say('Measuring the store ...\n');
const core = await resultOf('scripts/coreSpeed/measure.ts', coreFolder);
const splashSecond = 1000;
const next = client['sign-in'].time - splashSecond;
const firstPress = new Map(presses);

/** Browsers tell of a task only from 50 ms on. */
const longest = (milliseconds) => milliseconds || 'under 50';

const rows = [
  ['', 'client', 'bare app', 'times'],
  ['scripts until the first question, gzipped (KB)', home.scripts.first, kilobytes(firstScripts(bareFolder))],
  ['scripts until the home page, gzipped (KB)', home.scripts.home, ''],
  ['modules before the first screen', client.splash.modules, bare.bare.modules],
  [`splash shows (ms, CPU slowed ${SLOWDOWN} times)`, client.painted.time, bare.painted.time],
  ['next screen shows (ms, less the splash second)', next, bare.bare.time],
  ['home page shows what is stored (ms after the splash)', home.shown, ''],
  ['longest task while it scrolls (ms)', longest(home.scrolled), ''],
  ['first report opens (ms after the press)', firstPress.get('a report, 8 s after the sign-in'), ''],
  ['a report opens once more', report.opened, ''],
  ['longest task while it scrolls (ms)', longest(report.scrolled), ''],
  ['the shop shows items (ms after the first press)', firstPress.get('the shop'), ''],
  ['the same when it has been seen before', shop.later, ''],
  ['longest task while 200 items scroll (ms)', longest(shop.scrolled), ''],
  ['the same in the shop by person', longest(shop.byPerson), ''],
  ...presses.map(([name, time]) => [`first press: ${name} (ms)`, time, '']),
  ['android bundle (KB, gzipped)', kilobytes(bundles), ''],
  [`of its ${onPhone.all} modules run before the first picture`, onPhone.atStart, ''],
  ['', 'all in all', 'longest task', ''],
  ['10,000 actions (ms)', core.actions.time, longest(core.actions.longest), ''],
  ['home load', core.homeLoad.time, longest(core.homeLoad.longest), ''],
  ['2 MB of stored state restored', core.restored.time, longest(core.restored.longest), ''],
  ['one changed slice of it written', core.written.time, longest(core.written.longest), ''],
];
print(rows);
