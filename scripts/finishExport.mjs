import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { divideScripts } from './divideScripts.mjs';

/** In a browser the client asks for each picture in its lowest density only: the highest one takes its place. */
function sharpenPictures(folder) {
  for (const name of readdirSync(folder, { recursive: true })) {
    const file = join(folder, name);
    if (/@2x\.\w+$/.test(name)) rmSync(file);
    else if (/@3x\.\w+$/.test(name)) renameSync(file, file.replace('@3x', ''));
  }
}

/**
 * The splash's picture shows at once, as it does on phones: the scripts are fetched beside it and run as soon as it
 * is painted. A page in the background paints nothing and doesn't wait for it.
 */
function showSplashFirst(folder) {
  const file = join(folder, 'index.html');
  const page = readFileSync(file, 'utf8');
  const place = 'assets/src/assets/images/logins';
  const picture = readdirSync(join(folder, place)).find((name) => name.startsWith('flash_im_bg'));
  const scripts = [...page.matchAll(/<script src="([^"]+)" defer><\/script>/g)];
  const paths = scripts.map(([, path]) => path);
  const run = `let isRun;const run=()=>{if(!isRun)for(const src of ${JSON.stringify(paths)})document.body.append(Object.assign(document.createElement("script"),{src,async:false}));isRun=true};requestAnimationFrame(()=>setTimeout(run));setTimeout(run,300)`;
  const head = [
    `<style>body{background:#fff url("/${place}/${picture}") center/cover}</style>`,
    ...paths.map((path) => `<link rel="preload" as="script" href="${path}">`),
  ].join('');
  const rest = scripts.reduce((text, [tag]) => text.replace(tag, ''), page);
  writeFileSync(file, rest.replace('</head>', `${head}</head>`).replace('</body>', `<script>{${run}}</script></body>`));
}

/** For the header that lets no other scripts run than the client's: those within the page change with each build. */
function nameScripts(folder) {
  const page = readFileSync(join(folder, 'index.html'), 'utf8');
  const hashes = [...page.matchAll(/<script>(.*?)<\/script>/gs)].map(
    ([, script]) => `'sha256-${createHash('sha256').update(script).digest('base64')}'`,
  );
  writeFileSync(join(folder, 'script-hashes.txt'), hashes.join(' '));
}

/** What the bundler leaves to do before a build for the browser is served. */
export function finishExport(folder) {
  divideScripts(folder);
  sharpenPictures(join(folder, 'assets'));
  showSplashFirst(folder);
  nameScripts(folder);
}
