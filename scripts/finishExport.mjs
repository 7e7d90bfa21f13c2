import { readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

/**
 * The bundler puts what several screens share into one file and lets the page load it before anything shows.
 * The first picture needs none of it: here it is fetched together with the first screen instead, and runs before it,
 * because a module that misses another one stays broken.
 */
function loadSharedScriptLater(folder) {
  const file = join(folder, 'index.html');
  const page = readFileSync(file, 'utf8');
  const later = page.replace(/<script src="([^"]+\/__common-[^"]+)"[^>]*><\/script>/, (_, path) => {
    // Expo sets this function when it starts; each file that it loads from then on brings the shared one along
    const fetch = `const fetch=href=>document.head.append(Object.assign(document.createElement("link"),{rel:"preload",as:"script",href}))`;
    const loader = `let load;Object.defineProperty(globalThis,"__loadBundleAsync",{set(given){load=given},get(){return load&&(path=>{fetch(path);return load(${JSON.stringify(path)}).then(()=>load(path))})}})`;
    return `<script>{${fetch};${loader}}</script>`;
  });
  writeFileSync(file, later);
}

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

/** What the bundler leaves to do before a build for the browser is served. */
export function finishExport(folder) {
  loadSharedScriptLater(folder);
  sharpenPictures(join(folder, 'assets'));
  showSplashFirst(folder);
}
